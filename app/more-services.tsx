export { MoreServicesScreen as default } from '@/features/home/more-services/MoreServicesScreen';
