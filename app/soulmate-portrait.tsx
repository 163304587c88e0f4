export { SoulmatePortraitScreen as default } from '@/features/reports/screens/SoulmatePortraitScreen';
