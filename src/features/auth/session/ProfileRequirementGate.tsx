/*
 * Tells a profile sync whom to follow, then compares the key it reports with the key for the
 * current user, language and terms state. The children show when the two match, or at once when
 * nobody is signed in.
 */
import { CURRENT_TERMS_VERSION } from '@orlavo/shared-types/auth-constants';
import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import { useAuthStore, useUserId } from '@/store/auth.store';
import { useLocaleStore } from '@/store/locale.store';
import { createProfileSync, profileSyncKey } from './profile-sync';

interface ProfileRequirementGateProps {
  // Stands in for the children until the first profiles are there.
  pending?: ReactNode;
  children: ReactNode;
}

// Holds its children back until a signed-in user's birth profiles are on the device, in the app's language.
export function ProfileRequirementGate({ pending, children }: ProfileRequirementGateProps): ReactNode {
  // The initialiser runs once per mount, so later renders keep the same sync and subscription.
  const [sync] = useState(() => createProfileSync(() => import('@/features/user-profile/public/store')));
  const syncedKey = useSyncExternalStore(sync.subscribe, sync.getSyncedKey);
  const isSignedIn = useAuthStore((state) => state.hasHydrated && state.isAuthenticated);
  const userId = useUserId();
  const hasAcceptedTerms = useAuthStore(
    (state) => state.authSession?.user.termSignedVer === CURRENT_TERMS_VERSION,
  );
  const locale = useLocaleStore((state) => state.locale);

  useEffect(() => {
    sync.follow(isSignedIn && userId ? { userId, locale, hasAcceptedTerms } : null);
  }, [sync, isSignedIn, userId, locale, hasAcceptedTerms]);

  if (!isSignedIn) return children;
  // The effect runs after the render, so a key that no longer fits is caught here first.
  const isReady =
    userId !== undefined &&
    hasAcceptedTerms &&
    syncedKey === profileSyncKey({ userId, locale, hasAcceptedTerms });
  if (isReady) return children;
  // No key yet shows pending; a key for other values shows nothing.
  return syncedKey === null ? pending : null;
}
