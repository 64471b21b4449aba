/*
 * Renders a heading row as a single pressable, with the title at one end and the "see all" text
 * with its arrow at the other, so a press anywhere on it calls `onPress`. The arrow is told the
 * language's direction.
 */
import { Pressable } from 'react-native';

import { AppText, createStyles, Row, useDirection, useStrings } from '@/components/base';
import { ArrowIcon } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';

type Props = { title: string; onPress: () => void };

/** A strip's heading; both ends open the full list. */
export function StripHeading({ title, onPress }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  // The label joins the title and the "see all" text, so a screen reader announces where the link
  // leads in one phrase. The style is `false` while nothing is pressed, which React Native
  // ignores.
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="link"
      accessibilityLabel={`${title}, ${strings.SEE_ALL}`}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Row justify="space-between" gap={12} style={styles.row}>
        <AppText size={18} weight="extraBold" numberOfLines={1} accessibilityRole="header">
          {title}
        </AppText>
        <Row gap={6}>
          <AppText size={13} weight="bold" color={COLORS.PRIMARY}>
            {strings.SEE_ALL}
          </AppText>
          <ArrowIcon isArabic={isArabic} width={grw(12)} height={grw(12)} color={COLORS.RED} />
        </Row>
      </Row>
    </Pressable>
  );
}

const useStyles = createStyles(() => ({
  row: { minHeight: grw(52), paddingHorizontal: grw(16) },
  pressed: { opacity: 0.6 },
}));
