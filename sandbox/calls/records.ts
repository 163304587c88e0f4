/*
 * Turns a Call into the shapes that clients receive. invitationOf and sessionOf describe the call
 * alike for both people, while envelopeFor takes the view of one: their credentials, their uid and
 * the person at the other end. invitationWithSessionFor joins the two. Nothing here changes the
 * call.
 */
import type {
  RealtimeCallCounterpart,
  RealtimeCallInvitation,
  RealtimeCallInvitationWithSession,
  RealtimeCallSession,
  RealtimeCallSessionEnvelope,
} from '@orlavo/shared-types/realtime-call';
import type { Person } from '../people/person';
import { issueUserSig } from '../relay/signatures';
import type { Store } from '../store';
import { type Call, otherSide, type Side, sideOf, sidesOf } from './calls';
import { captionsOf } from './captions';

const RENEW_WITHIN_SECONDS = 300;

/**
 * A callee goes by the master's display name, a caller by their own name. The side is compared by
 * identity, so it must be the call's own object.
 */
function counterpartOf(call: Call, side: Side): RealtimeCallCounterpart {
  const { id, userIdDisplay, name, avatarUrl, language } = side.person;
  return {
    userId: id,
    userIdDisplay,
    name: side === call.callee ? call.master.displayName : name,
    avatarUrl,
    language: language ?? null,
  };
}

/**
 * Terms are spread in last and only for a free call; without them the spread adds nothing.
 */
export function invitationOf(call: Call): RealtimeCallInvitation {
  const { invitationId, sessionId, status, createdAt, expiresAt, caller, callee, free } = call;
  return {
    invitationId,
    sessionId,
    status,
    createdAt,
    expiresAt,
    callerUserId: caller.person.id,
    calleeUserId: callee.person.id,
    caller: counterpartOf(call, caller),
    ...free?.terms,
  };
}

export function sessionOf(store: Store, call: Call): RealtimeCallSession {
  // Until the call is accepted only the caller is listed as a participant, since the callee's side
  // exists from the first ring. endedAt outweighs the status: an accepted call that is over reads
  // "ended", not "active".
  const isAnswered = call.status === 'accepted';
  const openStatus = isAnswered ? 'active' : 'pending';
  return {
    sessionId: call.sessionId,
    serverNow: store.clock.iso(),
    channelName: call.sessionId,
    status: call.endedAt ? 'ended' : openStatus,
    captions: captionsOf(call),
    participants: (isAnswered ? sidesOf(call) : [call.caller]).map(
      ({ person, rtcUid, joinedAt, lastSeenAt, roomEnteredAt, captionLanguage }) => ({
        userId: person.id,
        rtcUserId: person.id,
        rtcUid,
        joinedAt,
        lastSeenAt,
        roomEnteredAt,
        captionLanguage,
      }),
    ),
    consultation: call.free?.describe(call),
  };
}

export const signInFor = (store: Store, person: Person) => ({
  provider: 'tencent' as const,
  credentials: { provider: 'tencent' as const, ...issueUserSig(store, person) },
  expiresInSeconds: RENEW_WITHIN_SECONDS,
});

/**
 * The person must be one of the call's two sides, as both the uid and the counterpart are found
 * from theirs.
 */
export function envelopeFor(store: Store, person: Person, call: Call): RealtimeCallSessionEnvelope {
  const side = sideOf(call, person);
  return {
    ...signInFor(store, person),
    counterpart: counterpartOf(call, otherSide(call, side)),
    selfRtcUid: side.rtcUid,
    session: sessionOf(store, call),
  };
}

export const invitationWithSessionFor = (
  store: Store,
  person: Person,
  call: Call,
): RealtimeCallInvitationWithSession => ({
  ...envelopeFor(store, person, call),
  invitation: invitationOf(call),
});
