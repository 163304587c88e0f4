export { PrivacyPolicyScreen as default } from '@/features/legal/PrivacyPolicyScreen';
