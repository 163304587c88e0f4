import { useEffect, useRef } from 'react';
import { appInfo } from '@/platform/app-info';
import { captureAuthGeneration } from '@/services/auth';
import { useUserId } from '@/store/auth.store';
import { useBillingStore } from '@/store/billing.store';

/** Takes up Apple's unfinished purchases after each bootstrap: at sign-in, and on the return to the app. */
export function AppleIapRecoveryCoordinator(): null {
  const userId = useUserId();
  const isReady = useBillingStore((state) => state.bootstrapStatus === 'ready');
  const last = useRef<{ userId: string; at: number }>(null);

  useEffect(() => {
    if (appInfo.platform !== 'ios' || !userId || !isReady) return;
    const { isCurrent } = captureAuthGeneration();
    import('../store/apple-recovery')
      .then(({ recoverUnfinishedAppleIapPurchases, shouldAttemptAppleIapRecovery }) => {
        if (!shouldAttemptAppleIapRecovery(last.current?.userId === userId ? last.current.at : null)) return;
        last.current = { userId, at: Date.now() };
        return recoverUnfinishedAppleIapPurchases(isCurrent, userId);
      })
      // The store keeps what is unfinished for the next time.
      .catch(() => {});
  }, [userId, isReady]);

  return null;
}
