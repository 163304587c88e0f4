export { HomeArticleCard } from '../attic/HomeArticleCard';
export {
  buildArticleRows,
  formatArticleReadCount,
  getArticleCategoryLabel,
  getLocalizedArticleTitle,
} from '../list/article-labels';
export { ARTICLES_QUERY_KEY, useArticles } from '../list/use-articles';
