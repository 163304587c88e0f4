/*
 * Sends the user's call actions to the server and brings the invitation store in line with the
 * answers: placing, cancelling, rejecting and accepting. Each action goes through one wrapper that
 * reports a failure and throws it on, so callers still have to handle errors. The store changes
 * only after the server has agreed, and ids are read before the wait so that an invitation which
 * arrived meanwhile isn't touched. Signing out abandons a call that still waits for its answer.
 */
import { mapLocaleToRealtimeCallCaptionLanguage } from '@orlavo/shared-types/realtime-call';
import { getErrorStatus, isFinalRefusal } from '@/core/failure';
import { prepareVoiceRoomForRealtimeCall } from '@/features/microphone/public/users';
import { useLocaleStore } from '@/store/locale.store';
import { onSignOut } from '@/store/sign-out-steps';
import {
  logRealtimeCallAnalyticsEvent,
  reportRealtimeCallFailure,
} from '../reporting/realtime-call-analytics.service';
import {
  toRealtimeCallInvitationDebugError,
  logRealtimeCallInvitationDebug as trace,
} from '../reporting/realtime-call-invitation-debug';
import {
  abandonRealtimeCallInvitation,
  acceptRealtimeCallInvitation,
  cancelRealtimeCallInvitation,
  createRealtimeCallInvitation,
  rejectRealtimeCallInvitation,
} from '../server/realtime-call.service';
import { setRoomJoinPayload, useRealtimeCallInvitationStore } from './invitation.store';
import {
  applyOutgoingRealtimeCallInvitationResponse,
  awaitOutgoingInvitation,
  clearCurrentOutgoingRealtimeCallInvitation,
  dropIncomingInvitation,
  idsOf,
  syncRealtimeCallInvitationSnapshot,
} from './invitation-updates';
import { captureRealtimeCallInvitationOwnerFence } from './owner-fence';

const { getState } = useRealtimeCallInvitationStore;

const getCurrentCaptionLanguage = () =>
  mapLocaleToRealtimeCallCaptionLanguage(useLocaleStore.getState().locale);

/**
 * Both parts matter: another invitation may have taken the place of this one, or this one may have
 * been answered already.
 */
export const isStillRinging = (invitationId: string): boolean => {
  const incoming = getState().currentIncomingInvitation;
  return incoming?.invitationId === invitationId && incoming.status === 'pending';
};

/**
 * The step name builds both labels: 'cancel' gives the trace 'cancel-failed' and the event
 * 'rtc_invite_cancel_fail'.
 */
async function reporting<Answer>(step: string, params: Record<string, string>, work: () => Promise<Answer>) {
  try {
    return await work();
  } catch (error) {
    trace(`${step}-failed`, toRealtimeCallInvitationDebugError(error));
    reportRealtimeCallFailure(`rtc_invite_${step}_fail`, error, params);
    throw error;
  }
}

/** The answer was lost, but the master is being called. The call shows, so there is no failure to tell of. */
export class CallIsRinging extends Error {}

/**
 * Without a refusal the master may be called all the same, and what stands in the way of a call may be one of the
 * caller's own. So the server is asked: a call that rings must show, with its Cancel.
 */
export const placeCall = <Answer>(
  request: Promise<Answer>,
  isOwner: () => boolean,
  calleeUserId?: string,
): Promise<Answer> =>
  awaitOutgoingInvitation(request).catch(async (error) => {
    // A 409 doesn't count as a refusal here, because the conflict may be with a call that the
    // caller already has ringing.
    const isRefused = isFinalRefusal(error) && getErrorStatus(error) !== 409;
    if (isRefused || !isOwner()) throw error;
    // The sync also writes what it finds into the store, which is what makes the ringing call
    // show. If it fails, the first error is thrown.
    const current = await syncRealtimeCallInvitationSnapshot().catch(() => null);
    // Without a calleeUserId any outgoing call will do; with one, a call to someone else leaves
    // the error standing.
    const isOther = calleeUserId !== undefined && current?.invitation?.calleeUserId !== calleeUserId;
    if (current?.direction !== 'outgoing' || isOther) throw error;
    throw new CallIsRinging('The call rings', { cause: error });
  });

export async function startRealtimeCallInvitation(calleeUserId: string) {
  // Without an owner there is nobody to call for, and no request is sent.
  const fence = captureRealtimeCallInvitationOwnerFence();
  if (!fence) return null;
  trace('create-start', { calleeUserId });
  const discard = () => {
    trace('create-discarded-stale-owner');
    return null;
  };
  return reporting('create', { callee_user_id: calleeUserId }, async () => {
    await prepareVoiceRoomForRealtimeCall();
    // Checked before the request, so that no call is placed for an owner who has changed, and
    // again after it, so that a late answer doesn't enter the store of the next one.
    if (!fence.isCurrent()) return discard();
    const answer = await placeCall(
      createRealtimeCallInvitation({ calleeUserId, captionLanguage: getCurrentCaptionLanguage() }),
      fence.isCurrent,
      calleeUserId,
    );
    if (!fence.isCurrent()) return discard();
    applyOutgoingRealtimeCallInvitationResponse(answer);
    trace('create-success', idsOf(answer));
    void logRealtimeCallAnalyticsEvent('rtc_invite_create_ok', idsOf(answer));
    return answer;
  });
}

export async function cancelCurrentOutgoingRealtimeCallInvitation() {
  const id = getState().currentOutgoingInvitation?.invitationId;
  if (!id) return null;
  const answer = await reporting('cancel', { invitation_id: id }, () => cancelRealtimeCallInvitation(id));
  // Reached only when the server has cancelled; after a failure the call keeps showing and can be
  // cancelled again. The id keeps a newer outgoing call from being cleared.
  clearCurrentOutgoingRealtimeCallInvitation(id);
  void logRealtimeCallAnalyticsEvent('rtc_invite_cancel_ok', { invitation_id: id });
  return answer;
}

// Nobody is to answer a caller who has gone.
onSignOut(
  async ({ accessToken }) => {
    // Runs before the logout, while the access token is still at hand. An accepted call isn't
    // abandoned here.
    const call = getState().currentOutgoingInvitation;
    if (accessToken && call?.status === 'pending')
      await abandonRealtimeCallInvitation(call.invitationId, accessToken);
  },
  { beforeLogout: true },
);

export async function rejectCurrentIncomingRealtimeCallInvitation() {
  const id = getState().currentIncomingInvitation?.invitationId;
  if (!id) return null;
  const answer = await reporting('reject', { invitation_id: id }, () => rejectRealtimeCallInvitation(id));
  // Drops the invitation without adding it to the dismissed ids, unlike
  // clearCurrentIncomingRealtimeCallInvitation.
  dropIncomingInvitation(id);
  void logRealtimeCallAnalyticsEvent('rtc_invite_reject_ok', { invitation_id: id });
  return answer;
}

/** The microphone is secured and the live media are released by then. */
export async function acceptCurrentIncomingRealtimeCallInvitation() {
  const id = getState().currentIncomingInvitation?.invitationId;
  trace(id ? 'accept-start' : 'accept-skipped-no-incoming', { invitationId: id });
  if (!id) return null;
  const answer = await reporting('accept', { invitation_id: id }, () =>
    acceptRealtimeCallInvitation(id, { captionLanguage: getCurrentCaptionLanguage() }),
  );
  // The invitation may have been replaced or changed during the request. The answer is still
  // returned, but its payload isn't stored and the invitation now showing stays.
  if (!isStillRinging(id)) {
    trace('accept-discarded-replaced-invitation', idsOf(answer));
    return answer;
  }
  // Kept for the call room, which claims it through consumeRealtimeCallRoomJoinPayload.
  setRoomJoinPayload(answer);
  dropIncomingInvitation(id);
  trace('accept-success', idsOf(answer));
  void logRealtimeCallAnalyticsEvent('rtc_invite_accept_ok', idsOf(answer));
  return answer;
}
