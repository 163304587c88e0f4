export {
  type ArticleHistoryEntry,
  clearArticleHistoryIds,
  getArticleHistoryEntries,
  recordArticleHistoryId,
  removeArticleHistoryIds,
} from '../article-history';
