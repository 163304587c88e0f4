export {
  clearArticleHistoryIds,
  getArticleHistoryEntries,
  getArticleHistoryIds,
  recordArticleHistoryId,
  removeArticleHistoryIds,
} from '../history/article-history';
export {
  clearPartyHistoryIds,
  getPartyHistoryIds,
  type LiveRoomHistoryEntry,
  recordLiveRoomHistory,
  recordPartyHistoryId,
  removePartyHistoryIds,
} from '../history/party-history';
