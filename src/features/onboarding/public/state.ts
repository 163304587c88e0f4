export {
  ONBOARDING_STATE_QUERY_KEY,
  useOnboardingState,
  useOnboardingTerminalReadiness,
} from '../state/use-onboarding-state';
