/*
 * Shows a pill for a room that is minimised and still open, and registers the party room as a user
 * of the microphone when the module loads. The pill's code is fetched the first time there is
 * something to show.
 */
import { usePathname } from 'expo-router';
import { lazy, Suspense, useState } from 'react';
import { keepLoading } from '@/core/keep-loading';
import { registerMicrophoneUser } from '@/features/microphone/public/users';
import { partyRoomUser } from '../leaving/give-way-to-call';
import { useVoiceRoomRuntimeStore, type VoiceRoomRuntimeState } from '../runtime/room-state';

registerMicrophoneUser('party', partyRoomUser);

const RoomPill = lazy(() =>
  keepLoading(() => import('../screen/RoomPill')).then((part) => ({ default: part.RoomPill })),
);

const selectMinimisedRoom = ({ activeEnvelope, presentation }: VoiceRoomRuntimeState) =>
  presentation === 'minimized' && activeEnvelope?.snapshot.room.status === 'open' ? activeEnvelope : null;

/** Stands for the room while the user is elsewhere in the app. */
export function VoiceRoomMiniWindow() {
  const minimised = useVoiceRoomRuntimeStore(selectMinimisedRoom);
  // It would cover what is being written.
  const envelope = usePathname() === '/direct-message' ? null : minimised;
  const [isWanted, setWanted] = useState(false);
  // Set during render, which React repeats at once; the check on `isWanted` keeps that from
  // looping. It never goes back to false, so the pill stays mounted and gets null when there is no
  // room to show.
  if (envelope && !isWanted) setWanted(true);
  return <Suspense>{isWanted && <RoomPill envelope={envelope} />}</Suspense>;
}
