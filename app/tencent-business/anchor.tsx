export { TencentBusinessAnchorScreen as default } from '@/features/live-streaming/entry/TencentBusinessAnchorScreen';
