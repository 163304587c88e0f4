export {
  buildArticleRows,
  formatArticleReadCount,
  getArticleCategoryLabel,
  getLocalizedArticleTitle,
} from '../list/article-labels';
export { HomeArticleCard } from '../list/HomeArticleCard';
export { ARTICLES_QUERY_KEY, useArticles } from '../list/use-articles';
