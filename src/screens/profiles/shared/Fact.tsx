/*
 * Renders a grey label with its bold value nested inside, so the two wrap as one text. A null or
 * undefined value leaves the label and its colon.
 */
import { AppText, type AppTextProps } from '@/components/base';
import { COLORS } from '@/data/constants';

type Props = Omit<AppTextProps, 'color'> & {
  label: string;
  value: string | number | null | undefined;
  /** Of the value. */
  color?: string;
};

/** A label and its value. */
export const Fact = ({ label, value, color, ...text }: Props) => (
  <AppText {...text} color={COLORS.GRAY}>
    {`${label}: `}
    <AppText size={text.size} weight="bold" color={color ?? COLORS.BLACK}>
      {value}
    </AppText>
  </AppText>
);
