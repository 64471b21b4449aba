/*
 * Shows a label and the chosen years above the slider, passing the slider's own props straight
 * through. The figure comes from the parent, while the slider keeps its value itself, so the two
 * agree only if the parent updates years from onChange.
 */
import { View } from 'react-native';

import { AppText, Row, useStrings } from '@/components/base';
import { COLORS } from '@/data/constants';

import { PaybackDurationSlider, type PaybackDurationSliderProps } from './PaybackDurationSlider';

type Props = PaybackDurationSliderProps & {
  label: string;
  /** As the figures beside it have them. */
  years: number;
};

/** The number of years in words, above its slider. */
export function PaybackDuration({ label, years, ...slider }: Props) {
  const strings = useStrings();
  // Number() lets a flag of '1' or true count like 1.
  const accent = Number(slider.isAi) === 1 ? COLORS.AI_COLOR : COLORS.RED;
  return (
    <View>
      <Row justify="center" wrap>
        <AppText size={14} weight="bold">
          {label}
        </AppText>
        <AppText size={14}>
          {` ( ${strings.SELECT_DURATION_YEARS}-`}
          <AppText size={16} weight="extraBold" color={accent} testID="payback-years">
            {years}
          </AppText>
          {' ) '}
        </AppText>
      </Row>
      <PaybackDurationSlider {...slider} />
    </View>
  );
}
