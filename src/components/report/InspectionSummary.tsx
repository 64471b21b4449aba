/*
 * Builds the first section of a report from the ad, the inspection report and the seller. The
 * state `explained` says which of two dialogs is open: the info buttons of the cards set it, and
 * both dialogs clear it through `close`. The viewer's ID from the store decides, together with
 * `hidesInvitation`, whether the invitation shows, and its button starts a booking filled from all
 * three sources. A tap on a photo leads to another screen, which receives the whole set and the
 * position of the tapped one.
 */
import { useState, type ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, MarkedText, Row, useStrings } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';
import { InfoModal } from '@/components/dialogs/InfoModal';
import { Icon, InspectionBadgeIcon } from '@/components/icons';
import { Pulse } from '@/components/layout/Pulse';
import { SideStrip } from '@/components/layout/SideStrip';
import { CachedImage } from '@/components/media/CachedImage';
import { API, COLORS, grh, grw } from '@/data/constants';
import { navigate } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';
import type { InspectionReport, PublicAd, SellerProfile } from '@/data/types';

import { bookingCar, fullName, openBooking } from './booking';
import { CarConditionBadge } from './CarConditionBadge';
import { CarConditionInfoModal } from './CarConditionInfoModal';
import { InspectionInvitation } from './InspectionInvitation';

type InspectionSummaryProps = {
  ad: PublicAd;
  gradixReport: InspectionReport;
  seller: SellerProfile;
  /**
   * Leaves out the condition card, so the inspection type stands alone in the row.
   */
  isTooNew?: boolean;
  /** False lets others than the seller see the invitation to an inspection. */
  hidesInvitation?: boolean;
  /** The report is loading; the ad's own data is shown already. */
  isLoading?: boolean;
};

/** The first section of an inspection report: photos, condition, kind and number. */
export function InspectionSummary(props: InspectionSummaryProps) {
  // `hidesInvitation` is true by default, so a caller that passes nothing gets no invitation.
  const { ad, gradixReport, seller, isTooNew, hidesInvitation = true, isLoading } = props;
  const styles = useStyles();
  const strings = useStrings();
  // Undefined when nobody is signed in. That differs from a seller's ID, so a guest can see the
  // invitation too; if the seller had no ID either, the two would count as equal and it would stay
  // hidden.
  const viewerID = useAppSelector((state) => state.login.loginUser?.UserID);
  // One value serves both dialogs, so they can't be open at the same time; undefined means that
  // neither is.
  const [explained, setExplained] = useState<'condition' | 'type'>();
  const close = () => setExplained(undefined);
  // The ad's number stands in while the report has none. If both are missing, the line with the
  // number is left out.
  const number = gradixReport.SerialNumber || ad.GradixSerialNumber;

  // In the booking, `carOptions` and `modelCode` come after the spread and so win over values of
  // the same name from `bookingCar`. The condition badge gets no handler and is inactive, which
  // leaves the info button as the one thing to tap in its card.
  return (
    <View style={styles.summary}>
      {!hidesInvitation && viewerID !== seller.UserID && (
        <Invitation
          onBook={() =>
            openBooking({
              ...bookingCar(ad, seller, fullName(seller)),
              carOptions: gradixReport.CarOptions,
              modelCode: ad.ModelName,
            })
          }
        />
      )}
      <View style={styles.emblem}>
        <View style={styles.sign}>
          <Icon name="clipboard" size={32} color={COLORS.PRIMARY} />
        </View>
        <AppText size={16} weight="extraBold" align="center" accessibilityRole="header">
          {strings.SUMMARY}
        </AppText>
      </View>
      {isLoading ? <PhotoOutlines /> : <Photos report={gradixReport} />}
      <Row align="stretch" justify="space-between" style={styles.cards}>
        {!isTooNew && (
          <Card title={strings.CAR_CONDITION} onInfo={() => setExplained('condition')}>
            <CarConditionBadge ad={ad} isActive={false} />
          </Card>
        )}
        <Card title={strings.INSPECTION_TYPE} onInfo={() => setExplained('type')}>
          <InspectionBadgeIcon height={grh(98)} />
          {!!number && (
            <Row gap={4} wrap justify="center">
              <AppText size={12} color={COLORS.GRAY}>
                {strings.REPORT_NO}
              </AppText>
              <AppText size={12} weight="bold" style={styles.number}>
                {`#${number}`}
              </AppText>
            </Row>
          )}
        </Card>
      </Row>
      <CarConditionInfoModal isVisible={explained === 'condition'} onClose={close} isDetail isShort />
      <InfoModal
        isVisible={explained === 'type'}
        onClose={close}
        text={strings.INSPECTION_TYPE_MODAL_DATA.trim()}
        isDetail
      />
    </View>
  );
}

/**
 * Adds the side margin that the summary itself lacks; the summary has none so that the photo strip
 * can run to the edges of the screen.
 */
function Invitation({ onBook }: { onBook: () => void }) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View style={styles.invitation}>
      <InspectionInvitation color={COLORS.PRIMARY_DARK} onBook={onBook}>
        <AppText size={14} weight="extraBold" align="center">
          {strings.TARV_INSPECTION_REPORT_POWERED_BY_GRADIX_HEADING}
        </AppText>
        <MarkedText size={13} align="center" mark={{ weight: 'bold', color: COLORS.AVERAGE_CONDITION_TEXT }}>
          {strings.INSPECTION_POINTS}
        </MarkedText>
      </InspectionInvitation>
    </View>
  );
}

function Photos({ report }: { report: InspectionReport }) {
  const styles = useStyles();
  const strings = useStrings();
  // Missing photos are dropped before anything is counted, so a tile's index is also its index
  // among the `Images` passed on. With only the front and the left side present, the left side has
  // index 1 in both and is labelled as photo 2.
  const photos = [report.CarFront, report.CarRear, report.CarLeftSide, report.CarRightSide].filter(Boolean);
  // Without this, a report with no photos would still get an empty strip, set off by the summary's
  // gaps.
  if (!photos.length) return null;
  // The other screen gets complete addresses, whereas `CachedImage` below takes the base and the
  // name separately.
  const open = (currentIndexImage: number) =>
    navigate('AnimatedImageView', {
      imageViewObj: {
        Images: photos.map((name) => ({ uri: `${API.BASE_STORAGE_URL}${name}` })),
        currentIndexImage,
      },
    });
  return (
    <SideStrip showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {photos.map((name, index) => (
        <Pressable
          key={index}
          onPress={() => open(index)}
          accessibilityRole="button"
          accessibilityLabel={`${strings.PHOTOS} ${index + 1}`}
          style={({ pressed }) => ({ opacity: pressed ? 0.7 : 1 })}
        >
          <CachedImage
            uri={name}
            baseURL={API.BASE_STORAGE_URL}
            isCover
            priority="normal"
            style={styles.photo}
          />
        </Pressable>
      ))}
    </SideStrip>
  );
}

/**
 * The outlines use the size of the real photos, so the content below hardly moves when those take
 * their place. The row doesn't scroll; `overflow: 'hidden'` cuts off what doesn't fit.
 */
function PhotoOutlines() {
  const styles = useStyles();
  return (
    <Pulse style={[styles.strip, styles.outlines]}>
      <View style={[styles.photo, styles.outline]} />
      <View style={[styles.photo, styles.outline]} />
      <View style={[styles.photo, styles.outline]} />
    </Pulse>
  );
}

type CardProps = { title: string; onInfo: () => void; children: ReactNode };

/**
 * The title is also the label of the info button, which lets a screen reader tell the buttons of
 * the two cards apart.
 */
function Card({ title, onInfo, children }: CardProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <AppText size={13} weight="bold" style={styles.cardTitle}>
        {title}
      </AppText>
      <View style={styles.box}>
        <IconButton
          icon="info"
          size={18}
          color={COLORS.GRAY}
          label={title}
          onPress={onInfo}
          style={styles.info}
        />
        {children}
      </View>
    </View>
  );
}

/**
 * Two cards of 48% leave 4% between them. The info button is positioned absolutely and takes no
 * room of its own, so the top padding of 36 in `box` keeps the content clear of it. `number` is
 * forced from left to right, so that the "#" stays in front of the digits in Arabic too.
 */
const useStyles = createStyles((d) => ({
  summary: { gap: grw(16) },
  invitation: { marginHorizontal: grw(16) },
  emblem: { alignItems: 'center', gap: grw(8) },
  sign: { padding: grw(12), borderRadius: grw(12), backgroundColor: COLORS.PRIMARY_LIGHT },
  strip: { gap: grw(8), paddingHorizontal: grw(16) },
  outlines: { flexDirection: d.row, overflow: 'hidden' },
  outline: { backgroundColor: COLORS.LINE },
  photo: { width: grw(175), height: grh(125), borderRadius: 10 },
  cards: { paddingHorizontal: grw(16) },
  card: { width: '48%', gap: grw(6) },
  cardTitle: { textDecorationLine: 'underline' },
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: grw(6),
    padding: grw(12),
    paddingTop: grw(36),
    borderRadius: 12,
    backgroundColor: COLORS.FIELD,
  },
  info: { position: 'absolute', top: 0, right: 0, margin: 0 },
  number: { writingDirection: 'ltr' },
}));
