export {
  ONBOARDING_STATE_QUERY_KEY,
  useOnboardingState,
  useOnboardingTerminalReadiness,
} from '../hooks/use-onboarding-state';
