/*
 * Follows the user's invitations for as long as it is mounted and loads the surfaces when they are
 * first needed. The store's current invitation drives the rest: whether to show anything, whether
 * to ask the server while it rings, and which incoming call the presented notifications should
 * match.
 */
import { lazy, Suspense, useEffect, useState } from 'react';
import { keepLoading } from '@/core/keep-loading';
import { systemClock } from '@/core/time/clock';
import {
  useNewcomerConsultation,
  useNewcomerConsultationAttempt,
} from '@/features/newcomer-consultation/public/benefit';
import { getUserId } from '@/store/auth.store';
import { hangUps } from '../hang-up/hang-ups';
import {
  resetRealtimeCallInvitationStore,
  useRealtimeCallInvitationStore,
} from '../invitations/invitation.store';
import { catchUpOnInvitations, followInvitations, isNewcomerCall } from './follow-invitations';

const ASK_WHILE_RINGING_MS = 15_000;

const InvitationSurfaces = lazy(() => keepLoading(() => import('./InvitationSurfaces')));

/**
 * Once true, stays true until unmounting. Setting state during the render makes React render again
 * at once, and the returned value is already true in this pass.
 */
function useHasBeenTrue(value: boolean) {
  const [hasBeen, setHasBeen] = useState(value);
  if (value && !hasBeen) setHasBeen(true);
  return value || hasBeen;
}

function useIsReplacementOffered(userId: string) {
  const status = useNewcomerConsultation(userId).data?.benefit.status;
  const hasBenefit = status === 'unused' || status === 'occupying';
  return (
    useNewcomerConsultationAttempt(hasBenefit ? userId : null).data?.attempt?.status ===
    'awaiting_replacement'
  );
}

/** Listens for invitations. What shows them is loaded with the first. */
export function InvitationWatch({ userId }: { userId: string }) {
  // An incoming invitation hides an outgoing one here.
  const shown = useRealtimeCallInvitationStore(
    (state) => state.currentIncomingInvitation ?? state.currentOutgoingInvitation,
  );
  const isOffered = useIsReplacementOffered(userId);
  // Stays true after the offer or the call has passed, so the newcomer's surface isn't unmounted
  // between one master and the next.
  const isNewcomer = useHasBeenTrue(isOffered || (isNewcomerCall(shown) && shown?.callerUserId === userId));
  const isNeeded = useHasBeenTrue(shown !== null || isNewcomer);
  const isRinging = shown?.status === 'pending';
  // Set only while somebody else's call rings; the user's own outgoing call gives null.
  const incomingId = isRinging && shown.callerUserId !== userId ? shown.invitationId : null;
  const hasRung = useHasBeenTrue(incomingId !== null);

  useEffect(() => {
    hangUps.askAgain();
    const stop = followInvitations(userId);
    return () => {
      stop();
      // After a sign-out the store is cleared once the call that still rings has been taken back.
      const nextUserId = getUserId();
      // Mounting again for the same user keeps the store as well.
      if (nextUserId && nextUserId !== userId) resetRealtimeCallInvitationStore();
    };
  }, [userId]);

  // A socket can be dead for a long while before it closes.
  useEffect(() => {
    // Returning the timer's end lets React stop the asking when the ringing ends.
    if (isRinging) return systemClock.every(ASK_WHILE_RINGING_MS, () => void catchUpOnInvitations());
  }, [isRinging]);

  // Waits for the first incoming ring before loading the push module. Afterwards it also runs with
  // null when the ringing ends, so that the notifications can follow.
  useEffect(() => {
    if (!hasRung) return;
    import('@/features/push/public/presented')
      .then((tray) => tray.reconcilePresentedVoiceConsultationNotifications(incomingId))
      .catch(() => {});
  }, [hasRung, incomingId]);

  return <Suspense>{isNeeded && <InvitationSurfaces userId={userId} isNewcomer={isNewcomer} />}</Suspense>;
}
