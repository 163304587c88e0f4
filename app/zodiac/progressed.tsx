export { ZodiacProgressedRoute as default } from '@/features/astrology/routes/chart-routes';
