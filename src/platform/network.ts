import { getNetworkStateAsync } from 'expo-network';

export const isConnected = async () => Boolean((await getNetworkStateAsync()).isConnected);
