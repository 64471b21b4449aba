import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { COLORS } from '@/data/constants';
import { isOverFloor } from '@/data/navigation';

import { ScreenFrame } from './ScreenFrame';

const Stack = createNativeStackNavigator();

export type StackProps = {
  screens: Record<string, React.ComponentType<any>>;
  initialParams?: object;
  /** Routes that the back swipe leaves only where a link or push message has brought them over a page. */
  fixed?: string[];
};

/** Screens sliding over each other, the first of the table at the bottom; each draws its own header. */
export function StackOf({ screens, initialParams, fixed = [] }: StackProps) {
  return (
    <Stack.Navigator
      screenLayout={({ children }) => <ScreenFrame>{children}</ScreenFrame>}
      screenOptions={{
        headerShown: false,
        contentStyle: { backgroundColor: COLORS.WHITE },
        // Only from the edge: iOS 26 would take every drag to the right, also on sliders and photos.
        fullScreenGestureEnabled: false,
      }}
    >
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={component}
          initialParams={initialParams}
          options={() => ({ gestureEnabled: !fixed.includes(name) || isOverFloor() })}
        />
      ))}
    </Stack.Navigator>
  );
}
