export { AuthGate } from '../session/AuthGate';
export { AuthSessionHealthCoordinator } from '../session/AuthSessionHealthCoordinator';
export { ProfileRequirementGate } from '../session/ProfileRequirementGate';
export { TermsAgreementGate } from '../terms/TermsAgreementGate';
