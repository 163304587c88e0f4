export { TermsOfServiceScreen as default } from '@/features/legal/TermsOfServiceScreen';
