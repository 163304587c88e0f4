export { TencentBusinessAudienceScreen as default } from '@/features/live-streaming/screens/TencentBusinessAudienceScreen';
