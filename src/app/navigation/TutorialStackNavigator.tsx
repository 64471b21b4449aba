/*
 * Offers the language choice and the tutorial slides as a stack. The first is bundled with this
 * module; the slides load lazily, with a preload once the stack has mounted.
 */
import { useEffect } from 'react';

import { LanguageSelectionScreen } from '@/Screens/OnboardingScreens/LanguageSelection/LanguageSelectionScreen';

import { lazyScreen } from './lazyScreen';
import { StackOf } from './stack';

const tutorialScreens = {
  LanguageSelection: LanguageSelectionScreen,
  TutorialSlider: lazyScreen(
    async () =>
      (await import('@/Screens/OnboardingScreens/TutorialSlider/TutorialSliderScreen')).TutorialSliderScreen,
  ),
};

export function TutorialStackNavigator() {
  useEffect(() => tutorialScreens.TutorialSlider.preload(), []);
  return <StackOf screens={tutorialScreens} />;
}
