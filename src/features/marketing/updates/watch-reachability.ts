/*
 * Passes the network's state on to the marketing code, counting anything but a plain true as
 * unreachable, and reports unreachable once stopped.
 */
import { watchNetwork } from '@/core/follow-network';
import { setMarketingNetworkReachable } from '../content/reachability';

/** Gives back its own end. */
export function watchReachability(): () => void {
  const stop = watchNetwork(({ isConnected }) => setMarketingNetworkReachable(isConnected === true));
  return () => {
    stop();
    setMarketingNetworkReachable(false);
  };
}
