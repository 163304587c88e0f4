export { TencentVoiceListScreen as default } from '@/features/live-room/entry/lists/TencentVoiceListScreen';
