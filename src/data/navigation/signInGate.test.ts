/*
 * Checks that the target remembered for a sign-in outlives the steps within it and is cleared once
 * no sign-in screen is left in the stack.
 */
import { store } from '@/data/store';

import { askToSignIn, forgetTargetOfClosedSignIn } from './signInGate';

jest.mock('@/data/toast', () => ({ showToast: jest.fn() }));

const openRoutes = (...names: string[]) => forgetTargetOfClosedSignIn(names.map((name) => ({ name })));
const target = () => store.getState().navigation;

test('a sign-in that was left leaves no target behind', () => {
  openRoutes('BottomTabs', 'FreeZone');
  askToSignIn({ name: 'PartsCarSearch', params: { TabID: 3 } });
  // Without a name, the target of the call before stays.
  askToSignIn();
  openRoutes('BottomTabs', 'FreeZone', 'AuthStack');
  openRoutes('BottomTabs', 'FreeZone', 'AuthStack', 'WhatsAppVerification');
  expect(target()).toMatchObject({ currentScreenName: 'PartsCarSearch', routeParams: { TabID: 3 } });
  // The change from a stack with a sign-in to one without triggers the clearing.
  openRoutes('BottomTabs', 'FreeZone');
  expect(target()).toMatchObject({ currentScreenName: null, routeParams: null });
});
