export {
  acknowledgeReceivedDirectMessages,
  clearDirectMessageReceipts,
  retryPendingDirectMessageReceipts,
} from '../services/direct-message-receipts.service';
