export { TencentVoiceAnchorScreen as default } from '@/features/live-streaming/entry/TencentVoiceAnchorScreen';
