export { TencentAnchorRedirect as default } from '@/features/shell/routes/redirects';
