export { ApiBaseUrlDebugScreen as default } from '@/features/profile/debug/ApiBaseUrlDebugScreen';
