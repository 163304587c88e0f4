export { MessageCenterScreen as default } from '@/features/message-center/screen/MessageCenterScreen';
