export {
  areMessagePreviewMapsEqual,
  useMasterOrderChatPreviews,
} from '../ongoing/use-master-order-chat-previews';
