export { LuckyEggPreviewScreen as default } from '@/features/shell/routes/redirects';
