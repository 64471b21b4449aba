import { StepIndicator } from '@/components/inputs/StepIndicator';
import { Screen, type ScreenProps } from '@/components/layout/Screen';
import { useStrings } from '@/components/base';
import { grw } from '@/data/constants';

type StepsScreenProps = ScreenProps & {
  /** The labels of all steps. */
  steps: readonly string[];
  /** Counted from 1. */
  step: number;
  /** Another step was pressed. */
  onChangeStep: (step: number) => void;
  /** Steps that can't be pressed. */
  disabledIds?: readonly number[];
  isAi?: boolean;
};

/** The frame of one step in making an ad. */
export function StepsScreen({
  steps,
  step,
  onChangeStep,
  disabledIds,
  isAi,
  children,
  style,
  ...screen
}: StepsScreenProps) {
  const strings = useStrings();
  return (
    <Screen
      {...screen}
      isNarrow
      isArrow
      backText={strings.SELL_TEXT}
      style={[{ paddingHorizontal: grw(16) }, style]}
    >
      <StepIndicator
        steps={steps.map((label, index) => ({ id: index + 1, label }))}
        currentID={step}
        disabledIds={disabledIds}
        isAi={isAi}
        onChange={(next) => next !== step && onChangeStep(next)}
      />
      {children}
    </Screen>
  );
}
