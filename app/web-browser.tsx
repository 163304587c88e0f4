export { EmbeddedBrowserScreen as default } from '@/features/web-browser/EmbeddedBrowserScreen';
