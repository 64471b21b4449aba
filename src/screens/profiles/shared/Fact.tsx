import { AppText, type AppTextProps } from '@/components/base';

type Props = Omit<AppTextProps, 'color'> & {
  label: string;
  value: string | number | null | undefined;
  /** Of the value. */
  color?: string;
};

/** A label and what stands for it. */
export const Fact = ({ label, value, color, ...text }: Props) => (
  <AppText {...text}>
    {`${label}: `}
    <AppText size={text.size} weight="bold" color={color}>
      {value}
    </AppText>
  </AppText>
);
