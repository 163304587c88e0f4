export { useMasterOrderChatPreviews } from '../ongoing/use-master-order-chat-previews';
