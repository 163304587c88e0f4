export {
  blockMaster,
  reportMaster,
  resolveAccountBlockLimitMessage,
  unblockMaster,
} from '../services/master-safety.service';
