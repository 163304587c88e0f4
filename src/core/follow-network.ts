import { onlineManager } from '@tanstack/react-query';
import { getNetworkState, type NetworkState, subscribeNetworkState } from '@/platform/network-state';

/** Tells of the network as it is now and of each change, and gives back its own end. */
export function watchNetwork(tell: (state: NetworkState) => void): () => void {
  let hasHeard = false;
  const hear = (state: NetworkState) => {
    hasHeard = true;
    tell(state);
  };
  const stop = subscribeNetworkState(hear);
  void getNetworkState()
    .catch(() => ({ isConnected: true }))
    .then((state) => hasHeard || hear(state));
  return () => {
    hasHeard = true;
    stop();
  };
}

/** Tells the query library of the system's network, so that what failed without it is fetched again. */
export const followNetwork = () =>
  onlineManager.setEventListener((setOnline) => {
    let wasReachable: boolean | undefined;
    return watchNetwork(({ isConnected, isInternetReachable }) => {
      // In a tunnel, and behind the login page of a hotel, Android's network stays connected.
      if (wasReachable === false && isInternetReachable) setOnline(false);
      wasReachable = isInternetReachable;
      setOnline(isConnected !== false);
    });
  });

/** For what is no query: those ask again by themselves. Gives back its own end. */
export const whenNetworkIsBack = (act: () => void) =>
  onlineManager.subscribe((isOnline) => {
    if (isOnline) act();
  });
