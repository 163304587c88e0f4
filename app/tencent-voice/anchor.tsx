export { TencentVoiceAnchorScreen as default } from '@/features/live-room/entry/TencentVoiceAnchorScreen';
