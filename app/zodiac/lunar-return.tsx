export { ZodiacLunarReturnRoute as default } from '@/features/astrology/routes/chart-routes';
