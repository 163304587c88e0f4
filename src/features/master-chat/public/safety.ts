export {
  blockMaster,
  reportAiResponse,
  reportAndBlockUser,
  reportMaster,
  resolveAccountBlockLimitMessage,
  unblockMaster,
  unblockUser,
} from '../services/safety.service';
