export { useSkipOnboarding } from '../hooks/use-skip-onboarding';
export { skipOnboarding } from '../services/onboarding-state';
