export { WechatLoginMvpDebugScreen as default } from '@/features/shell/routes/redirects';
