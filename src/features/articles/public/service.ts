export { loadArticlesByIds } from '../services/articles.service';
