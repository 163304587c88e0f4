export { useSkipOnboarding } from '../hooks/use-skip-onboarding';
