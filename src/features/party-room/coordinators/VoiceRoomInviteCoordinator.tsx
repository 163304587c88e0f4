import { useGlobalSearchParams } from 'expo-router';
import { lazy, Suspense, useEffect, useState } from 'react';
import { keepLoading } from '@/core/keep-loading';
import { firstParam } from '@/core/route-params';
import {
  parseSeatIndex,
  publishVoiceRoomInviteIntent,
  subscribeVoiceRoomInviteIntent,
  type VoiceRoomInviteIntent,
} from '@/store/room-invite-intent';

const RoomInvitation = lazy(() =>
  keepLoading(() => import('../entry/invitations/RoomInvitation')).then((part) => ({
    default: part.RoomInvitation,
  })),
);

// The address of the first page keeps its invitation for as long as the app runs.
let addressRead = '';

/** Invitations to party rooms, from links that started the app or arrived since. */
export function VoiceRoomInviteCoordinator() {
  const params = useGlobalSearchParams();
  const roomId = firstParam(params.voiceRoomInviteRoomId)?.trim();
  const seat = firstParam(params.voiceRoomInviteSeatIndex);
  const [invite, setInvite] = useState<VoiceRoomInviteIntent | null>(null);

  useEffect(() => subscribeVoiceRoomInviteIntent(setInvite), []);
  useEffect(() => {
    const address = `${roomId}/${seat}`;
    if (!roomId || addressRead === address) return;
    addressRead = address;
    publishVoiceRoomInviteIntent({ roomId, seatIndex: parseSeatIndex(seat) });
  }, [roomId, seat]);

  return <Suspense>{invite && <RoomInvitation invite={invite} />}</Suspense>;
}
