export { useOnboardingDraftStore } from '../state/onboarding-draft.store';
