export { ZodiacSolarArcRoute as default } from '@/features/astrology/screen/chart-routes';
