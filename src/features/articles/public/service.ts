export { loadArticlesByIds } from '../server/articles.service';
