/*
 * Shows a row with a link to the previous car at one end and to the next car at the other. The
 * handlers decide what appears: without one, its link gives way to an empty placeholder.
 */
import { Pressable } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { Icon, type IconName } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';

type Props = { toPrevious?: () => void; toNext?: () => void };

/** Links to the previous and next car; keeps its height when there are none. */
export function StepLinks({ toPrevious, toNext }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Row justify="space-between" style={styles.row}>
      <Link text={strings.PREVIOUS_CAR} before="back" onPress={toPrevious} />
      <Link text={strings.NEXT_CAR} after="forward" onPress={toNext} />
    </Row>
  );
}

type LinkProps = { text: string; before?: IconName; after?: IconName; onPress?: () => void };

function Link({ text, before, after, onPress }: LinkProps) {
  const styles = useStyles();
  // The empty Row still counts as a child for space-between. Without it, a lone link to the next
  // car would move to the start of the row.
  if (!onPress) return <Row />;
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <Row gap={4}>
        {before && <Icon name={before} size={16} color={COLORS.PRIMARY} />}
        <AppText size={12} weight="bold" color={COLORS.PRIMARY}>
          {text}
        </AppText>
        {after && <Icon name={after} size={16} color={COLORS.PRIMARY} />}
      </Row>
    </Pressable>
  );
}

/**
 * A link is 44 high whatever the scaling, usually more than its row, and zIndex keeps the
 * overhanging part above the next sibling so that it takes touches. The negative margin of 8
 * cancels the link's padding of 8, so the text lines up with the row's own padding while the touch
 * area is wider.
 */
const useStyles = createStyles(() => ({
  // The touch areas overlap the content below.
  row: { zIndex: 1, height: grw(36), paddingHorizontal: grw(16) },
  link: { height: 44, justifyContent: 'center', paddingHorizontal: grw(8), marginHorizontal: -grw(8) },
  pressed: { opacity: 0.5 },
}));
