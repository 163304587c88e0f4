/*
 * Keeps the invitation store in step with the server through two sources: events pushed over the
 * socket, and a snapshot asked for on each connection, on returning to the app and while a call
 * rings. Both compare the waiting outgoing call before and after an update to learn that it has
 * ended without an answer. Failures of either end up in the store as its connection state and
 * error message.
 */
import type {
  RealtimeCallInvitation,
  RealtimeCallInvitationSystemEvent,
} from '@orlavo/shared-types/realtime-call';
import { getCurrentAnalyticsRouteContext } from '@/core/analytics';
import { getErrorMessage } from '@/core/failure';
import { whileAppActive } from '@/core/foreground';
import { systemClock } from '@/core/time/clock';
import { trackNewcomerConsultation } from '@/features/newcomer-consultation/public/analytics';
import { appI18n } from '@/i18n';
import { showDialog } from '@/platform/dialogs';
import { subscribeNetworkState } from '@/platform/network-state';
import { getUserId } from '@/store/auth.store';
import {
  setActiveSignalingUserId,
  setSignalingConnectionState,
  setSignalingErrorMessage,
  setSignalingMode,
  useRealtimeCallInvitationStore,
} from '../invitations/invitation.store';
import {
  handleRealtimeCallInvitationSystemEvent,
  leaveCallToOtherWindow,
  stopRinging,
  syncRealtimeCallInvitationSnapshot,
} from '../invitations/invitation-updates';
import { CALL_ROOM_PATH, leaveRealtimeCallRoom } from '../room/leave-room';
import { RealtimeCallWebSocketSignalingService } from './RealtimeCallWebSocketSignalingService';

/** The other side waits half a minute for somebody whose app has begun anew. */
const CATCH_UP_AGAIN_MS = 3000;

const { getState } = useRealtimeCallInvitationStore;
const signaling = new RealtimeCallWebSocketSignalingService();

/** The invitations whose answer this window has sent, and for which it waits. */
export const beingAnswered = new Set<string>();

export const isNewcomerCall = (invitation: RealtimeCallInvitation | null) =>
  invitation?.consultationProgram === 'newcomer_benefit';

/**
 * The user's own call while it still rings; one that is accepted or gone gives null.
 */
function getWaiting() {
  const outgoing = getState().currentOutgoingInvitation;
  return outgoing?.status === 'pending' ? outgoing : null;
}

export const showNotice = (title: string, message?: string) =>
  showDialog({ title, message, buttons: [{ text: appI18n.t('realtimeCall:invitation.actions.ok') }] });

function tellOfNoAnswer(waiting: RealtimeCallInvitation) {
  // A newcomer is offered another master instead.
  if (!isNewcomerCall(waiting))
    showNotice(
      appI18n.t('realtimeCall:invitation.outgoing.endedTitle'),
      appI18n.t('realtimeCall:invitation.outgoing.endedBody'),
    );
}

export function takeSignalingEvent(event: RealtimeCallInvitationSystemEvent) {
  const { invitationId, calleeUserId, status } = event.invitation;
  // The user has answered as callee, here or in another window. The event stops here and doesn't
  // reach the general handler.
  if (status === 'accepted' && calleeUserId === getUserId()) {
    // The window that has answered goes into the room by itself.
    if (!beingAnswered.has(invitationId)) stopRinging(event.invitation);
    return;
  }
  // For the caller, a call that is left to another window changes nothing further in this one.
  if (status === 'accepted' && leaveCallToOtherWindow(event.invitation)) return;
  // Has to be read before the handler runs, since the handler may take the call out of the store.
  const waiting = getWaiting();
  handleRealtimeCallInvitationSystemEvent(event);
  // Goes on only if this event ended the waiting call. If 'a' was waiting and 'a' expires, the
  // store has no outgoing call left and the user is told; an event about 'b' stops here.
  if (waiting?.invitationId !== invitationId || getState().currentOutgoingInvitation) return;
  if (getCurrentAnalyticsRouteContext().routePath === CALL_ROOM_PATH) leaveRealtimeCallRoom();
  if (status === 'expired' && isNewcomerCall(waiting))
    trackNewcomerConsultation('attempt_timeout', { attemptId: waiting.benefitAttemptId });
  // A cancelled call ends without a notice.
  if (status !== 'cancelled') tellOfNoAnswer(waiting);
}

function noteFailure(error: unknown) {
  setSignalingConnectionState('error');
  setSignalingErrorMessage(
    getErrorMessage(error).trim() || appI18n.t('realtimeCall:invitation.errors.connectFailed'),
  );
}

/** Asks for what the socket may have missed. Gives back whether there was an answer. */
export async function catchUpOnInvitations(): Promise<boolean> {
  try {
    // Remembered before the snapshot replaces it: a call that was waiting and is then missing from
    // the store has ended unheard.
    const waiting = getWaiting();
    await syncRealtimeCallInvitationSnapshot(() => {
      if (waiting && !getState().currentOutgoingInvitation) tellOfNoAnswer(waiting);
    });
    return true;
  } catch (error) {
    // An answer that fails after the following has ended must not turn the store's state into an
    // error. The result is false in either case.
    if (getState().signalingMode === 'active') noteFailure(error);
    return false;
  }
}

/** Keeps the store in step with the server. Gives back its own end. */
export function followInvitations(userId: string): () => void {
  setSignalingMode('active');
  let isConnected = false;
  let stopWaiting = () => {};
  // Each finished attempt replaces the timer of the one before. A failure is tried again after 3
  // seconds, but only while the socket is connected, because the next connection catches up
  // anyway.
  async function catchUp() {
    const isAnswered = await catchUpOnInvitations();
    stopWaiting();
    if (!isAnswered && isConnected)
      stopWaiting = systemClock.at(systemClock.now() + CATCH_UP_AGAIN_MS, () => void catchUp());
  }

  // May be called repeatedly: the service keeps a live socket of the same user and opens a new one
  // otherwise.
  const connect = () =>
    signaling
      .connect(
        {
          // Every connection, reopenings included, asks for a snapshot, since events sent while
          // the socket was closed don't come again.
          onConnectionStateChange(state) {
            setSignalingConnectionState(state);
            isConnected = state === 'connected';
            if (!isConnected) return;
            setSignalingErrorMessage(null);
            setActiveSignalingUserId(userId);
            void catchUp();
          },
          onError: noteFailure,
          onEvent: takeSignalingEvent,
        },
        { expectedUserId: userId },
      )
      .catch(noteFailure);
  void connect();

  // Without a network there is nothing to try, and a socket from before the loss can't be trusted.
  const stopFollowingNetwork = subscribeNetworkState(
    ({ isConnected }) => void (isConnected === false ? signaling.disconnect() : connect()),
  );

  // Still false if the callback runs during registration, so the start doesn't ask twice:
  // connecting asks already. Later activations find it true.
  let hasBeenAway = false;
  const stopWatching = whileAppActive(() => {
    if (hasBeenAway) void catchUp();
    return () => {};
  });
  hasBeenAway = true;

  // The listeners go first, so that neither the network nor the app's return can connect or ask
  // again during the rest.
  return () => {
    stopWatching();
    stopFollowingNetwork();
    setSignalingMode('disconnected');
    // Reports 'disconnected' before it returns, which sets `isConnected` to false. A catch-up
    // still under way therefore sets no new timer after the last one is cancelled below.
    void signaling.disconnect();
    stopWaiting();
    setActiveSignalingUserId(null);
  };
}
