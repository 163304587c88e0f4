export { BaziRoute as default } from '@/features/astrology/routes/host-routes';
