export { ZodiacTransitRoute as default } from '@/features/astrology/screen/chart-routes';
