import type { AppleIapRecheckResponse, PaymentPurchaseHistoryItem } from '@orlavo/shared-types/payment';
import { systemClock } from '@/core/time/clock';
import type { TextKey } from '@/i18n';

const POLL_INTERVAL_MS = 5000;
const MAX_POLLS = 12;

type ReloadHistory = () => Promise<readonly Pick<PaymentPurchaseHistoryItem, 'reconciliation'>[]>;

// Reloads the history for a minute at most, for as long as the server works on an order. Gives back its own end.
export function pollWhileProcessing(reload: ReloadHistory): () => void {
  const ending = new AbortController();
  async function poll() {
    for (let attempt = 0; attempt < MAX_POLLS; attempt += 1) {
      await systemClock.wait(POLL_INTERVAL_MS, ending.signal);
      const records = await reload().catch(() => null);
      if (records && !records.some(({ reconciliation }) => reconciliation?.status === 'processing')) return;
    }
  }
  // Only the ended wait rejects.
  poll().catch(() => {});
  return () => ending.abort();
}

interface Recheck {
  request(): Promise<AppleIapRecheckResponse>;
  refreshBalance(): Promise<unknown>;
  reload: ReloadHistory;
  isCurrent(): boolean;
}

const OUTCOME_TEXTS = {
  manual_review: 'payment.reconciliation.manualDescription',
  queued: 'payment.reconciliation.pendingDescription',
  processing: 'payment.reconciliation.pendingDescription',
  pending: 'payment.reconciliation.pendingDescription',
  closed: 'payment.reconciliation.completed',
  fulfilled: 'payment.reconciliation.completed',
} as const;

// Has the server look at an order again. Gives what to tell the user, or null if they are no longer there.
export async function recheckOrder(
  intentId: string,
  { request, refreshBalance, reload, isCurrent }: Recheck,
): Promise<TextKey<'home'> | null> {
  try {
    const answer = await request();
    if (!isCurrent()) return null;
    await refreshBalance().catch(() => {});
    if (!isCurrent()) return null;
    const records = await reload();
    if (!isCurrent()) return null;
    const listed = records.find(({ reconciliation }) => reconciliation?.intentId === intentId);
    return OUTCOME_TEXTS[(listed?.reconciliation ?? answer).status];
  } catch {
    return isCurrent() ? 'payment.reconciliation.failed' : null;
  }
}
