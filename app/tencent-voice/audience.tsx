export { TencentVoiceAudienceScreen as default } from '@/features/live-streaming/entry/TencentVoiceAudienceScreen';
