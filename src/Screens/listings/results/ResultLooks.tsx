/*
 * Holds what stands in for the list of cars when there are no ads to draw: pulsing outlines during
 * a search, and a notice after one that failed or found nothing. Neither keeps state; the caller
 * picks one by the phase of its search and passes the actions in.
 */
import { RefreshControl, ScrollView, View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { Icon } from '@/components/icons';
import { Pulse } from '@/components/layout/Pulse';
import { RefreshButton } from '@/components/layout/RefreshButton';
import { COLORS, grw } from '@/data/constants';

type LoadingProps = {
  isGrid?: boolean;
  /** The list begins with a banner. */
  hasBanner?: boolean;
};

/** Cards in outline, of the size that the real ones will have. */
export function LoadingRows({ isGrid = false, hasBanner = true }: LoadingProps) {
  const styles = useStyles();
  // The counts are fixed and not measured: five rows with their gaps take 5 × 140 + 4 × 12 = 748
  // units, two grid cards 2 × 296 + 12 = 604. What does not fit the screen is cut off by the
  // hidden overflow.
  return (
    <Pulse style={styles.loading}>
      {hasBanner && <View style={styles.banner} />}
      {Array.from({ length: isGrid ? 2 : 5 }, (_, index) => (
        <View key={index} style={[styles.card, isGrid ? styles.gridCard : styles.rowCard]}>
          <View style={isGrid ? styles.gridPicture : styles.rowPicture} />
          <View style={styles.lines}>
            <View style={[styles.line, { width: '70%' }]} />
            <View style={[styles.line, { width: '45%' }]} />
          </View>
        </View>
      ))}
    </Pulse>
  );
}

/**
 * The two actions differ in what they keep: onRetry repeats the search with its filters, while
 * onRefresh gives them up. After a failure the button retries, but pulling down still calls
 * onRefresh.
 */
type NoticeProps = { hasFailed: boolean; onRefresh: () => void; onRetry: () => void };

/** In place of a list without ads: pulled down, it drops the filters and searches again. */
export function NoResults({ hasFailed, onRefresh, onRetry }: NoticeProps) {
  const styles = useStyles();
  const strings = useStrings();
  // A scroll view is used because the pull gesture needs one, even if the notice fits the page.
  // The spinner never stays on: the search that a pull starts changes the phase, and CarSearchList
  // then puts the outlines in this place.
  return (
    <ScrollView
      contentContainerStyle={styles.notice}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
    >
      <View style={styles.sign}>
        <Icon name={hasFailed ? 'warning' : 'carSide'} size={36} color={COLORS.PRIMARY} />
      </View>
      <AppText size={16} weight="bold" align="center" accessibilityRole="alert">
        {hasFailed ? strings.SOME_THING_WENT_WRONG : strings.RECORD_NOT_FOUND}
      </AppText>
      {hasFailed ? (
        <AppButton kind="secondary" placeHolder={strings.TRY_AGAIN} onPress={onRetry} style={styles.button} />
      ) : (
        <RefreshButton onRefresh={onRefresh} />
      )}
    </ScrollView>
  );
}

/**
 * In the notice, flexGrow fills the page so that the content can be centred, yet lets it grow and
 * scroll when large text makes it taller.
 */
const useStyles = createStyles((d) => ({
  loading: { flex: 1, overflow: 'hidden', paddingHorizontal: grw(16), gap: grw(12), paddingTop: grw(12) },
  banner: { height: grw(122), borderRadius: grw(12), backgroundColor: COLORS.LIGHT_GRAY_2 },
  card: {
    borderWidth: 1,
    borderColor: COLORS.LIGHT_GRAY,
    borderRadius: grw(12),
    overflow: 'hidden',
  },
  rowCard: { height: grw(140), flexDirection: d.row },
  gridCard: { height: grw(296) },
  rowPicture: { width: grw(136), height: grw(104), backgroundColor: COLORS.LIGHT_GRAY_2 },
  gridPicture: { height: grw(168), backgroundColor: COLORS.LIGHT_GRAY_2 },
  lines: { flex: 1, gap: grw(10), padding: grw(12), alignItems: d.alignStart },
  line: { height: grw(12), borderRadius: grw(6), backgroundColor: COLORS.LIGHT_GRAY_2 },
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: grw(16), padding: grw(24) },
  sign: { padding: grw(18), borderRadius: grw(40), backgroundColor: COLORS.PRIMARY_LIGHT },
  button: { paddingHorizontal: grw(32) },
}));
