import { subscribeNetworkState } from '../network-state';

export const hasRelay: boolean = true;

// Only a loss counts: a page that was loaded without a network has its server on the same machine.
let hasLostNetwork = false;
subscribeNetworkState(({ isConnected }) => {
  hasLostNetwork = !isConnected;
});

export const isOnline = (): boolean => !hasLostNetwork;
