export { ZodiacSolarReturnRoute as default } from '@/features/astrology/routes/chart-routes';
