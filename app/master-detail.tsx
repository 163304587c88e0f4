export { MasterDetailScreen as default } from '@/features/master/detail/MasterDetailScreen';
