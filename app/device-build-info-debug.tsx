export { DeviceBuildInfoDebugScreen as default } from '@/features/shell/routes/redirects';
