export { ZodiacRoute as default } from '@/features/astrology/routes/host-routes';
