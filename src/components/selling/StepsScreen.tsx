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
  changeStep: (step: number) => void;
  /** Steps that can't be pressed. */
  disabledIds?: readonly number[];
  isAI?: boolean;
};

/** The frame of one step in making an ad. */
export function StepsScreen({
  steps,
  step,
  changeStep,
  disabledIds,
  isAI,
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
        steps={steps.map((routeNameEng, index) => ({ routeId: index + 1, routeNameEng }))}
        routeTypeId={step}
        disabledIds={disabledIds}
        isAI={isAI}
        changeRoute={(next) => next !== step && changeStep(next)}
      />
      {children}
    </Screen>
  );
}
