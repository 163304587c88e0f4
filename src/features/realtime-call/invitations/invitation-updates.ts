/*
 * Keeps the invitation store true to three sources that can arrive in any order: answers to the
 * user's own requests, system events and snapshots fetched from the server. Module-level sets
 * remember which invitations were dismissed and which rooms were left, so that late news doesn't
 * bring them back. Counters track mounted rooms, requests still under way and the order of
 * snapshots. A mounted call room holds its place through holdRealtimeCallRoom and cleans up the
 * accepted invitations when it goes.
 */
import type {
  GetCurrentRealtimeCallInvitationResponse,
  RealtimeCallInvitation,
  RealtimeCallInvitationSystemEvent,
  RealtimeCallInvitationWithSession,
} from '@orlavo/shared-types/realtime-call';
import { markCallRoom } from '@/features/microphone/public/call-claim';
import { captureAuthGeneration } from '@/services/auth';
import { hangUps } from '../hang-up/hang-ups';
import { logRealtimeCallAnalyticsEvent } from '../reporting/realtime-call-analytics.service';
import { logRealtimeCallInvitationDebug } from '../reporting/realtime-call-invitation-debug';
import { getCurrentRealtimeCallInvitation } from '../server/realtime-call.service';
import {
  getInvitationEpoch,
  resetOutgoingWaitingPresentation,
  setIncomingInvitation,
  setLastCallee,
  setOutgoingInvitation,
  setRoomJoinPayload,
  setSignalingErrorMessage,
  useRealtimeCallInvitationStore,
} from './invitation.store';

type Snapshot = GetCurrentRealtimeCallInvitationResponse;

const { getState, setState } = useRealtimeCallInvitationStore;
const NO_INVITATION: Snapshot = { invitation: null, direction: null };

/**
 * Ids are only ever added here, and they last as long as the module stays loaded.
 */
const dismissedIncomingIds = new Set<string>();
/** Rooms that this window doesn't open by itself: it has left them, or the call is another window's. */
const closedRoomSessionIds = new Set<string | null>();
/**
 * A count and not a flag, because a new room may mount before the old one goes: 1, 2, then 1 again
 * still means that a room is open.
 */
let openRooms = 0;
let awaitedAnswers = 0;
let snapshotCount = 0;
/**
 * Number of the newest snapshot that reached the store; a lower number that arrives later is
 * dropped.
 */
let lastAppliedSnapshot = 0;

export const idsOf = ({ invitation, session }: RealtimeCallInvitationWithSession) => ({
  invitation_id: invitation.invitationId,
  session_id: session.sessionId,
});

/** For a request whose answer may be an outgoing invitation: the master's acceptance can overtake it. */
export async function awaitOutgoingInvitation<Answer>(request: Promise<Answer>): Promise<Answer> {
  // Requests can overlap, for instance a new call and a snapshot, so one that finishes mustn't end
  // the waiting of the other.
  awaitedAnswers += 1;
  try {
    return await request;
  } finally {
    awaitedAnswers -= 1;
  }
}

/** Every window of the caller hears of an acceptance. One that wasn't waiting keeps its microphone closed. */
export function leaveCallToOtherWindow({ invitationId, sessionId }: RealtimeCallInvitation): boolean {
  // While a request is under way the acceptance may belong to its answer, which isn't in the store
  // yet, so this window doesn't give the call away.
  if (awaitedAnswers > 0 || getState().currentOutgoingInvitation?.invitationId === invitationId) return false;
  closedRoomSessionIds.add(sessionId);
  return true;
}

/** Another window of the callee has answered. */
export function stopRinging({ invitationId, sessionId }: RealtimeCallInvitation) {
  // Without this mark a later snapshot with the accepted invitation would count as still wanted
  // and lead this window into the call.
  closedRoomSessionIds.add(sessionId);
  dropIncomingInvitation(invitationId);
}

export function dropIncomingInvitation(invitationId: string) {
  // The id is compared so that late news of an old invitation doesn't silence a newer one.
  if (getState().currentIncomingInvitation?.invitationId === invitationId) setIncomingInvitation(null);
}

/** For good: neither an event nor a snapshot brings it back. */
export function clearCurrentIncomingRealtimeCallInvitation(invitationId: string) {
  dismissedIncomingIds.add(invitationId);
  dropIncomingInvitation(invitationId);
}

export function clearCurrentOutgoingRealtimeCallInvitation(invitationId?: string) {
  // Called without an id, it clears whatever outgoing call there is.
  if (invitationId !== undefined && getState().currentOutgoingInvitation?.invitationId !== invitationId)
    return;
  resetOutgoingWaitingPresentation();
  setOutgoingInvitation(null);
  setRoomJoinPayload(null);
}

export function applyOutgoingRealtimeCallInvitationResponse(answer: RealtimeCallInvitationWithSession) {
  const { invitation } = answer;
  const held = getState().currentOutgoingInvitation;
  // The acceptance can arrive by event before the answer to the create request. That answer still
  // says pending, and applying it would set the call back to waiting.
  const isOvertaken = held?.invitationId === invitation.invitationId && held.status === 'accepted';
  if (isOvertaken && invitation.status === 'pending') return;
  resetOutgoingWaitingPresentation();
  // From here on the user is the caller, so an incoming invitation gives way.
  setIncomingInvitation(null);
  setOutgoingInvitation(invitation);
  setLastCallee(answer.counterpart);
  setRoomJoinPayload(answer);
  setSignalingErrorMessage(null);
}

export function consumeRealtimeCallRoomJoinPayload(
  sessionId?: string,
): RealtimeCallInvitationWithSession | null {
  const payload = getState().roomJoinPayload;
  // Another session's payload stays in place for its own room. A matching one is handed out once:
  // a second call gets null.
  if (!payload || (sessionId && payload.session.sessionId !== sessionId)) return null;
  setRoomJoinPayload(null);
  return payload;
}

/** The call room says that it is mounted, and calls the result when it goes. */
export function holdRealtimeCallRoom(sessionId?: string | null): () => void {
  openRooms += 1;
  setState({ isInRealtimeCallRoom: true });
  const unmark = markCallRoom(sessionId);
  return () => {
    unmark();
    openRooms -= 1;
    // Marked before the invitations are cleared, so that a snapshot which still calls the session
    // accepted doesn't open the room again.
    if (sessionId) closedRoomSessionIds.add(sessionId);
    const { currentIncomingInvitation: incoming, currentOutgoingInvitation: outgoing } = getState();
    // Only accepted invitations belong to the room that closes; one that is still ringing stays.
    if (incoming?.status === 'accepted') setIncomingInvitation(null);
    if (outgoing?.status === 'accepted') setOutgoingInvitation(null);
    if (sessionId) consumeRealtimeCallRoomJoinPayload(sessionId);
    setState({ isInRealtimeCallRoom: openRooms > 0 });
  };
}

const isLeftForGood = ({ sessionId }: RealtimeCallInvitation) =>
  closedRoomSessionIds.has(sessionId) || hangUps.isHungUp(sessionId);

/** The payload from before the answer is of no use: the room claims a new one. */
function takeAnsweredOutgoing(invitation: RealtimeCallInvitation) {
  const offered = getState().roomJoinPayload?.invitation;
  resetOutgoingWaitingPresentation();
  if (offered?.invitationId === invitation.invitationId && offered.status !== 'accepted')
    setRoomJoinPayload(null);
  // An acceptance for a room that was already left, or a call already hung up, empties the
  // outgoing place and doesn't lead back in.
  setOutgoingInvitation(isLeftForGood(invitation) ? null : invitation);
}

export function handleRealtimeCallInvitationSystemEvent({
  type,
  invitation,
}: RealtimeCallInvitationSystemEvent) {
  const { invitationId } = invitation;
  logRealtimeCallInvitationDebug('system-event-received', { type, invitationId });
  if (type === 'realtime_call.invitation.created') {
    if (!dismissedIncomingIds.has(invitationId)) setIncomingInvitation(invitation);
  } else if (type === 'realtime_call.invitation.accepted') {
    takeAnsweredOutgoing(invitation);
  } else {
    // Every other event type ends the invitation. Each place in the store is emptied only if it
    // holds this very id, so another call under way is kept.
    const { currentOutgoingInvitation, roomJoinPayload } = getState();
    resetOutgoingWaitingPresentation();
    dropIncomingInvitation(invitationId);
    if (currentOutgoingInvitation?.invitationId === invitationId) setOutgoingInvitation(null);
    if (roomJoinPayload?.invitation.invitationId === invitationId) setRoomJoinPayload(null);
  }
}

function getCurrentInvitationSnapshot(): Snapshot {
  const { currentIncomingInvitation: incoming, currentOutgoingInvitation: outgoing } = getState();
  // Should both be present, the incoming one is reported.
  if (incoming) return { invitation: incoming, direction: 'incoming' };
  return outgoing ? { invitation: outgoing, direction: 'outgoing' } : NO_INVITATION;
}

/** What rings, and what was answered before the app began anew: it leads back into the call. */
const isStillWanted = (invitation: RealtimeCallInvitation) =>
  !dismissedIncomingIds.has(invitation.invitationId) &&
  (invitation.status === 'pending' || (invitation.status === 'accepted' && !isLeftForGood(invitation)));

function applySnapshot({ invitation, direction }: Snapshot) {
  if (invitation && direction === 'outgoing') {
    if (invitation.status === 'pending') setOutgoingInvitation(invitation);
    else takeAnsweredOutgoing(invitation);
    return;
  }
  // Reached for an incoming invitation and for none at all: in both cases the server knows of no
  // outgoing call, so a held one goes.
  resetOutgoingWaitingPresentation();
  setOutgoingInvitation(null);
  if (invitation && direction === 'incoming') {
    setIncomingInvitation(isStillWanted(invitation) ? invitation : null);
    return;
  }
  setIncomingInvitation(null);
  // An accepted payload outlives an empty snapshot, since the room may not have claimed it yet;
  // one that isn't accepted is of no further use.
  const payload = getState().roomJoinPayload;
  if (payload?.invitation.status === 'accepted') {
    void logRealtimeCallAnalyticsEvent('rtc_invite_snapshot_keep', idsOf(payload));
  } else {
    setRoomJoinPayload(null);
    void logRealtimeCallAnalyticsEvent('rtc_invite_snapshot_empty');
  }
}

/** Whatever changes the store while the answer is under way is newer than the answer, and wins. */
export async function syncRealtimeCallInvitationSnapshot(onApplied?: () => void): Promise<Snapshot> {
  // Epoch, sign-in and number are all taken before the request, so that they describe the state in
  // which it was sent.
  const epoch = getInvitationEpoch();
  const signIn = captureAuthGeneration();
  snapshotCount += 1;
  const number = snapshotCount;
  const snapshot = await awaitOutgoingInvitation(getCurrentRealtimeCallInvitation());
  logRealtimeCallInvitationDebug('snapshot-fetched', snapshot);
  // After a change of account the answer belongs to someone else, and neither it nor the store's
  // content is returned.
  if (!signIn.isCurrent()) return NO_INVITATION;
  // If snapshots 1 and 2 are under way and 2 is applied first, 1 is then lower than the last
  // applied number and is dropped. The caller gets what the store holds instead.
  if (epoch !== getInvitationEpoch() || number < lastAppliedSnapshot) return getCurrentInvitationSnapshot();
  lastAppliedSnapshot = number;
  applySnapshot(snapshot);
  // Runs only when the snapshot was really applied, not when it was dropped as outdated.
  onApplied?.();
  return snapshot;
}
