export { markOnboardingSkippedLocally } from '../services/onboarding-runtime';
