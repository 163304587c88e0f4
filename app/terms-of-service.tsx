export { TermsOfServiceScreen as default } from '@/features/auth/screens/TermsOfServiceScreen';
