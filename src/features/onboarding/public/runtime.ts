export { clearOnboardingRuntimeState, markOnboardingSkippedLocally } from '../services/onboarding-runtime';
