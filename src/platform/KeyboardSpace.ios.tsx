import { useEffect, useState } from 'react';
import { Keyboard, useWindowDimensions, View, type KeyboardEvent, type ViewProps } from 'react-native';

/** `KeyboardAvoidingView` only hears later events: a dialog that opens while the keyboard is up would lie behind it. */
export function KeyboardSpace({ style, ...rest }: ViewProps) {
  const { height } = useWindowDimensions();
  const [keyboardTop, setKeyboardTop] = useState(() => Keyboard.metrics()?.screenY);
  useEffect(() => {
    const follow = (top: number | undefined, event: KeyboardEvent) => {
      Keyboard.scheduleLayoutAnimation(event);
      setKeyboardTop(top);
    };
    const subscriptions = [
      Keyboard.addListener('keyboardWillShow', (event) => follow(event.endCoordinates.screenY, event)),
      Keyboard.addListener('keyboardWillHide', (event) => follow(undefined, event)),
      // For a dialog that opens while the keyboard moves: the metrics only change once it has arrived.
      Keyboard.addListener('keyboardDidShow', (event) => setKeyboardTop(event.endCoordinates.screenY)),
      Keyboard.addListener('keyboardDidHide', () => setKeyboardTop(undefined)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  // With "Prefer Cross-Fade Transitions" a keyboard that is gone reports its top as 0.
  const paddingBottom = keyboardTop ? Math.max(0, height - keyboardTop) : 0;
  return <View {...rest} style={[style, { paddingBottom }]} />;
}
