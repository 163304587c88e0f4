export { HomeArticleSearchScreen as default } from '@/features/articles/search/HomeArticleSearchScreen';
