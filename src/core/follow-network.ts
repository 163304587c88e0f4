import { onlineManager } from '@tanstack/react-query';
import { subscribeNetworkState } from '@/platform/network-state';

/** Tells the query library of the system's network, so that what failed without it is fetched again. */
export const followNetwork = () =>
  onlineManager.setEventListener((setOnline) =>
    subscribeNetworkState(({ isConnected }) => setOnline(isConnected !== false)),
  );
