export { ZodiacSynastryRoute as default } from '@/features/astrology/routes/host-routes';
