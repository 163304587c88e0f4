export { useMessageCenter } from '../hooks/use-message-center';
