import { lazy, Suspense } from 'react';
import { firstPageFilled } from '@/core/first-page-in-view';
import { keepLoading } from '@/core/keep-loading';
import { useUserId } from '@/store/auth.store';

const SeatInvitation = lazy(() =>
  firstPageFilled.then(() => keepLoading(() => import('../invitations/SeatInvitation'))),
);

/** Invitations by which a host asks somebody from the audience to a seat. */
export function VoiceRoomManagementInviteCoordinator() {
  const userId = useUserId();
  return <Suspense>{userId ? <SeatInvitation key={userId} /> : null}</Suspense>;
}
