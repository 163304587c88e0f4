export {
  getLiveRoomManagementBlacklist,
  listLiveRoomManagementRecords,
  setLiveRoomGlobalBlock,
} from '../services/management';
