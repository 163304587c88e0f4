export {
  clearPartyHistoryIds,
  getLiveRoomHistoryEntries,
  getPartyHistoryIds,
  type LiveRoomHistoryEntry,
  liveRoomHistoryId,
  recordLiveRoomHistory,
  recordPartyHistoryId,
  removePartyHistoryIds,
} from '../party-history';
