import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

export const isConnected = async () => Boolean((await getNetworkStateAsync()).isConnected);

/** Calls back each time the connection returns, until the given function runs. */
export function onConnected(listener: () => void): () => void {
  let wasConnected = true;
  const subscription = addNetworkStateListener(({ isConnected: now }) => {
    if (now && !wasConnected) listener();
    wasConnected = !!now;
  });
  return () => subscription.remove();
}
