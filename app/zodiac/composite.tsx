export { ZodiacCompositeRoute as default } from '@/features/astrology/host/host-routes';
