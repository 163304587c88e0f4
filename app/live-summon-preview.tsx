export { LiveSummonPreviewScreen as default } from '@/features/shell/routes/redirects';
