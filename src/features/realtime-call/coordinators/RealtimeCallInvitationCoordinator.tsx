import { lazy, Suspense } from 'react';
import { firstPageFilled } from '@/core/first-page-in-view';
import { keepLoading } from '@/core/keep-loading';
import { useUserId } from '@/store/auth.store';

const InvitationWatch = lazy(() =>
  firstPageFilled.then(() => keepLoading(() => import('../signaling/InvitationWatch'))),
);

/** Lets calls ring, wait and open on whatever screen the user is. */
export function RealtimeCallInvitationCoordinator() {
  const userId = useUserId();
  return <Suspense>{userId ? <InvitationWatch key={userId} userId={userId} /> : null}</Suspense>;
}
