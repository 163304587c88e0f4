export { TencentBusinessLayout as default } from '@/features/live-room/entry/TencentBusinessLayout';
