import { useEffect, useLayoutEffect, useState } from 'react';

import { SplashPage } from './SplashPage';
import { runStartSteps } from './startSteps';

export function SplashScreen() {
  useEffect(runStartSteps, []);
  const [, setMounted] = useState(false);
  // Drawn again at once, React runs all effects before the next picture: the first screen may be in it.
  // eslint-disable-next-line react-hooks/set-state-in-effect
  useLayoutEffect(() => setMounted(true), []);
  return <SplashPage />;
}
