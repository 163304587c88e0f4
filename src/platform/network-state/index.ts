import { addNetworkStateListener, getNetworkStateAsync, useNetworkState } from 'expo-network';
import type { NetworkState } from './types';

export type { NetworkState } from './types';

export const getNetworkState = (): Promise<NetworkState> => getNetworkStateAsync();

export function subscribeNetworkState(listener: (state: NetworkState) => void): () => void {
  const subscription = addNetworkStateListener(listener);
  return () => subscription.remove();
}

// True only when the system says so.
export function useIsOffline(): boolean {
  return useNetworkState().isConnected === false;
}
