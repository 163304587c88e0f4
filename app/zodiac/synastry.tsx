export { ZodiacSynastryRoute as default } from '@/features/astrology/host/host-routes';
