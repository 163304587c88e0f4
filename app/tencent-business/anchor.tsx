export { TencentBusinessAnchorScreen as default } from '@/features/live-room/entry/TencentBusinessAnchorScreen';
