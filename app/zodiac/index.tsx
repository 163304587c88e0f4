export { ZodiacRoute as default } from '@/features/astrology/host/host-routes';
