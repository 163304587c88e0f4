export { LanguageScreen as default } from '@/features/profile/screens/LanguageScreen';
