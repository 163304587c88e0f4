export { ZodiacSolarReturnRoute as default } from '@/features/astrology/screen/chart-routes';
