import { AppText, useIsArabic } from '@/components/base';
import { COLORS } from '@/data/constants';

/** The inspection service's name inside a sentence, in its two colours. */
export function ServiceName({ size }: { size: number }) {
  const [first, last] = useIsArabic() ? ['غراد', 'يكس'] : ['Grad', 'ix'];
  return (
    <AppText size={size} weight="bold" color={COLORS.BLACK_162}>
      {first}
      <AppText size={size} weight="bold" color={COLORS.TARV_RED}>
        {last}
      </AppText>
    </AppText>
  );
}
