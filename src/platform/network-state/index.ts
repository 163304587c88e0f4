import { addNetworkStateListener, getNetworkStateAsync, useNetworkState } from 'expo-network';
import type { NetworkState } from './types';

export type { NetworkState } from './types';

export const getNetworkState = (): Promise<NetworkState> => getNetworkStateAsync();

export function subscribeNetworkState(listener: (state: NetworkState) => void): () => void {
  const subscription = addNetworkStateListener(listener);
  return () => subscription.remove();
}

// True only when the system says so. Whether the internet can be reached it judges by addresses that parts of the world
// block: there it would never be.
export function useIsOffline(): boolean {
  return useNetworkState().isConnected === false;
}
