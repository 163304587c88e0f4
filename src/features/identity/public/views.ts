export { IdentityVerificationRequiredModal } from '../verification/IdentityVerificationRequiredModal';
