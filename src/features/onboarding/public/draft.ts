export { useOnboardingDraftStore } from '../store/onboarding-draft.store';
