export {
  invalidateMessageCenter,
  MESSAGE_CENTER_QUERY_KEY,
  messageCenterQueryKey,
} from '../services/invalidate-message-center';
