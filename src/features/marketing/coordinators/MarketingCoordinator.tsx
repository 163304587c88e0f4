import { useEffect } from 'react';
import { watchReachability } from '../updates/watch-reachability';

export function MarketingCoordinator() {
  useEffect(watchReachability, []);
  return null;
}
