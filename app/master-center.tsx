export { MasterCenterScreen as default } from '@/features/profile/master-center/MasterCenterScreen';
