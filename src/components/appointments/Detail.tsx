import { AppText, useDirection } from '@/components/base';
import { COLORS } from '@/data/constants';

type Props = { label: string; value: string | null | undefined; isNumber?: boolean };

/** A labelled value on a card; nothing without a value. Numbers and times are always left-to-right. */
export function Detail({ label, value, isNumber }: Props) {
  const { isArabic } = useDirection();
  if (!value) return null;
  return (
    <AppText size={13} color={COLORS.GRAY}>
      {isArabic ? `${label} : ` : `${label}: `}
      <AppText size={13} weight="bold">
        {isNumber ? `\u2066${value}\u2069` : value}
      </AppText>
    </AppText>
  );
}
