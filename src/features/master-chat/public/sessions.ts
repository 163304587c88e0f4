export { syncMasterChatConsultation } from '../session/master-chat.service';
