import { COLORS } from '@/data/constants';

/** By step: whether something was chosen in it. */
export type Choices = { [step: number]: boolean };

type Step = {
  routeId: number;
  routeTypeId: number;
  isAI?: boolean;
  /** The home car finder only. */
  choices?: Choices;
};

/** Colours of a step's circle and of the arrow after it. */
export function stepColors({ routeId, routeTypeId, isAI, choices }: Step) {
  const isCurrent = routeId === routeTypeId;
  const isPassed = routeId < routeTypeId;
  const choice = choices?.[routeId];
  const isSkipped = isPassed && choice === false;

  const current = isAI ? COLORS.AI_COLOR : COLORS.PRIMARY;
  const reached = isPassed ? COLORS.GREEN : COLORS.GRAY_LIGHT;
  return {
    circle: isSkipped ? COLORS.RED : isCurrent ? current : reached,
    arrow: isSkipped || (isCurrent && choice) ? COLORS.RED : reached,
  };
}
