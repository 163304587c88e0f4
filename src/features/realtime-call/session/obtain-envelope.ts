/*
 * Gets a call's session envelope from the server along one of three paths. A create route opens a
 * new session, an invitation route prefers a join payload already at hand and otherwise goes by
 * the accepted invitation, and any other route joins the session by its id while looking up the
 * invitation. Failed requests aren't caught here and reach the caller as rejections, so null only
 * means that there is nothing to enter or that the restore was cancelled.
 */
import type { RealtimeCallInvitation, RealtimeCallSessionEnvelope } from '@orlavo/shared-types/realtime-call';
import type { CallDependencies, CallRoute } from './dependencies';

export type CallEnvelope = RealtimeCallSessionEnvelope & { invitation?: RealtimeCallInvitation };

async function findAcceptedInvitation(sessionId: string, { service }: CallDependencies) {
  const { invitation } = await service.getCurrentRealtimeCallInvitation();
  // The current invitation may still be pending or belong to another call, so it counts only when
  // accepted for this very session.
  return invitation?.status === 'accepted' && invitation.sessionId === sessionId ? invitation : undefined;
}

const join = (sessionId: string, { service, getCaptionLanguage }: CallDependencies) =>
  service.joinRealtimeCallSession(sessionId, { captionLanguage: getCaptionLanguage() });

async function restoreInvitationRoomJoinPayload(
  sessionId: string,
  dependencies: CallDependencies,
  isCancelled: () => boolean,
): Promise<CallEnvelope | null> {
  const { service, userId, consumeJoinPayload } = dependencies;
  const log = (event: string, params?: object) =>
    void dependencies.telemetry.logRealtimeCallAnalyticsEvent(event, {
      requested_session_id: sessionId,
      ...params,
    });
  function restored(source: string, envelope: CallEnvelope) {
    log('rtc_room_restore_ok', { restore_source: source, session_id: envelope.session.sessionId });
    return envelope;
  }

  log('rtc_room_restore_try');
  const payload = consumeJoinPayload(sessionId);
  if (payload) return restored('payload', payload);

  const invitation = await findAcceptedInvitation(sessionId, dependencies);
  // Comes after the wait and before claiming or joining, so a restore cancelled meanwhile makes no
  // further request.
  if (isCancelled() || !invitation) return null;
  if (invitation.callerUserId === userId)
    return restored('claim_caller_join', await service.claimRealtimeCallCallerJoin(invitation.invitationId));
  // The callee joins like anybody else, and the invitation found above is added to the envelope.
  if (invitation.calleeUserId === userId)
    return restored('join_session', { ...(await join(sessionId, dependencies)), invitation });
  return null;
}

/** Null where there is no such call. */
export async function obtainEnvelope(
  { action, sessionId }: CallRoute,
  dependencies: CallDependencies,
  isCancelled: () => boolean,
): Promise<CallEnvelope | null> {
  const { service, getCaptionLanguage } = dependencies;
  if (action === 'create')
    return service.createRealtimeCallSession({ captionLanguage: getCaptionLanguage() });
  if (!sessionId) return null;
  if (action === 'invitation') return restoreInvitationRoomJoinPayload(sessionId, dependencies, isCancelled);

  // Only the invitation tells somebody who rejoins whether they are the customer.
  const [envelope, invitation] = await Promise.all([
    join(sessionId, dependencies),
    findAcceptedInvitation(sessionId, dependencies),
  ]);
  // Without a matching invitation the envelope still goes out, with `invitation` undefined.
  return { ...envelope, invitation };
}
