import { lazy, Suspense } from 'react';
import { firstPageFilled } from '@/core/first-page-in-view';
import { keepLoading } from '@/core/keep-loading';
import { useUserId } from '@/store/auth.store';

const RoomPasswordPrompt = lazy(() =>
  firstPageFilled.then(() => keepLoading(() => import('../entry/password/RoomPasswordPrompt'))),
);

/** Asks for a private room's password, on whatever screen the room is joined. */
export function VoiceRoomAccessCoordinator() {
  const userId = useUserId();
  return <Suspense>{userId ? <RoomPasswordPrompt key={userId} /> : null}</Suspense>;
}
