export {
  blockMaster,
  reportAiResponse,
  reportAndBlockUser,
  reportMaster,
  resolveAccountBlockLimitMessage,
  unblockMaster,
  unblockUser,
} from '../safety.service';
