export { TencentBusinessAnchorScreen as default } from '@/features/live-streaming/screens/TencentBusinessAnchorScreen';
