// The root layout loads this door on every first visit, so screens and panels aren't exported here.
export { AuthGate } from './components/AuthGate';
export { AuthSessionHealthCoordinator } from './components/AuthSessionHealthCoordinator';
export { ProfileRequirementGate } from './components/ProfileRequirementGate';
export { TermsAgreementGate } from './components/TermsAgreementGate';
export { leaveServer } from './services/leave-server';
export { retryPendingAuthLogout } from './services/pending-logout';
export {
  getConsentedPersonalInformationAuthSession,
  hasAcceptedCurrentTermsForPersonalInformationCollection,
  hasPersonalInformationCollectionConsent,
  useConsentedPersonalInformationAuthSession,
} from './services/personal-information-consent';
export { clearAuthenticatedAppState } from './services/sign-out';
