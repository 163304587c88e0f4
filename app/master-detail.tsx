export { MasterDetailScreen as default } from '@/features/master-page/detail/MasterDetailScreen';
