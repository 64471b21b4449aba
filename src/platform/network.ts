import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

export const isConnected = async () => Boolean((await getNetworkStateAsync()).isConnected);

/** Calls back each time the connection returns. Returns an unsubscribe function. */
export function onConnected(listener: () => void): () => void {
  let wasConnected: boolean | undefined;
  // Android reports only changes: nothing tells a new listener that the device is offline already.
  isConnected().then(
    (now) => (wasConnected ??= now),
    () => {},
  );
  const subscription = addNetworkStateListener(({ isConnected: now }) => {
    if (now && wasConnected === false) listener();
    wasConnected = !!now;
  });
  return () => subscription.remove();
}
