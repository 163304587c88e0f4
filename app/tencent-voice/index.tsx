export { TencentVoiceListScreen as default } from '@/features/live-streaming/lists/TencentVoiceListScreen';
