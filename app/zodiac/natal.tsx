export { ZodiacNatalRoute as default } from '@/features/astrology/screen/chart-routes';
