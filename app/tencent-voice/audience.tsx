export { TencentVoiceAudienceScreen as default } from '@/features/live-streaming/screens/TencentVoiceAudienceScreen';
