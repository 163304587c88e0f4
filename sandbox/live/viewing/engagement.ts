/*
 * Measures how long a viewer really watches a live room and turns it into points. Entering creates
 * a lease, each new heartbeat must carry the next sequence number and pushes the expiry forward,
 * and releasing ends it. Callers get a lease through heldLease before they beat or release it,
 * since those two functions don't check that it is still held. Leases live in the store's shelf
 * and are changed in place.
 */
import type {
  LiveRoomEngagementEnterRequest,
  LiveRoomEngagementErrorCode,
  LiveRoomEngagementHeartbeatRequest,
  LiveRoomEngagementHeartbeatResponse,
} from '@orlavo/shared-types/live-streaming';
import { MINUTE_MS } from '../../clock';
import { newId } from '../../people/people';
import type { Person } from '../../people/person';
import { Refusal } from '../../refusal';
import { type Store, shelf } from '../../store';
import { isHostOf, type LiveRoom } from '../room';

const LEASE_MS = MINUTE_MS;
/**
 * The most that one heartbeat can add. It is shorter than a minute, so a single step can't cross
 * two minute marks, and one point for each heartbeat is enough.
 */
const LONGEST_STEP_MS = 30_000;
const MS_PER_POINT = MINUTE_MS;

export interface Lease {
  leaseId: string;
  room: LiveRoom;
  person: Person;
  receivedAt: string;
  expiresAtMs: number;
  sequence: number;
  /** Since when this playback counts; null while nothing plays. */
  playingSinceMs: number | null;
  mediaEpoch: string;
  watchedMs: number;
  isReleased: boolean;
  lastAnswer?: LiveRoomEngagementHeartbeatResponse;
}

const leases = shelf(() => new Map<string, Lease>());
const enteredOnce = shelf(() => new Set<string>());

const refuse = (code: LiveRoomEngagementErrorCode) => new Refusal(409, code, code, { statusCode: 409 });

const isHeld = (store: Store, { isReleased, expiresAtMs }: Lease) =>
  !isReleased && expiresAtMs > store.clock.now();

/**
 * Person and room are compared as objects, not by id. A missing, foreign, released or expired
 * lease gets the same refusal.
 */
export function heldLease(store: Store, person: Person, room: LiveRoom, leaseId: string): Lease {
  const lease = store.get(leases).get(leaseId);
  if (lease?.person !== person || lease.room !== room || !isHeld(store, lease))
    throw refuse('LIVE_ENGAGEMENT_LEASE_STALE');
  return lease;
}

const frameOf = ({ room, leaseId, receivedAt }: Lease) => ({
  roomId: room.roomId,
  sessionId: room.sessionId,
  hostUserId: room.host.id,
  leaseId,
  receivedAt,
});

const termOf = ({ expiresAtMs }: Lease) => new Date(expiresAtMs).toISOString();

/** One lease for each viewer of a room: a new one takes the place of the one it names, and of any other. */
export function enterEngagement(
  store: Store,
  room: LiveRoom,
  person: Person,
  { replaceLeaseId }: LiveRoomEngagementEnterRequest,
) {
  if (isHostOf(room, person)) throw refuse('LIVE_ENGAGEMENT_HOST_INELIGIBLE');
  // Comes before the loop, so a stale lease id refuses the request and leaves the viewer's current
  // lease untouched.
  if (replaceLeaseId) heldLease(store, person, room, replaceLeaseId);
  for (const lease of store.get(leases).values()) {
    if (lease.person === person && lease.room === room) lease.isReleased = true;
  }
  const lease: Lease = {
    leaseId: newId(),
    room,
    person,
    receivedAt: store.clock.iso(),
    expiresAtMs: store.clock.now() + LEASE_MS,
    sequence: 0,
    playingSinceMs: null,
    mediaEpoch: '',
    watchedMs: 0,
    isReleased: false,
  };
  store.get(leases).set(lease.leaseId, lease);
  // The entry point belongs to the person and the session, so entering again under a new lease
  // gives 0.
  const entry = `${person.id} ${room.sessionId}`;
  const isFirst = !store.get(enteredOnce).has(entry);
  store.get(enteredOnce).add(entry);
  return {
    ...frameOf(lease),
    expiresAt: termOf(lease),
    status: 'active' as const,
    sequence: lease.sequence,
    entryPoints: isFirst ? (1 as const) : (0 as const),
  };
}

/** Counts the time since the last heartbeat if the same playback went on all the while. A point for each full minute. */
export function beatEngagement(
  store: Store,
  lease: Lease,
  beat: LiveRoomEngagementHeartbeatRequest,
): LiveRoomEngagementHeartbeatResponse {
  // A repeated heartbeat gets the stored answer, which neither counts time twice nor extends the
  // lease.
  if (lease.lastAnswer && beat.sequence === lease.sequence) return lease.lastAnswer;
  if (beat.sequence !== lease.sequence + 1) throw refuse('LIVE_ENGAGEMENT_SEQUENCE_STALE');
  const now = store.clock.now();
  const isSame = beat.mediaEpoch === lease.mediaEpoch;
  // After 25 seconds of the same playback this is 25000. It is 0 after a pause or a change of
  // epoch, and a gap of 45 seconds is cut to 30000 below.
  const elapsedMs = isSame && lease.playingSinceMs !== null ? now - lease.playingSinceMs : 0;
  const acceptedMs = Math.min(elapsedMs, LONGEST_STEP_MS);
  // With 50000 ms watched and 25000 accepted, the whole minutes go from 0 to 1, which gives a
  // point.
  const hasPoint =
    Math.floor((lease.watchedMs + acceptedMs) / MS_PER_POINT) > Math.floor(lease.watchedMs / MS_PER_POINT);
  const isReset = !isSame && lease.mediaEpoch !== '';
  Object.assign(lease, {
    sequence: beat.sequence,
    mediaEpoch: beat.mediaEpoch,
    playingSinceMs: beat.playbackState === 'inactive' ? null : now,
    watchedMs: lease.watchedMs + acceptedMs,
    expiresAtMs: now + LEASE_MS,
  });
  lease.lastAnswer = {
    ...frameOf(lease),
    expiresAt: termOf(lease),
    status: isReset ? 'reset' : 'accepted',
    sequence: lease.sequence,
    acceptedMs,
    watchPoints: hasPoint ? 1 : 0,
  };
  return lease.lastAnswer;
}

export function releaseEngagement(lease: Lease) {
  lease.isReleased = true;
  return { ...frameOf(lease), status: 'released' as const };
}
