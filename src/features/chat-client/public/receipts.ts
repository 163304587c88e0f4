export type { DirectMessageReceiptOwner } from '../receipts/create-receipts';
export { acknowledgeReceivedDirectMessages } from '../receipts/direct-message-receipts.service';
