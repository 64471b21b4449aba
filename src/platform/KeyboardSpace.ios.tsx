import { useEffect, useRef, useState } from 'react';
import {
  Keyboard,
  TextInput,
  useWindowDimensions,
  View,
  type KeyboardEvent,
  type ViewProps,
} from 'react-native';

import { reveal } from './reveal';

/** Those of the open dialogs, the topmost last. */
const spaces = new Set<View>();

/** `KeyboardAvoidingView` only hears later events: a dialog that opens while the keyboard is up would lie behind it. */
export function KeyboardSpace({ style, ...rest }: ViewProps) {
  const { height } = useWindowDimensions();
  const [keyboardTop, setKeyboardTop] = useState(() => Keyboard.metrics()?.screenY);
  const ref = useRef<View>(null);
  useEffect(() => {
    const space = ref.current!;
    spaces.add(space);
    const follow = (top: number | undefined, event: KeyboardEvent) => {
      Keyboard.scheduleLayoutAnimation(event);
      setKeyboardTop(top);
    };
    const subscriptions = [
      Keyboard.addListener('keyboardWillShow', (event) => follow(event.endCoordinates.screenY, event)),
      Keyboard.addListener('keyboardWillHide', (event) => follow(undefined, event)),
      // For a dialog that opens while the keyboard moves: the metrics only change once it has arrived.
      Keyboard.addListener('keyboardDidShow', (event) => {
        setKeyboardTop(event.endCoordinates.screenY);
        // The dialog has become smaller, and may no longer show what is typed.
        const field = TextInput.State.currentlyFocusedInput() as unknown as View | undefined;
        if (field && [...spaces].at(-1) === space) reveal(field, space);
      }),
      Keyboard.addListener('keyboardDidHide', () => setKeyboardTop(undefined)),
    ];
    return () => {
      spaces.delete(space);
      subscriptions.forEach((subscription) => subscription.remove());
    };
  }, []);
  // With "Prefer Cross-Fade Transitions" a keyboard that is gone reports its top as 0.
  const paddingBottom = keyboardTop ? Math.max(0, height - keyboardTop) : 0;
  return <View {...rest} ref={ref} style={[style, { paddingBottom }]} />;
}
