export { IdentityDocumentForm } from '../verification/IdentityDocumentForm';
export { IdentityVerificationRequiredModal } from '../verification/IdentityVerificationRequiredModal';
