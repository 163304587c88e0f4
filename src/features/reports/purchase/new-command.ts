import type { ConfirmReportPurchaseRequest as Evidence } from '@orlavo/shared-types/report-purchase';
import { readReportIapTransactionId } from '@/features/billing/public/report-payments';
import type { StoreOrder } from '../store-orders/store-orders';
import type { PendingReportPurchaseCommand as Command } from './pending-command';

export const commandOf = (userId: string, request: Command['request'], createdAt: number): Command => ({
  userId,
  createdAt: new Date(createdAt).toISOString(),
  request,
  purchaseId: null,
  providerTransactionId: null,
  confirmation: null,
  nativeTransactionId: null,
  finishPending: false,
  nativeAttempted: false,
  isWritten: false,
});

export const commandAtStore = (userId: string, { request, purchaseId, openedAt }: StoreOrder): Command => ({
  ...commandOf(userId, request, openedAt),
  purchaseId,
  nativeAttempted: true,
});

/** What a command keeps of a payment at the store. */
export function evidenceFields(confirmation: Evidence, knownId: string | null = null) {
  const transactionId = readReportIapTransactionId(confirmation) ?? knownId;
  return { confirmation, providerTransactionId: transactionId, nativeTransactionId: transactionId };
}
