import { COLORS } from '@/data/constants';

/** By step: whether something was chosen in it. */
export type Choices = { [step: number]: boolean };

type Step = {
  id: number;
  currentID: number;
  isAi?: boolean;
  /** The home car finder only. */
  choices?: Choices;
};

/** Colours of a step's circle and of the arrow after it. */
export function stepColors({ id, currentID, isAi, choices }: Step) {
  const isCurrent = id === currentID;
  const isPassed = id < currentID;
  const choice = choices?.[id];
  const isSkipped = isPassed && choice === false;

  const current = isAi ? COLORS.AI_COLOR : COLORS.PRIMARY;
  const reached = isPassed ? COLORS.GREEN : COLORS.GRAY_LIGHT;
  return {
    circle: isSkipped ? COLORS.RED : isCurrent ? current : reached,
    arrow: isSkipped || (isCurrent && choice) ? COLORS.RED : reached,
  };
}
