/*
 * Wraps the shared steps layout for a free ad, so that its screens supply just their step number,
 * handlers and content.
 */
import { useStrings } from '@/components/base';
import type { ScreenProps } from '@/components/layout/Screen';
import { aiSteps, ecoTitle } from '@/components/selling/ecoSteps';
import { StepsScreen } from '@/components/selling/StepsScreen';
import { useAppSelector } from '@/data/store/hooks';

type Props = ScreenProps & { step: 1 | 2 | 3; onChangeStep: (step: number) => void };

/** The layout of the three steps of a free ad. */
export function EcoStep(props: Props) {
  const strings = useStrings();
  const role = useAppSelector((state) => state.login.loginUser?.RoleID);
  // The spread comes first, so the title, steps and `isAi` given here win over props of the same
  // name.
  return <StepsScreen {...props} title={strings[ecoTitle(role)]} steps={aiSteps(strings)} isAi />;
}
