/*
 * Starts the app with a link in a real navigator and checks which routes are left on the stack.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { API } from '@/data/constants';
import { goBack, navigationRef } from '@/data/navigation';

import { openAppLink } from '.';

const Stack = createNativeStackNavigator();
/**
 * The screens render nothing, because just the order of the routes matters.
 */
const Empty = () => null;
/**
 * Splash comes first and is therefore the initial route.
 */
const ROUTES = ['Splash', 'BottomTabs', 'ViewCarDetail', 'RoadAssistance', 'TutorialStack', 'AuthStack'];

const openRoutes = () => navigationRef.getRootState()!.routes.map((route) => route.name);

async function startWith(path: string) {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {ROUTES.map((name) => (
          <Stack.Screen key={name} name={name} component={Empty} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // The flag marks a start link; act waits until the navigation has settled.
  await act(() => openAppLink(API.UI_URL + path, true));
}

// "search-cars?Conditions" opens no list, so the app leaves the splash as it does without a link.
test.each([
  ['search/view-car-details/a-car', ['BottomTabs', 'BottomTabs', 'ViewCarDetail']],
  ['road-assistance-listing', ['BottomTabs', 'RoadAssistance']],
  ['sell-post/p', ['BottomTabs', 'BottomTabs', 'AuthStack']],
  ['search-cars?Conditions', ['TutorialStack']],
])('a start with %s never leaves the splash below', async (path, routes) => {
  await startWith(path);
  expect(openRoutes()).toEqual(routes);
  if (routes.length > 1) {
    // Going back must remove the top page alone.
    act(goBack);
    expect(openRoutes()).toEqual(routes.slice(0, -1));
  }
});
