import { COLORS } from '@/data/constants';
import type { FilterOption } from '@/data/filters/types';
import { isFlagSet } from '@/data/utils/values';

/** Whether the home car finder's first two steps hold a choice. */
export const carFinderChoices = (
  makes: readonly FilterOption[] | undefined,
  bodyTypes: readonly FilterOption[] | undefined,
): Choices => ({
  1: Boolean(makes?.some((make) => isFlagSet(make.IsChecked))),
  2: Boolean(bodyTypes?.some((type) => type.ObjectName === 'Fuel Type' && isFlagSet(type.IsChecked))),
});

type Choices = { [step: number]: boolean };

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
