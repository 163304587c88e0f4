export { MasterChatConsultScreen as default } from '@/features/master-chat/consult/MasterChatConsultScreen';
