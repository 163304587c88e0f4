export { IdentityVerificationScreen as default } from '@/features/identity/verification/IdentityVerificationScreen';
