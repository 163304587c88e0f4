/*
 * Leads from an accepted invitation into the call room. The function that createRoomOpener returns
 * checks that the request still holds, merges requests for the same call into one opening, and
 * hands over to open, which steps back if another window has the call, prepares the voice room,
 * checks again and navigates. The running openings and the last opened session live in the
 * closure, so every opener has its own memory. A failure ends as an error message and a toast, not
 * as a rejected promise.
 */
import { router } from 'expo-router';
import { getErrorCode } from '@/core/failure';
import { isInCallInAnotherWindow } from '@/features/microphone/public/call-claim';
import { prepareVoiceRoomForRealtimeCallAccept } from '@/features/microphone/public/users';
import { appI18n } from '@/i18n';
import { captureAuthGeneration } from '@/services/auth';
import { showErrorToast } from '@/store/toast.store';
import {
  toRealtimeCallInvitationDebugError,
  logRealtimeCallInvitationDebug as trace,
} from '../reporting/realtime-call-invitation-debug';
import { CALL_ROOM_PATH } from '../room/leave-room';
import { setSignalingErrorMessage } from './invitation.store';
import { clearCurrentOutgoingRealtimeCallInvitation, dropIncomingInvitation } from './invitation-updates';

interface RouteTarget {
  invitationId: string;
  peerUserId: string;
  sessionId: string;
  routeSource: 'incoming-accept' | 'outgoing-accepted';
}

export type OpenAcceptedCallRoute = (target: RouteTarget, isTargetCurrent: () => boolean) => Promise<void>;

export const LIVE_REFUSALS = new Map<
  unknown,
  'closeLiveBeforeAccept' | 'leaveLiveBeforeAccept' | 'leaveLiveFailed'
>([
  ['MASTER_LIVE_HOST_BUSY', 'closeLiveBeforeAccept'],
  ['MASTER_LIVE_SPEAKER_BUSY', 'leaveLiveBeforeAccept'],
  ['MASTER_LIVE_PARTICIPATION_ACTIVE', 'leaveLiveFailed'],
]);

/**
 * For example, MASTER_LIVE_HOST_BUSY gives the text under closeLiveBeforeAccept. A code outside
 * the map, or none at all, gives acceptFailed.
 */
export const toAcceptErrorMessage = (error: unknown): string =>
  appI18n.t(`realtimeCall:invitation.errors.${LIVE_REFUSALS.get(getErrorCode(error)) ?? 'acceptFailed'}`);

/** Opens a session's room once, however many ask for it, as long as one of them still wants it. */
export function createRoomOpener(mayOpen: () => boolean): OpenAcceptedCallRoute {
  const openings = new Map<string, { promise: Promise<void>; validators: Set<() => boolean> }>();
  // Only the latest session is remembered: after A and then B, A could be opened again.
  let lastOpenedSessionId: string | null = null;

  async function open(target: RouteTarget, isWanted: () => boolean) {
    const { peerUserId, sessionId } = target;
    trace('accepted-call-route-start', target);
    try {
      // Whoever looks something up in a second window stays in the call. Once the first is closed, the server's next
      // word leads back.
      if (await isInCallInAnotherWindow(sessionId)) {
        // lastOpenedSessionId stays untouched on this way out, so a later request for the same
        // session can still open the room.
        dropIncomingInvitation(target.invitationId);
        clearCurrentOutgoingRealtimeCallInvitation(target.invitationId);
        return;
      }
      await prepareVoiceRoomForRealtimeCallAccept();
      // The two awaits take time, in which the user may have signed out or the call may have
      // ended, so the question is asked again just before navigating.
      if (!isWanted()) return trace('accepted-call-route-discarded', target);
      lastOpenedSessionId = sessionId;
      router.navigate({ pathname: CALL_ROOM_PATH, params: { action: 'invitation', peerUserId, sessionId } });
      trace('accepted-call-route-success', target);
    } catch (error) {
      trace('accepted-call-route-failed', { ...target, error: toRealtimeCallInvitationDebugError(error) });
      if (!isWanted()) return;
      setSignalingErrorMessage(toAcceptErrorMessage(error));
      showErrorToast(toAcceptErrorMessage(error));
    }
  }

  return async (target, isTargetCurrent) => {
    const signIn = captureAuthGeneration();
    const isPossible = () => signIn.isCurrent() && mayOpen() && target.sessionId !== lastOpenedSessionId;
    if (!signIn.ownerUserId || !isPossible() || !isTargetCurrent()) return;
    const key = JSON.stringify([signIn.ownerUserId, target.invitationId, target.sessionId]);
    const running = openings.get(key);
    // A later asker adds its check to the same set that the running opening reads, so it counts
    // although the work began without it.
    const validators = (running?.validators ?? new Set()).add(isTargetCurrent);
    if (running) return running.promise;
    // The finally callback runs in a later microtask at the earliest, so the entry is in the map
    // before it can be deleted.
    const promise = open(target, () => isPossible() && [...validators].some((holds) => holds())).finally(() =>
      openings.delete(key),
    );
    openings.set(key, { promise, validators });
    return promise;
  };
}
