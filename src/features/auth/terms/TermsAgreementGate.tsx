/*
 * Puts the decision about the terms in place of the app for as long as one is due. The decision's
 * code loads only then, with the plain background shown meanwhile.
 */
import { CURRENT_TERMS_VERSION } from '@orlavo/shared-types/auth-constants';
import { lazy, type ReactNode, Suspense } from 'react';
import { keepLoading } from '@/core/keep-loading';
import { useAuthStore } from '@/store/auth.store';
import { AppBackground } from '@/ui/look/AppBackground';

const TermsDecision = lazy(async () => ({
  default: (await keepLoading(() => import('./TermsDecision'))).TermsDecision,
}));

// Nobody uses the app without having accepted the current terms: until then they stand in its place.
export function TermsAgreementGate({ children }: { children: ReactNode }): ReactNode {
  // Due for a pending sign-in, or for a signed-in user whose accepted version differs from the
  // current one in either direction.
  const isPending = useAuthStore(
    ({ pendingAuth, isAuthenticated, authSession }) =>
      pendingAuth !== null ||
      (isAuthenticated && authSession !== null && authSession.user.termSignedVer !== CURRENT_TERMS_VERSION),
  );
  if (!isPending) return children;
  return (
    <Suspense fallback={<AppBackground variant="shining" />}>
      <TermsDecision />
    </Suspense>
  );
}
