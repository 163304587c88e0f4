export { loadArticlesByIds } from '../data/articles.service';
