import { AppText, useIsArabic, type AppTextProps } from '@/components/base';
import { COLORS } from '@/data/constants';

/** The inspection service's name inside a sentence, in its two colours. */
export function ServiceName({ size, weight = 'bold' }: Pick<AppTextProps, 'size' | 'weight'>) {
  const [first, last] = useIsArabic() ? ['غراد', 'يكس'] : ['Grad', 'ix'];
  return (
    <AppText size={size} weight={weight} color={COLORS.BLACK_162}>
      {first}
      <AppText size={size} weight={weight} color={COLORS.TARV_RED}>
        {last}
      </AppText>
    </AppText>
  );
}
