export { TencentVoiceAudienceScreen as default } from '@/features/live-room/entry/TencentVoiceAudienceScreen';
