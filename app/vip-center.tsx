export { VipCenterScreen as default } from '@/features/vip/VipCenterScreen';
