/*
 * Renders nothing; on iOS it has useStoreRecovery deliver Apple's purchases, with code that is
 * loaded only when a recovery runs.
 */
import { appInfo } from '@/platform/app-info';
import { useStoreRecovery } from './use-store-recovery';

const APPLE = {
  // Only Apple knows.
  hasOpenPurchases: () => appInfo.platform === 'ios',
  loadDelivery: async () => (await import('../store/apple-recovery')).deliverFromApple,
};

export function AppleIapRecoveryCoordinator(): null {
  useStoreRecovery(APPLE);
  return null;
}
