export { ZodiacSolarArcRoute as default } from '@/features/astrology/routes/chart-routes';
