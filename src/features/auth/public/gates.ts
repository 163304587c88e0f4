export { AuthGate } from '../components/AuthGate';
export { AuthSessionHealthCoordinator } from '../components/AuthSessionHealthCoordinator';
export { ProfileRequirementGate } from '../components/ProfileRequirementGate';
export { TermsAgreementGate } from '../components/TermsAgreementGate';
