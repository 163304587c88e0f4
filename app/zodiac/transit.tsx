export { ZodiacTransitRoute as default } from '@/features/astrology/routes/chart-routes';
