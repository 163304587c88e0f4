export { resolveVoiceRoomManagementErrorFeedback } from '../people/error-feedback';
export {
  getLiveRoomManagementBlacklist,
  listLiveRoomManagementRecords,
  setLiveRoomGlobalBlock,
} from '../server/management';
