export { TencentBusinessAudienceScreen as default } from '@/features/live-room/entry/TencentBusinessAudienceScreen';
