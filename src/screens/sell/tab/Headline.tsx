/*
 * Renders a package's one-sentence heading from its id. The table gives the string key and the
 * accent colour, and MarkedText receives the sentence with that colour for its marks and the
 * service name as a slot.
 */
import { MarkedText, useStrings } from '@/components/base';
import { ServiceName } from '@/components/selling/ServiceName';
import { COLORS } from '@/data/constants';
import type { StringKey } from '@/data/strings';

import type { PackageID } from './packages';

/**
 * Keyed by PackageID, so a new id does not compile until it has a headline.
 */
const HEADLINES: Record<PackageID, { text: StringKey; color: string }> = {
  1: { text: 'SELL_BY_PHOTOS', color: COLORS.AI_COLOR },
  2: { text: 'SELL_BY_TARV', color: COLORS.RED },
  3: { text: 'SELL_BY_REPORT', color: COLORS.RED },
};

/** The one sentence of a package. */
export function Headline({ id }: { id: PackageID }) {
  const strings = useStrings();
  const { text, color } = HEADLINES[id];
  return (
    <MarkedText
      size={18}
      weight="extraBold"
      color={COLORS.GRAY_33}
      align="center"
      accessibilityRole="header"
      mark={{ color }}
      slots={{ service: <ServiceName size={18} weight="extraBold" /> }}
    >
      {strings[text]}
    </MarkedText>
  );
}
