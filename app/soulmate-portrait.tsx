export { SoulmatePortraitScreen as default } from '@/features/reports/soulmate/SoulmatePortraitScreen';
