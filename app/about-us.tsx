export { AboutUsScreen as default } from '@/features/profile/about/AboutUsScreen';
