export { MasterChatScreen as default } from '@/features/master-chat/room/MasterChatScreen';
