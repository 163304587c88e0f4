/*
 * Shows the surfaces that fit the user's current invitations and opens the room once one is
 * accepted. Both invitations come from the store. An effect hands the accepted one to the room
 * opener, and the incoming call's surface gets the same opener.
 */
import { usePathname } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { IncomingCall } from '../incoming/IncomingCall';
import { useRealtimeCallInvitationStore } from '../invitations/invitation.store';
import { createRoomOpener } from '../invitations/room-opener';
import { NewcomerCall } from '../outgoing/NewcomerCall';
import { OutgoingCall } from '../outgoing/OutgoingCall';
import { CALL_ROOM_PATH } from '../room/leave-room';
import { isNewcomerCall } from './follow-invitations';

const { getState } = useRealtimeCallInvitationStore;

/**
 * The opener is made once and would keep the first pathname, so it reads the current one through a
 * ref. It may open only while mounted, outside the room's path and with the store not in a room.
 */
function useRoomOpener() {
  const pathname = usePathname();
  // Null once the coordinator has gone.
  const place = useRef<string | null>(pathname);
  useEffect(() => {
    // On a change of path the cleanup's null is overwritten here at once; after unmounting it
    // stays.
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
  // If both are accepted, the outgoing one wins.
  const answered = [outgoing, incoming].find((call) => call?.status === 'accepted');
  const openAcceptedCallRoute = useRoomOpener();

  useEffect(() => {
    if (!answered?.sessionId) return;
    const { invitationId, sessionId, callerUserId, calleeUserId } = answered;
    const isCaller = callerUserId === userId;
    void openAcceptedCallRoute(
      {
        invitationId,
        sessionId,
        peerUserId: isCaller ? calleeUserId : callerUserId,
        routeSource: isCaller ? 'outgoing-accepted' : 'incoming-accept',
      },
      () => {
        // Compares by identity: an invitation replaced in the store no longer passes, even under
        // the same id, and the effect then runs anew for its successor.
        const { currentIncomingInvitation, currentOutgoingInvitation } = getState();
        return [currentIncomingInvitation, currentOutgoingInvitation].includes(answered);
      },
    );
  }, [answered, userId, openAcceptedCallRoute]);

  // The keys give each invitation a fresh component, so no state carries over from the call
  // before.
  return (
    <>
      {waiting && !isNewcomerCall(waiting) && (
        <OutgoingCall key={waiting.invitationId} calleeUserId={waiting.calleeUserId} />
      )}
      {isNewcomer && <NewcomerCall userId={userId} invitation={isNewcomerCall(outgoing) ? outgoing : null} />}
      {incoming?.status === 'pending' && (
        <IncomingCall key={incoming.invitationId} invitation={incoming} openRoom={openAcceptedCallRoute} />
      )}
    </>
  );
}
