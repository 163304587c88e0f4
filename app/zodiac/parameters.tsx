export { ZodiacParametersScreen as default } from '@/features/astrology/parameters/ZodiacParametersScreen';
