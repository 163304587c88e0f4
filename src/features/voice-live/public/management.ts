export { resolveVoiceRoomManagementErrorFeedback } from '../management/error-feedback';
export {
  getLiveRoomManagementBlacklist,
  listLiveRoomManagementRecords,
  setLiveRoomGlobalBlock,
} from '../services/management';
