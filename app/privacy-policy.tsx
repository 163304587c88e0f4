export { PrivacyPolicyScreen as default } from '@/features/auth/screens/PrivacyPolicyScreen';
