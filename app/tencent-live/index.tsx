export { TencentLiveRedirect as default } from '@/features/shell/routes/redirects';
