import { NavigationContext, usePreventRemove } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { goBack, navigate } from '@/data/navigation';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { store } from '@/data/store';
import { setHasPreset } from '@/data/store/links';
import { useAppSelector } from '@/data/store/hooks';
import { onHardwareBack } from '@/platform/hardwareBack';

import { leaveSteps, returnToProfile } from './leaveSteps';

export type LeavingProps = {
  /** Selects what is cleared when the screen is left. */
  screenID?: ScreenID;
  /** Runs when the user goes back from the screen, but not when another one is opened in its place. */
  onLeave?: () => void;
  /**
   * While given, runs in place of going back: a step back inside the screen, or a question first.
   * `leave` leaves the screen after all.
   */
  onBack?: (leave: () => void) => void;
};

const BACK = ['GO_BACK', 'POP', 'POP_TO_TOP'];

/** Handles every way back alike: the arrow, the device's button, the browser's, and the iOS swipe. */
export function Leaving({ hasBar, ...props }: LeavingProps & { hasBar: boolean }) {
  const navigation = useContext(NavigationContext);
  const rule = useBackRule(props, hasBar);
  if (!navigation) return null;
  // Tabs are never removed: only a back button leaves them.
  return navigation.getState().type === 'tab' ? <LeavingTab {...rule} /> : <LeavingScreen {...rule} />;
}

type Rule = { isHeld: boolean; back: (leave: () => void) => void; runSteps: () => void };

function useBackRule({ screenID, onLeave, onBack }: LeavingProps, hasBar: boolean): Rule {
  const isProfileWaiting = useAppSelector(
    (state) => state.navigation.currentScreenID === STATIC_SCREEN_ID.INDIVIDUAL_PRIVATE_PROFILE,
  );
  const isOwnProfile = screenID === STATIC_SCREEN_ID.INDIVIDUAL_PRIVATE_PROFILE;

  function runSteps() {
    // Searches and sign-ins without the usual bar come back to what a link has opened.
    if (hasBar) store.dispatch(setHasPreset(false));
    if (screenID !== undefined) leaveSteps[screenID]?.();
    onLeave?.();
  }
  function back(leave: () => void) {
    if (onBack) onBack(leave);
    else if (isProfileWaiting && returnToProfile()) runSteps();
    else if (isOwnProfile) {
      runSteps();
      navigate('More');
    } else leave();
  }
  return { isHeld: !!onBack || isProfileWaiting || isOwnProfile, back, runSteps };
}

function LeavingScreen({ isHeld, back, runSteps }: Rule) {
  const navigation = useContext(NavigationContext)!;
  usePreventRemove(isHeld, ({ data: { action } }) => {
    const pass = () => navigation.dispatch(action);
    if (!BACK.includes(action.type)) return pass();
    back(() => {
      runSteps();
      pass();
    });
  });
  const onRemove = useEffectEvent((type: string) => {
    if (!isHeld && BACK.includes(type)) runSteps();
  });
  useEffect(
    () => navigation.addListener('beforeRemove', ({ data }) => onRemove(data.action.type)),
    [navigation],
  );
  return null;
}

function LeavingTab({ isHeld, back, runSteps }: Rule) {
  const inFront = useIsScreenInFront();
  const onPress = useEffectEvent(() => {
    if (!isHeld) runSteps();
    else
      back(() => {
        runSteps();
        goBack();
      });
    return isHeld;
  });
  useEffect(() => (inFront ? onHardwareBack(() => onPress()) : undefined), [inFront]);
  return null;
}
