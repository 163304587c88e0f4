export { invalidateMessageCenter } from '../services/invalidate-message-center';
