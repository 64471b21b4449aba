/*
 * Wraps a step's content in a screen with a role-dependent title and a step indicator. Props of
 * the caller are spread first, so the title, arrow and back text set here win, while the caller's
 * style comes last and can override the padding.
 */
import { useIsArabic, useStrings } from '@/components/base';
import { StepIndicator } from '@/components/inputs/StepIndicator';
import { Screen, type ScreenProps } from '@/components/layout/Screen';
import { grw } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';

import { ecoTitle } from './ecoTitle';

type Props = ScreenProps & { step: 1 | 2 | 3; changeStep: (step: number) => void };

/** The frame of the three steps of a free ad. */
export function EcoStep({ step, changeStep, children, style, ...screen }: Props) {
  const strings = useStrings();
  const isArabic = useIsArabic();
  const role = useAppSelector((state) => state.loginReducer.loginUser?.RoleID);
  // Ids start at 1 to match the step prop. A press on the current step is ignored, so changeStep
  // hears only of a different one.
  const steps = [
    `${strings.DETAILS} ${isArabic ? 'و' : '&'} ${strings.OPTIONS}`,
    strings.GALLERY,
    strings.NOTES_1,
  ].map((routeNameEng, index) => ({ routeId: index + 1, routeNameEng }));
  return (
    <Screen
      {...screen}
      title={strings[ecoTitle(role)]}
      isArrow
      BackText={strings.SELL_TEXT}
      ecoMargin
      style={[{ paddingHorizontal: grw(16) }, style]}
    >
      <StepIndicator
        routeArray={steps}
        routeTypeId={step}
        isAI
        changeRoute={(next) => next !== step && changeStep(next)}
      />
      {children}
    </Screen>
  );
}
