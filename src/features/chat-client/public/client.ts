export {
  connectPaidMasterChatSession,
  getPaidMasterChatClient,
  getTencentMasterChatClient,
  subscribeTencentCommunicationRecovery,
} from '../client/clients';
export { MASTER_CHAT_RUNTIME_REVOKED } from '../client/revoked';
export type { TencentMasterChatClientService } from '../client/TencentMasterChatClientService';
