export { useMessageCenter } from '../use-message-center';
