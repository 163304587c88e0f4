/*
 * Hands out the session only while the current terms are accepted, and null otherwise. The hook
 * and the one-time reads share one selector, so they can't disagree.
 */
import { type AuthState, hasAcceptedCurrentTerms, useAuthStore } from '@/store/auth.store';

// Accepting the current terms is also the consent to collect personal information.
export { hasAcceptedCurrentTerms as hasAcceptedCurrentTermsForPersonalInformationCollection };

const selectConsentedSession = (state: AuthState) =>
  hasAcceptedCurrentTerms(state) ? state.authSession : null;

export const getConsentedPersonalInformationAuthSession = () =>
  selectConsentedSession(useAuthStore.getState());

export const useConsentedPersonalInformationAuthSession = () => useAuthStore(selectConsentedSession);

/**
 * Accepted terms without a session give false.
 */
export const hasPersonalInformationCollectionConsent = (): boolean =>
  getConsentedPersonalInformationAuthSession() !== null;
