export {
  isOnboardingAppEntryReady,
  isOnboardingTerminalState,
  ONBOARDING_STATE_QUERY_KEY,
  useOnboardingState,
  useOnboardingTerminalReadiness,
} from './hooks/use-onboarding-state';
export { useSkipOnboarding } from './hooks/use-skip-onboarding';
export { clearOnboardingRuntimeState, markOnboardingSkippedLocally } from './services/onboarding-runtime';
export { skipOnboarding } from './services/onboarding-state';
export { useOnboardingDraftStore } from './store/onboarding-draft.store';
