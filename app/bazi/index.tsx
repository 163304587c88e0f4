export { BaziRoute as default } from '@/features/astrology/host/host-routes';
