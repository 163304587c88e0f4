export { TencentBusinessAudienceScreen as default } from '@/features/live-streaming/entry/TencentBusinessAudienceScreen';
