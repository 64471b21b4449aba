/*
 * Builds the headline of a package from separately coloured pieces. They are nested in one
 * AppText, so they wrap as a single sentence. The words come partly from the translations and
 * partly from text written here for each language.
 */
import { AppText, useIsArabic, useStrings } from '@/components/base';
import { ServiceName } from '@/components/selling/ServiceName';
import { COLORS } from '@/data/constants';

import type { PackageID } from './packages';

const { AI_COLOR, GRAY_33, TARV_RED } = COLORS;

/** The one sentence of a package, with its words in their colours. */
export function Headline({ id }: { id: PackageID }) {
  const isArabic = useIsArabic();
  const strings = useStrings();
  // JSX drops the line breaks between pieces, so each space between them must be inside a piece's
  // text.
  const part = (text: string, color: string) => (
    <AppText size={18} weight="extraBold" color={color}>
      {text}
    </AppText>
  );
  // Keyed by package id and built in full on each render; a new PackageID needs an entry here.
  const parts = {
    1: isArabic ? (
      <>
        {part(`${strings.THE_EASIEST} `, AI_COLOR)}
        {part(`${strings.WAY_TO_SELL_CAR} `, GRAY_33)}
        {part(`${strings.FREE}\n`, AI_COLOR)}
        {part('بإستخدام تقنية ', GRAY_33)}
        {part('الذكاء الإصطناعي', AI_COLOR)}
      </>
    ) : (
      <>
        {part('FREE ', AI_COLOR)}
        {part('and easy way to sell your car using ', GRAY_33)}
        {part('AI technology', AI_COLOR)}
      </>
    ),
    2: (
      <>
        {part(isArabic ? 'نقوم ' : `${strings.YOU} `, TARV_RED)}
        {part(strings.__SELL_YOUR_CAR, GRAY_33)}
      </>
    ),
    3: (
      <>
        {part(`${strings.YOU} `, TARV_RED)}
        {part(`${strings.SELL_IT_FOR_YOU} `, GRAY_33)}
        {!isArabic && part('\nusing ', GRAY_33)}
        <ServiceName size={18} weight="extraBold" />
        {!isArabic && part(' report number', GRAY_33)}
      </>
    ),
  };
  return (
    <AppText size={18} weight="extraBold" align="center" accessibilityRole="header">
      {parts[id]}
    </AppText>
  );
}
