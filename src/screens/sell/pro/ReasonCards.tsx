/*
 * Shows the reasons as cards in a strip that scrolls sideways, with bars below that mark the card
 * in view. The strip reports how far it has been moved, which is converted to a card index and
 * kept as state for the bars. Texts and icons are picked by language, and the bars are mirrored
 * for Arabic.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, useDirection, useFrame, useLocalName } from '@/components/base';
import { SideStrip } from '@/components/layout/SideStrip';
import { StoredPicture } from '@/components/media/StoredPicture';
import { API, COLORS, grw } from '@/data/constants';
import type { ProReasonCard } from '@/data/types';
import { renderBars } from '@/data/utils/renderBars';

/** The reason with a wordmark in place of an icon. */
const WIDE_ICON = 5;

/**
 * Expects at least one reason, as the last index is taken from the length; ProDescriptionScreen
 * mounts it only for a list with entries.
 */
export function ReasonCards({ reasons }: { reasons: ProReasonCard[] }) {
  const styles = useStyles();
  const { isArabic, start } = useDirection();
  const localName = useLocalName();
  const [inView, setInView] = useState(0);
  // The distance from one card to the next: the card's width plus the gap. It has to follow the
  // width in the styles and the gap of the strip, or the bars drift away from the cards.
  const step = grw(300) + grw(12);
  // Reaches to the edges of the screen.
  const side = grw(16) + Math.max(0, (useFrame().width - 480) / 2);
  // The offset is rounded to the nearest card and kept within the list. If grw left sizes
  // unchanged, the step would be 312, and an offset of 500 gives 1.6, so index 2. The negative
  // margin widens the strip by the same amount that the padding adds inside, so the first card
  // still lines up with the page while the others scroll to the edge. In a frame 800 wide, that is
  // 160 on top of the usual 16. For Arabic the index is counted from the other end: the first of
  // four becomes 3.
  return (
    <View style={styles.box}>
      <SideStrip
        onMove={(passed) => setInView(Math.min(reasons.length - 1, Math.round(Math.max(0, passed) / step)))}
        style={{ marginHorizontal: -side }}
        contentContainerStyle={{ gap: grw(12), paddingHorizontal: side }}
      >
        {reasons.map((reason) => (
          <View key={reason.Id} style={styles.card}>
            <StoredPicture
              address={`${API.API_URL}${localName(reason.IconAr, reason.Icon)}`}
              fit="contain"
              side={start}
              style={{ width: grw(reason.Id === WIDE_ICON ? 160 : 70), height: grw(41) }}
            />
            <AppText size={16} weight="extraBold">
              {localName(reason.HeadingAr, reason.HeadingEn)}
            </AppText>
            <AppText size={14} color={COLORS.LIGHT_BLACK}>
              {localName(reason.DescriptionAr, reason.DescriptionEn)}
            </AppText>
          </View>
        ))}
      </SideStrip>
      {renderBars(reasons.length, isArabic ? reasons.length - 1 - inView : inView)}
    </View>
  );
}

/**
 * The height is a minimum, so a card with a long description grows instead of cutting it off. The
 * alignment comes from the direction passed in and changes sides with the language.
 */
const useStyles = createStyles((d) => ({
  box: { gap: grw(12) },
  card: {
    width: grw(300),
    minHeight: grw(150),
    gap: grw(8),
    padding: grw(16),
    alignItems: d.alignStart,
    borderRadius: grw(12),
    backgroundColor: COLORS.PRIMARY_LIGHT,
  },
}));
