import { queryClient } from '@/core/query-client';
import { systemClock } from '@/core/time/clock';
import { refreshBillingSnapshot } from '@/features/billing/public/snapshot';
import { appI18n } from '@/i18n';
import { captureAuthGeneration } from '@/services/auth';
import { showInfoToast } from '@/store/toast.store';
import { forgetPortrait } from '../soulmate/portrait/unseen-portraits';
import { queriesOutdatedBy } from './outdated-queries';
import { commandsInWriting } from './pending-command';
import { isBeingWritten, isUnknownPurchaseError, isWrittenOff } from './purchase-rules';
import { getReportPurchase } from './report-purchases.service';

const ASK_AGAIN_MS = 5000;

const followed = new Set<string>();

export const tellReportIsReady = () => showInfoToast(appI18n.t('reports:purchase.ready'));

/** Waits for a paid report that no screen waits for, and says when it is there, or that it failed. */
export async function announceReport(purchaseId: string): Promise<void> {
  if (followed.has(purchaseId)) return;
  followed.add(purchaseId);
  const { isCurrent } = captureAuthGeneration();
  while (isCurrent()) {
    const purchase = await getReportPurchase(purchaseId).catch((error) =>
      isUnknownPurchaseError(error) ? 'unknown' : null,
    );
    if (!isCurrent()) break;
    if (purchase === 'unknown') {
      commandsInWriting.remove(purchaseId);
      break;
    }
    if (purchase && (purchase.reportDocumentId || !isBeingWritten(purchase.status))) {
      for (const queryKey of queriesOutdatedBy(purchase)) void queryClient.invalidateQueries({ queryKey });
      commandsInWriting.remove(purchaseId);
      if (purchase.reportDocumentId) tellReportIsReady();
      else if (isWrittenOff(purchase.status)) {
        forgetPortrait(purchaseId);
        showInfoToast(appI18n.t('reports:purchase.status.generationFailed'));
        // The coins have come back.
        void refreshBillingSnapshot().catch(() => {});
      }
      break;
    }
    await systemClock.wait(ASK_AGAIN_MS);
  }
  followed.delete(purchaseId);
}
