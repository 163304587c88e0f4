/*
 * Posts the receipt for one send operation, checking the body before the call and the answer after
 * it.
 */
import {
  type AcknowledgeDirectMessageReceiptRequest,
  acknowledgeDirectMessageReceiptRequestSchema,
  acknowledgeDirectMessageReceiptResponseSchema,
} from '@orlavo/shared-types/direct-message';
import { apiPath, apiPost, buildApiUrl } from '@/services/api';

/**
 * A receipt that fails its schema rejects here, before any request is made.
 */
export async function acknowledgeDirectMessageReceipt(
  sendOperationId: string,
  receipt: AcknowledgeDirectMessageReceiptRequest,
) {
  const body = acknowledgeDirectMessageReceiptRequestSchema.parse(receipt);
  const path = apiPath`/direct-messages/send-operations/${sendOperationId}/received`;
  return acknowledgeDirectMessageReceiptResponseSchema.parse(await apiPost(buildApiUrl(path), body));
}
