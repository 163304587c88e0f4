export { MessageCenterScreen as default } from '@/features/message-center/MessageCenterScreen';
