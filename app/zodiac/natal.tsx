export { ZodiacNatalRoute as default } from '@/features/astrology/routes/chart-routes';
