import type { PaymentHistoryReconciliation, PaymentPurchaseHistoryItem } from '@orlavo/shared-types/payment';
import { formatDate } from '@/core/time/format-date';

export type HistoryStatus =
  | 'completed'
  | 'pending_payment'
  | 'refunded'
  | 'revoked'
  | 'processing'
  | 'needs_review'
  | 'manual_review'
  | 'closed';

export interface PaymentHistoryItem {
  id: string;
  coins: number;
  status: HistoryStatus;
  reconciliation?: PaymentHistoryReconciliation;
  // An order that was never paid may have no time.
  timestamp: string | null;
  avatarUrl?: string | null;
}

function statusOf({ status, reconciliation }: PaymentPurchaseHistoryItem): HistoryStatus {
  if (!reconciliation) return status === 'granted' ? 'completed' : status;
  if (reconciliation.status === 'manual_review')
    return reconciliation.canRecheck ? 'needs_review' : 'manual_review';
  return reconciliation.status === 'closed' ? 'closed' : 'processing';
}

export const toPaymentHistoryItem = (
  record: PaymentPurchaseHistoryItem,
  avatarUrl?: string | null,
): PaymentHistoryItem => ({
  id: record.purchaseId,
  coins: record.coins,
  status: statusOf(record),
  reconciliation: record.reconciliation,
  timestamp: record.grantedAt ?? record.purchasedAt,
  avatarUrl,
});

// Changes whenever an order begins or ends being processed, and is empty while none is.
export const getProcessingKey = (items: readonly PaymentHistoryItem[]): string =>
  items
    .filter(({ status }) => status === 'processing')
    .map(({ id }) => id)
    .sort()
    .join(',');

// "05 Mar 2025, 09:07" in the device's time zone, whatever the language.
export const formatHistoryTimestamp = (timestamp: string): string =>
  formatDate(timestamp, 'en-GB', {
    day: '2-digit',
    month: 'short',
    year: 'numeric',
    hour: '2-digit',
    minute: '2-digit',
  }).replace('Sept', 'Sep');
