export { IdentityVerificationScreen as default } from '@/features/master/identity/IdentityVerificationScreen';
