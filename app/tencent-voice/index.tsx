export { TencentVoiceListScreen as default } from '@/features/live-streaming/screens/TencentVoiceListScreen';
