export type { DirectMessageReceiptOwner } from '../receipts/create-receipts';
export {
  acknowledgeReceivedDirectMessages,
  clearDirectMessageReceipts,
  retryPendingDirectMessageReceipts,
} from '../receipts/direct-message-receipts.service';
