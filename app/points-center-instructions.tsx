export { PointsCenterInstructionsScreen as default } from '@/features/points/rules/PointsCenterInstructionsScreen';
