import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { loadBuyMeta } from '@/data/api/services/filterLists';
import { getNotifications } from '@/data/api/services/notifications';
import { countFinderTotal, resetCarFinder } from '@/data/carFinder';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { store } from '@/data/store';
import { signedInUser } from '@/data/store/signedInUser';
import { whenIdle } from '@/platform/idle';

import { followList, forgetPayment } from '../finder/rules';
import { checkUserSettings, type UserSettings } from './settings';

export function countNotifications() {
  const user = signedInUser();
  if (user) void getNotifications(user.UserID, 1);
}

/** A link, a banner or a finder has set filters that must not be touched. */
function arePreset() {
  const { hasPreset, hasLinkFilters } = store.getState().links;
  return hasPreset || hasLinkFilters;
}

/** Each visit starts with an empty car finder, except after lists that open with preset filters. */
function enter() {
  forgetPayment();
  if (arePreset()) return followList();
  resetCarFinder();
  void whenIdle(500).then(countFinderTotal);
  void whenIdle().then(loadBuyMeta);
}

/**
 * The home page's side effects; returns the server's settings for this version. `onReturn` runs when the app
 * returns to the foreground.
 */
export function useHomeStart(onReturn: () => void) {
  const inFront = useIsScreenInFront();
  const [settings, setSettings] = useState<UserSettings>();
  const checks = useRef(0);

  async function check() {
    const turn = ++checks.current;
    const answer = await checkUserSettings();
    if (answer && turn === checks.current) setSettings(answer);
  }

  useEffect(() => {
    void whenIdle().then(() => {
      void check();
      countNotifications();
    });
  }, []);

  const onState = useEffectEvent((state: AppStateStatus) => {
    if (state === 'active') {
      countNotifications();
      onReturn();
    }
    void check();
  });
  useEffect(() => {
    if (!inFront) return;
    enter();
    let last = AppState.currentState;
    const states = AppState.addEventListener('change', (state) => {
      if (state === last) return;
      last = state;
      onState(state);
    });
    return () => states.remove();
  }, [inFront]);

  return settings;
}
