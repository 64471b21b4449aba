/*
 * Checks which screens remain once a sign-in or another flow ends. Most cases need no navigator:
 * `after` turns a target and a role into a move with `signInReturn`, feeds it to
 * `routesAfterSignIn` and writes the resulting stack as one string to compare. The last test
 * mounts real stacks instead and runs `leaveSignIn` through the shared `navigationRef`, so its
 * steps build on each other and must stay in order.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { signInReturn, type ReturnTarget } from '@/data/api/services/signInReturn';

import { currentRoute, navigate, navigationRef, push, routesAfterFlow } from '.';
import { leaveSignIn, routesAfterSignIn } from './signIn';

const INDIVIDUAL = 1;
/**
 * A string where the other two roles are numbers, so the cases pass both types to `signInReturn`.
 */
const SHOWROOM = '2';
const DEALERSHIP = 4;
/**
 * Shared by all cases; the parameter test compares it by identity, so it must stay one object.
 */
const params = { TabID: 3 };

/** Names of the main stack's screens, from the bottom; a screen that is opened afterwards in brackets. */
function after(target: ReturnTarget | null, role: unknown, stack: string[]) {
  const move = signInReturn(target, role, params);
  const names = routesAfterSignIn(
    stack.map((name) => ({ name, key: name })),
    move,
  ).map((route) => route.name);
  // `routesAfterSignIn` leaves out the name of a `back` without `thenReplace`, as `leaveSignIn`
  // opens that screen in a later step. The brackets make it visible: SimpleFinance asked for over
  // ViewCarDetail gives 'BottomTabs ViewCarDetail (SimpleFinance)'.
  const opened = move.to === 'back' && !move.thenReplace && move.name;
  return [...names, ...(opened ? [`(${opened})`] : [])].join(' ');
}

// Each row holds the target, the role, the stack before and the stack expected. For 'Splash
// Login', the filter removes both names, BottomTabs is put in as the base, and PartsMainCategories
// goes on top of it.
test.each<[ReturnTarget | null, unknown, string, string]>([
  [null, INDIVIDUAL, 'BottomTabs Finance AuthStack', 'BottomTabs'],
  ['DrawerMenu', INDIVIDUAL, 'BottomTabs AuthStack', 'BottomTabs IndividualProfile'],
  ['DrawerMenu', SHOWROOM, 'BottomTabs AuthStack', 'BottomTabs ShowroomPrivateProfile'],
  ['DrawerMenu', DEALERSHIP, 'BottomTabs Login', 'BottomTabs DealershipPrivateProfile'],
  ['Sell', INDIVIDUAL, 'BottomTabs AuthStack', 'BottomTabs'],
  ['ViewCarDetail', INDIVIDUAL, 'BottomTabs ViewCarDetail WhatsAppVerification', 'BottomTabs ViewCarDetail'],
  ['Here', INDIVIDUAL, 'BottomTabs GradixWorkshop AuthStack', 'BottomTabs GradixWorkshop'],
  // Every sign-in screen is left, not the top one alone.
  [
    'ContactUs',
    INDIVIDUAL,
    'BottomTabs ContactUs AuthStack Register WhatsAppVerification',
    'BottomTabs ContactUs',
  ],
  ['ProDescription', INDIVIDUAL, 'BottomTabs AuthStack', 'BottomTabs ProDescription'],
  ['ProDescription', INDIVIDUAL, 'BottomTabs ProDescription AuthStack', 'BottomTabs ProDescription'],
  ['ProDescription', SHOWROOM, 'BottomTabs ProDescription AuthStack', 'BottomTabs ProDescription (Sell)'],
  ['SimpleFinance', INDIVIDUAL, 'BottomTabs ViewCarDetail Login', 'BottomTabs ViewCarDetail (SimpleFinance)'],
  ['GradixWorkshop', SHOWROOM, 'BottomTabs AuthStack', 'BottomTabs ShowroomPrivateProfile'],
  ['GradixWorkshop', INDIVIDUAL, 'BottomTabs AuthStack', 'BottomTabs (GradixWorkshop)'],
  ['GradixReport', DEALERSHIP, 'BottomTabs AuthStack', 'BottomTabs (GradixReport)'],
  ['PartsMainCategories', INDIVIDUAL, 'BottomTabs Login', 'BottomTabs PartsMainCategories'],
  ['FreeZone', INDIVIDUAL, 'BottomTabs FreeZone AuthStack', 'BottomTabs FreeZone'],
  // A link can ask for the sign-in before any tab was drawn.
  ['PartsMainCategories', INDIVIDUAL, 'Splash Login', 'BottomTabs PartsMainCategories'],
  ['ViewCarDetail', INDIVIDUAL, 'AuthStack', 'BottomTabs'],
  // A sign-in that lies further below is over too.
  ['Here', INDIVIDUAL, 'BottomTabs AuthStack ViewCarDetail AuthStack', 'BottomTabs ViewCarDetail'],
])('return to %s as role %s from %s', (target, role, stack, expected) => {
  expect(after(target, role, stack.split(' '))).toBe(expected);
});

// Whatever lay below or above the flow, the tabs and the profile are all that is left. The rows
// cover a flow whose first screen is absent, a stack without BottomTabs, and a profile that is
// open already and must not appear twice.
test.each([
  ['BottomTabs EcoDescription EcoDetailForm EcoOptionsForm', 'BottomTabs IndividualProfile'],
  ['BottomTabs FreeZone EcoDescription EcoOptionsForm', 'BottomTabs IndividualProfile'],
  ['BottomTabs EcoOptionsForm', 'BottomTabs IndividualProfile'],
  ['EcoDescription EcoOptionsForm', 'BottomTabs IndividualProfile'],
  ['BottomTabs IndividualProfile ViewCarDetail EcoOptionsForm', 'BottomTabs IndividualProfile'],
])('the end of a flow: %s', (stack, expected) => {
  const routes = stack.split(' ').map((name) => ({ name }));
  const after = routesAfterFlow(routes, 'EcoDescription', { name: 'IndividualProfile' });
  expect(after.map(({ name }) => name).join(' ')).toBe(expected);
});

test('parameters of the return', () => {
  // The TabID of 3 that was passed in gives way to 6 for this role.
  expect(signInReturn('GradixWorkshop', SHOWROOM, params).params).toEqual({ TabID: 6 });
  // `toBe` demands the very same object, so a copy with equal fields would fail here.
  expect(signInReturn('PartsCarSearch', INDIVIDUAL, params).params).toBe(params);
  expect(signInReturn('GradixReport', SHOWROOM, params).params).toBe(params);
  expect(signInReturn('GradixReport', DEALERSHIP, params).params).toBeUndefined();
  // A tab is no route of the main stack: it becomes the `screen` parameter of BottomTabs. The
  // sign-in was the only route, so nothing else remains.
  expect(routesAfterSignIn([{ name: 'AuthStack' }], { to: 'replace', name: 'Sell' })).toEqual([
    { name: 'BottomTabs', params: { screen: 'Sell' } },
  ]);
});

test('the screen that asked stays as it is, and the sign-in is gone', () => {
  const Stack = createNativeStackNavigator();
  const Auth = createNativeStackNavigator();
  const Nothing = () => null;
  // The sign-in is a navigator nested in one route of the main stack, so closing that single route
  // takes its inner screens along.
  const AuthStack = () => (
    <Auth.Navigator>
      <Auth.Screen name="Login" component={Nothing} />
    </Auth.Navigator>
  );
  // Passing `navigationRef` connects the helpers under test to this container; `leaveSignIn`
  // returns early as long as the ref isn't ready.
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="BottomTabs" component={Nothing} />
        <Stack.Screen name="ViewCarDetail" component={Nothing} />
        <Stack.Screen name="SimpleFinance" component={Nothing} />
        <Stack.Screen name="AuthStack" component={AuthStack} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => push('ViewCarDetail', { item: { PostID: 1 } }));
  // Taken before the sign-in opens, to compare with the route found after it.
  const asked = currentRoute();
  act(() => navigate('AuthStack'));
  act(() => leaveSignIn({ to: 'back', name: 'SimpleFinance', params: { bankID: 2 } }));
  expect(currentRoute()).toMatchObject({ name: 'SimpleFinance', params: { bankID: 2 } });
  // The array must match in length too, so a sign-in route left in between would fail. Every field
  // of `asked` has to be the same as before, which shows that the screen was kept and not opened
  // anew.
  expect(navigationRef.getRootState()!.routes).toMatchObject([
    { name: 'BottomTabs' },
    asked,
    { name: 'SimpleFinance' },
  ]);
  act(() => navigate('AuthStack'));
  // Going to BottomTabs by `replace` drops everything above the tabs, here ViewCarDetail and
  // SimpleFinance from the steps before.
  act(() => leaveSignIn({ to: 'replace', name: 'BottomTabs' }));
  expect(navigationRef.getRootState()!.routes.map(({ name }) => name)).toEqual(['BottomTabs']);
});
