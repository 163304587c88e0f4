/*
 * Carries out the callee's three answers to a ringing invitation: accept, reject, or report and
 * block. Accepting goes through the microphone permission, the freeing of the voice room and the
 * server's answer before the call room opens, and checks after each wait that the same invitation
 * still rings. Failures are turned into notices here, and an invitation that the server no longer
 * holds open is cleared.
 */
import type { RealtimeCallInvitation } from '@orlavo/shared-types/realtime-call';
import { getErrorCode, getErrorStatus, isFinalRefusal } from '@/core/failure';
import { prepareVoiceRoomForRealtimeCallAccept } from '@/features/microphone/public/users';
import { reportAndBlockUser, resolveAccountBlockLimitMessage } from '@/features/safety/public/service';
import { appI18n } from '@/i18n';
import { captureAuthGeneration } from '@/services/auth';
import { showErrorToast } from '@/store/toast.store';
import { useRealtimeCallInvitationStore } from '../invitations/invitation.store';
import {
  acceptCurrentIncomingRealtimeCallInvitation,
  isStillRinging,
  rejectCurrentIncomingRealtimeCallInvitation,
} from '../invitations/invitation-actions';
import {
  clearCurrentIncomingRealtimeCallInvitation,
  dropIncomingInvitation,
} from '../invitations/invitation-updates';
import { LIVE_REFUSALS, type OpenAcceptedCallRoute, toAcceptErrorMessage } from '../invitations/room-opener';
import { ensureRealtimeCallMicrophonePermissionWithPrompt } from '../media/realtime-call-permission';
import { logRealtimeCallInvitationDebug } from '../reporting/realtime-call-invitation-debug';
import { getCurrentRealtimeCallInvitation } from '../server/realtime-call.service';
import { beingAnswered, showNotice } from '../signaling/follow-invitations';

/** The invitation is gone, or no longer open. */
export const shouldClearIncomingInvitationAfterAcceptError = (error: unknown): boolean =>
  [404, 409].includes(getErrorStatus(error) ?? 0) && !LIVE_REFUSALS.has(getErrorCode(error));

async function sendAnswer(invitationId: string): Promise<RealtimeCallInvitation | undefined> {
  // Marks the invitation for the signaling code while the request and the check after a failure
  // are under way; the finally block takes the mark away on each path.
  beingAnswered.add(invitationId);
  try {
    return (await acceptCurrentIncomingRealtimeCallInvitation())?.invitation;
  } catch (error) {
    // Only the reply may have been lost, with the caller in the room already.
    const current = isFinalRefusal(error) ? null : await getCurrentRealtimeCallInvitation().catch(() => null);
    // Only this very invitation in the accepted state proves that the answer got through.
    // Otherwise the first error goes on, also when the check itself failed.
    if (current?.invitation?.invitationId !== invitationId || current.invitation.status !== 'accepted')
      throw error;
    // The lost reply never reached the step that ends the ringing, and the room's condition below
    // needs the incoming invitation gone.
    dropIncomingInvitation(invitationId);
    return current.invitation;
  } finally {
    beingAnswered.delete(invitationId);
  }
}

export async function acceptIncomingInvitation(
  invitationId: string,
  openRoom: OpenAcceptedCallRoute,
): Promise<void> {
  // Taken before the first wait, so that a change of account during the permission prompt is
  // noticed later.
  const signIn = captureAuthGeneration();
  try {
    // Repeated after both waits below, since the caller may cancel while the prompt is open or the
    // voice room is being left.
    if (!isStillRinging(invitationId)) return;
    if (!(await ensureRealtimeCallMicrophonePermissionWithPrompt()))
      return logRealtimeCallInvitationDebug('accept-blocked-microphone-permission', { invitationId });
    if (!isStillRinging(invitationId)) return;
    await prepareVoiceRoomForRealtimeCallAccept();
    if (!isStillRinging(invitationId)) return;
    const accepted = await sendAnswer(invitationId);
    // Covers a skipped answer as well as an accepted invitation without a session: there is no
    // room to open.
    if (!accepted?.sessionId) return;
    await openRoom(
      {
        invitationId,
        sessionId: accepted.sessionId,
        peerUserId: accepted.callerUserId,
        routeSource: 'incoming-accept',
      },
      () => signIn.isCurrent() && !useRealtimeCallInvitationStore.getState().currentIncomingInvitation,
    );
  } catch (error) {
    // A failure that belongs to an earlier sign-in isn't shown to the present user.
    if (!signIn.isCurrent()) return;
    if (shouldClearIncomingInvitationAfterAcceptError(error))
      clearCurrentIncomingRealtimeCallInvitation(invitationId);
    showNotice(appI18n.t('realtimeCall:invitation.errors.acceptFailedTitle'), toAcceptErrorMessage(error));
  }
}

/**
 * An invitation that is already gone is cleared without a message. For other failures the toast
 * appears only while it still rings, as otherwise there is nothing left to reject.
 */
export async function rejectIncomingInvitation(invitationId: string): Promise<void> {
  try {
    if (isStillRinging(invitationId)) await rejectCurrentIncomingRealtimeCallInvitation();
  } catch (error) {
    if (shouldClearIncomingInvitationAfterAcceptError(error))
      clearCurrentIncomingRealtimeCallInvitation(invitationId);
    else if (isStillRinging(invitationId))
      showErrorToast(appI18n.t('realtimeCall:invitation.errors.rejectFailed'));
  }
}

export async function reportAndBlockCaller({
  invitationId,
  callerUserId,
}: RealtimeCallInvitation): Promise<void> {
  try {
    // Blocking comes first: if it fails, the invitation is left ringing and can still be answered.
    await reportAndBlockUser(callerUserId);
  } catch (error) {
    const limit = resolveAccountBlockLimitMessage(error, () => appI18n.t('party:detail.safety.blockLimit'));
    return showNotice(
      appI18n.t('realtimeCall:invitation.incoming.reportErrorTitle'),
      limit ?? appI18n.t('realtimeCall:invitation.incoming.reportError'),
    );
  }
  // Should the rejection fail, the invitation expires by itself.
  if (isStillRinging(invitationId)) rejectCurrentIncomingRealtimeCallInvitation().catch(() => {});
  // Clearing at once is fine although the rejection is still running, because that function reads
  // the invitation id before its first wait.
  clearCurrentIncomingRealtimeCallInvitation(invitationId);
  showNotice(
    appI18n.t('realtimeCall:invitation.incoming.reportSuccessTitle'),
    appI18n.t('realtimeCall:invitation.incoming.reportSuccess'),
  );
}
