export { TencentBusinessLayout as default } from '@/features/live-streaming/screens/TencentBusinessLayout';
