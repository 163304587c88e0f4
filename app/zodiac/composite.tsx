export { ZodiacCompositeRoute as default } from '@/features/astrology/routes/host-routes';
