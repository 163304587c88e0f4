import { useState } from 'react';
import { hasStoredAgreement, storeAgreement } from './social-login-agreement';

// The user's agreement to the terms, without which no way of signing in opens.
export function useSocialLoginAgreement() {
  const [isAccepted, setAccepted] = useState(hasStoredAgreement);
  const [isRequested, setRequested] = useState(!isAccepted);

  const set = (next: boolean) => {
    storeAgreement(next);
    setAccepted(next);
  };
  return {
    isAccepted,
    isRequested,
    toggle: () => set(!isAccepted),
    accept: () => {
      set(true);
      setRequested(false);
    },
    request: () => setRequested(true),
    withdrawRequest: () => setRequested(false),
  };
}
