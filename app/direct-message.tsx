export { DirectConversationScreen as default } from '@/features/direct-messaging/conversation/DirectConversationScreen';
