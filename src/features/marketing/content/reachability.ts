import { onlineManager } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';
import { createListeners } from '@/core/listeners';

// Unreachable until the coordinator has heard from the system.
let isReachable = false;
let epoch = 0;
const listeners = createListeners();

export const isMarketingNetworkReachable = (): boolean => isReachable;

/** Grows with every change. Content is cached under it, so none outlasts a loss of the network. */
export const getMarketingNetworkEpoch = (): number => epoch;

export function setMarketingNetworkReachable(reachable: boolean): void {
  if (reachable === isReachable) return;
  isReachable = reachable;
  epoch += 1;
  listeners.tell();
}

export const subscribeMarketingNetwork = listeners.add;

const subscribeOnline = (listener: () => void) => onlineManager.subscribe(listener);

export function useMarketingOnline(): boolean {
  const isOnline = useSyncExternalStore(subscribeOnline, () => onlineManager.isOnline());
  return useSyncExternalStore(subscribeMarketingNetwork, isMarketingNetworkReachable) && isOnline;
}
