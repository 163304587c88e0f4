export { LanguageScreen as default } from '@/features/profile/settings/LanguageScreen';
