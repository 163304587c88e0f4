/*
 * Decides from the auth store whether consent is given, and hands out the session on that
 * condition. The getter, the hook and the yes-or-no check rest on one rule, so they agree.
 */
import { CURRENT_TERMS_VERSION } from '@orlavo/shared-types/auth-constants';
import { useAuthStore } from '@/store/auth.store';

type AuthState = ReturnType<typeof useAuthStore.getState>;

// Accepting the current terms is also the consent to collect personal information.
export function hasAcceptedCurrentTermsForPersonalInformationCollection(
  state: Pick<AuthState, 'hasHydrated' | 'isAuthenticated' | 'authSession'>,
): boolean {
  // The version has to match exactly; an earlier one fails, and so does a missing session.
  return (
    state.hasHydrated &&
    state.isAuthenticated &&
    state.authSession?.user.termSignedVer === CURRENT_TERMS_VERSION
  );
}

const selectConsentedSession = (state: AuthState) =>
  hasAcceptedCurrentTermsForPersonalInformationCollection(state) ? state.authSession : null;

export const getConsentedPersonalInformationAuthSession = () =>
  selectConsentedSession(useAuthStore.getState());

/**
 * Follows later store changes, while the getter above reads once.
 */
export const useConsentedPersonalInformationAuthSession = () => useAuthStore(selectConsentedSession);

export const hasPersonalInformationCollectionConsent = (): boolean =>
  getConsentedPersonalInformationAuthSession() !== null;
