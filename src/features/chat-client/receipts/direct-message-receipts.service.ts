/*
 * Binds the receipt queue to the API, the auth store and the system clock, and exports its
 * functions as one queue shared by the whole app.
 */
import {
  type AcknowledgeDirectMessageReceiptRequest,
  acknowledgeDirectMessageReceiptRequestSchema,
  acknowledgeDirectMessageReceiptResponseSchema,
} from '@orlavo/shared-types/direct-message';
import { queryClient } from '@/core/query-client';
import { systemClock } from '@/core/time/clock';
import { apiPath, apiPost, buildApiUrl } from '@/services/api';
import { invalidateMessageCenter } from '@/services/message-center-query';
import { getCurrentAppSessionKey } from '@/store/auth.store';
import { createReceipts } from './create-receipts';

/**
 * Both directions are checked against their schemas. An answer that does not fit throws, and the
 * queue then treats it as a failed attempt.
 */
async function acknowledgeDirectMessageReceipt(
  sendOperationId: string,
  receipt: AcknowledgeDirectMessageReceiptRequest,
) {
  const body = acknowledgeDirectMessageReceiptRequestSchema.parse(receipt);
  const path = apiPath`/direct-messages/send-operations/${sendOperationId}/received`;
  return acknowledgeDirectMessageReceiptResponseSchema.parse(await apiPost(buildApiUrl(path), body));
}

export const {
  acknowledgeReceivedDirectMessages,
  retryPendingDirectMessageReceipts,
  clearDirectMessageReceipts,
} = createReceipts({
  send: (request) => acknowledgeDirectMessageReceipt(request.attributes.sendOperationId, request),
  getSessionKey: getCurrentAppSessionKey,
  // The refresh is not awaited, so a receipt counts as taken without waiting for the message
  // center.
  onAcknowledged: (appUserId) => void invalidateMessageCenter(queryClient, appUserId),
  clock: systemClock,
});
