export { LegacyTencentRouteLayout as default } from '@/features/shell/routes/LegacyTencentRouteLayout';
