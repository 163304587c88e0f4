export { TencentVoiceAnchorScreen as default } from '@/features/live-streaming/screens/TencentVoiceAnchorScreen';
