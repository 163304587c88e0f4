import { getNetworkState, type NetworkState, subscribeNetworkState } from '@/platform/network-state';
import { setMarketingNetworkReachable } from '../content/reachability';

/** Gives back its own end. */
export function watchReachability(): () => void {
  let isFirstAnswerWanted = true;
  function report({ isConnected }: NetworkState) {
    isFirstAnswerWanted = false;
    setMarketingNetworkReachable(isConnected === true);
  }
  const unsubscribe = subscribeNetworkState(report);
  void getNetworkState()
    .catch(() => ({ isConnected: true }))
    .then((state) => isFirstAnswerWanted && report(state));
  return () => {
    unsubscribe();
    report({ isConnected: false });
  };
}
