export { markOnboardingSkippedLocally } from '../gate/onboarding-runtime';
