import { MarkedText, useStrings, type AppTextProps } from '@/components/base';
import { COLORS } from '@/data/constants';

/** The inspection service's name inside a sentence, in its two colours. */
export const ServiceName = ({ size, weight = 'bold' }: Pick<AppTextProps, 'size' | 'weight'>) => (
  <MarkedText size={size} weight={weight} color={COLORS.BLACK_162} mark={{ color: COLORS.RED }}>
    {useStrings().SERVICE_NAME}
  </MarkedText>
);
