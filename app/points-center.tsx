export { PointsCenterScreen as default } from '@/features/points/screen/PointsCenterScreen';
