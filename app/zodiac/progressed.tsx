export { ZodiacProgressedRoute as default } from '@/features/astrology/screen/chart-routes';
