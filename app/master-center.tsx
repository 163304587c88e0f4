export { MasterCenterScreen as default } from '@/features/master/center/MasterCenterScreen';
