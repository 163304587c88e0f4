export { UpdateDebugScreen as default } from '@/features/profile/debug/UpdateDebugScreen';
