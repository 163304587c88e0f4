export { TencentBusinessLayout as default } from '@/features/live-streaming/entry/TencentBusinessLayout';
