export { ZodiacLunarReturnRoute as default } from '@/features/astrology/screen/chart-routes';
