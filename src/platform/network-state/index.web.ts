import { useSyncExternalStore } from 'react';
import type { NetworkState } from './types';

export type { NetworkState } from './types';

// A browser knows whether it has a network, not where that leads.
const read = (): NetworkState => ({ isConnected: navigator.onLine });

export const getNetworkState = async (): Promise<NetworkState> => read();

export function subscribeNetworkState(listener: (state: NetworkState) => void): () => void {
  const tell = () => listener(read());
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}

export const useIsOffline = (): boolean =>
  useSyncExternalStore(subscribeNetworkState, () => !navigator.onLine);
