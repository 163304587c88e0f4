export { normalizeArticleLocale } from '../services/article-locale';
export {
  loadArticleDetail,
  loadArticles,
  loadArticlesByIds,
  searchArticles,
  trackArticleView,
} from '../services/articles.service';
