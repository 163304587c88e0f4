export { MasterChatInboxScreen as default } from '@/features/master-chat/inbox/MasterChatInboxScreen';
