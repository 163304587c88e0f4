export { ArticleWebViewScreen as default } from '@/features/articles/reading/ArticleWebViewScreen';
