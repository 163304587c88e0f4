/*
 * Mounts marketing for the current sign-in and wipes what an earlier one left in the caches.
 * Signing out and a direct change of session both lead to the same wipe, while the owner as key
 * gives each sign-in a newly mounted coordinator.
 */
import { Suspense, useEffect } from 'react';
import { queryClient } from '@/core/query-client';
import { onceTokenSettled } from '@/services/auth';
import { getUserId, useAuthStore, useUserId } from '@/store/auth.store';
import { onSignOut } from '@/store/sign-out-steps';
import { clearMarketingContent } from '../content/clear-content';
import { resetMarketingInboxClicks } from '../content/clicked-items';
import { marketingKeys } from '../content/marketing-keys';
import { currentMarketingOwner, useMarketingOwner } from '../content/owner';
import { watchReachability } from '../updates/watch-reachability';
import { AuthenticatedMarketingCoordinator } from './AuthenticatedMarketingCoordinator';

function startAfresh(userId: string | undefined) {
  resetMarketingInboxClicks();
  if (!userId) return;
  clearMarketingContent(queryClient, userId);
  // Preferences lie outside contentRoot, so they go only with this wider key.
  queryClient.removeQueries({ queryKey: marketingKeys.user(userId) });
}

// Registered as the module loads, so it doesn't depend on a mounted component.
onSignOut(({ userId }) => startAfresh(userId));

// One session may replace another without a sign-out between them.
function watchSignIns() {
  let owner = currentMarketingOwner();
  return useAuthStore.subscribe(() => {
    // The store reports each change, including those that leave the owner as it was.
    if (owner === currentMarketingOwner()) return;
    owner = currentMarketingOwner();
    startAfresh(getUserId());
  });
}

/**
 * Made once out here, as a new component type on each render would remount everything below it.
 */
const Marketing = onceTokenSettled(AuthenticatedMarketingCoordinator);

export function MarketingCoordinator() {
  const isSignedIn = useUserId() !== undefined;
  const owner = useMarketingOwner();
  useEffect(watchReachability, []);
  useEffect(watchSignIns, []);
  return <Suspense>{isSignedIn && <Marketing key={owner} />}</Suspense>;
}
