/*
 * Connects createReceipts to the receipt request, the app's session key, the clock and the message
 * center cache, and exports the functions it returns.
 */
import { systemClock } from '@/core/clock';
import { queryClient } from '@/core/query-client';
import { invalidateMessageCenter } from '@/services/message-center-query';
import { getCurrentAppSessionKey } from '@/store/auth.store';
import { createReceipts } from './create-receipts';
import { acknowledgeDirectMessageReceipt } from './direct-messaging.service';

export const {
  acknowledgeReceivedDirectMessages,
  retryPendingDirectMessageReceipts,
  clearDirectMessageReceipts,
} = createReceipts({
  // The operation id names the path, while the whole request still goes as the body.
  send: (request) => acknowledgeDirectMessageReceipt(request.attributes.sendOperationId, request),
  getSessionKey: getCurrentAppSessionKey,
  onAcknowledged: (appUserId) => void invalidateMessageCenter(queryClient, appUserId),
  clock: systemClock,
});
