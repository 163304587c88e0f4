import { usePathname } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { IncomingCall } from '../incoming/IncomingCall';
import { useRealtimeCallInvitationStore } from '../invitations/invitation.store';
import { CALL_ROOM_PATH, createRoomOpener } from '../invitations/room-opener';
import { NewcomerCall } from '../outgoing/NewcomerCall';
import { OutgoingCall } from '../outgoing/OutgoingCall';
import { isNewcomerCall } from './follow-invitations';

const { getState } = useRealtimeCallInvitationStore;

function useRoomOpener() {
  const pathname = usePathname();
  // Null once the coordinator has gone.
  const place = useRef<string | null>(pathname);
  useEffect(() => {
    place.current = pathname;
    return () => {
      place.current = null;
    };
  }, [pathname]);
  const [open] = useState(() =>
    createRoomOpener(
      () => place.current !== null && place.current !== CALL_ROOM_PATH && !getState().isInRealtimeCallRoom,
    ),
  );
  return open;
}

export default function InvitationSurfaces({ userId, isNewcomer }: { userId: string; isNewcomer: boolean }) {
  const incoming = useRealtimeCallInvitationStore((state) => state.currentIncomingInvitation);
  const outgoing = useRealtimeCallInvitationStore((state) => state.currentOutgoingInvitation);
  const waiting = outgoing?.status === 'pending' ? outgoing : null;
  const openAcceptedCallRoute = useRoomOpener();

  useEffect(() => {
    if (outgoing?.status !== 'accepted' || !outgoing.sessionId) return;
    const { invitationId, sessionId, calleeUserId } = outgoing;
    void openAcceptedCallRoute(
      { invitationId, sessionId, peerUserId: calleeUserId, routeSource: 'outgoing-accepted' },
      () => getState().currentOutgoingInvitation === outgoing,
    );
  }, [outgoing, openAcceptedCallRoute]);

  return (
    <>
      {waiting && !isNewcomerCall(waiting) && (
        <OutgoingCall key={waiting.invitationId} calleeUserId={waiting.calleeUserId} />
      )}
      {isNewcomer && <NewcomerCall userId={userId} invitation={isNewcomerCall(outgoing) ? outgoing : null} />}
      {incoming && (
        <IncomingCall key={incoming.invitationId} invitation={incoming} openRoom={openAcceptedCallRoute} />
      )}
    </>
  );
}
