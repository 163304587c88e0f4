export { MomentsScreen as default } from '@/features/moments/screen/MomentsScreen';
