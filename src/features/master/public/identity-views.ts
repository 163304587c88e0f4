export { IdentityDocumentForm } from '../identity/IdentityDocumentForm';
export { IdentityVerificationRequiredModal } from '../identity/IdentityVerificationRequiredModal';
