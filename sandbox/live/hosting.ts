/*
 * Takes a live room from the request to start it until it is on air, and ends it if its host falls
 * silent. startRoom leaves it "preparing" with a deadline; reportSdkResult makes it live or
 * failed; from then on a repeating timer compares the last heartbeat with the lease. The snapshots
 * describe that same mutable room, so they show its state at the moment of asking.
 */
import type {
  LiveRoomOperationResponse,
  LiveRoomSdkResult,
  LiveRoomSnapshot,
  LiveRoomStartIntentRequest,
} from '@orlavo/shared-types/live-streaming';
import { notice } from '../notifications/words';
import type { Person } from '../people/person';
import { announceLiveStart } from '../push/live-starts';
import { type Store, shelf } from '../store';
import { refuseLive } from './refusal';
import { bindingOf, changeLiveRoom, isOver, type LiveRoom, newLiveRoom, voiceConfigOf } from './room';
import { endRoom, liveRoomStarted, liveRooms, roomHostedBy } from './rooms';
import { capabilitiesOf } from './session/access';

/** Hidden browser tabs run their timers about once a minute. */
export const LEASE_MS = 120_000;
/**
 * A silent room therefore ends at the first look after its lease has run out, not at the very
 * moment.
 */
const LOOK_EVERY_MS = 5000;

/**
 * Keyed by the host's ID and the idempotency key, so two hosts may use the same key.
 */
const starts = shelf(() => new Map<string, { terms: string; room: LiveRoom }>());

/** A known key always gets its room: the app sends it again without the password, which it doesn't store. */
export function startRoom(store: Store, host: Person, request: LiveRoomStartIntentRequest): LiveRoom {
  // The password stays out of the compared terms; otherwise a repeat without it would look like
  // another room.
  const { idempotencyKey, password, transcriptionMode, ...terms } = request;
  const key = `${host.id} ${idempotencyKey}`;
  const text = JSON.stringify(terms);
  const earlier = store.get(starts).get(key);
  if (earlier && earlier.terms !== text)
    throw refuseLive(409, 'LIVE_ROOM_IDEMPOTENCY_CONFLICT', 'This key has started another room.');
  // Comes before the checks below, or a repeat would be refused because its own room is active.
  if (earlier) return earlier.room;

  if (!capabilitiesOf(store, host).canBroadcast)
    throw refuseLive(403, 'LIVE_ROOM_ACCESS_DENIED', 'You may not go live.');
  if (roomHostedBy(store, host))
    throw refuseLive(409, 'LIVE_ROOM_ACTIVE_SESSION_EXISTS', 'You are live already.');
  if (terms.accessType === 'private' && !password)
    throw refuseLive(400, 'LIVE_ROOM_PASSWORD_REQUIRED', 'A private room needs a password.');

  const room = newLiveRoom(store, { ...terms, host, password });
  store.get(liveRooms).unshift(room);
  store.get(starts).set(key, { terms: text, room });
  const leftMs = Date.parse(room.startDeadlineAt) - store.clock.now();
  // The status is read when the timer fires, so a room confirmed in time is left alone.
  store.clock.after(leftMs, () => room.status === 'preparing' && endRoom(store, room, 'failed'));
  return room;
}

export const liveStartOf = ({ roomId, sessionId, host: { name }, title }: LiveRoom) => ({
  roomId,
  sessionId,
  words: notice('liveStarted', { name, title }),
});

/** What became of the room in the SDK. After "unknown" the host has until the deadline. */
export function reportSdkResult(store: Store, room: LiveRoom, sdkResult: LiveRoomSdkResult) {
  // Keeps a late "started" from reviving a failed room, and a repeated one from starting a second
  // watch.
  if (room.status !== 'preparing') return;
  room.sdkResult = sdkResult;
  if (sdkResult === 'failed') endRoom(store, room, 'failed');
  if (sdkResult !== 'started') return;
  // heardAtMs has to be set before the watch begins, because its first look happens at once.
  changeLiveRoom(room, { status: 'live', startedAt: store.clock.iso(), heardAtMs: performance.now() });
  watchHeartbeats(store, room);
  liveRoomStarted.emit(store, room);
  announceLiveStart(store, room.host.id, liveStartOf(room));
}

function watchHeartbeats(store: Store, room: LiveRoom) {
  if (isOver(room)) return;
  if (performance.now() - room.heardAtMs > LEASE_MS) endRoom(store, room);
  else store.clock.after(LOOK_EVERY_MS, () => watchHeartbeats(store, room));
}

export function snapshotOf(room: LiveRoom): LiveRoomSnapshot {
  const { roomId, sessionId, status, version, startedAt, endedAt, category, mediaMode } = room;
  // This is the outcome of the start, so a closed room still counts as "succeeded".
  const startStatus = status === 'preparing' ? 'running' : status === 'failed' ? 'failed' : 'succeeded';
  return {
    roomId,
    sessionId,
    operationId: room.endOperationId ?? room.startOperationId,
    operationStatus: startStatus,
    status,
    version,
    startedAt,
    endedAt,
    category,
    mediaMode,
    voiceConfig: voiceConfigOf(room),
  };
}

/**
 * The ID asked for replaces the snapshot's own, which prefers the end operation once there is one.
 */
export const operationOf = (room: LiveRoom, operationId: string): LiveRoomOperationResponse => ({
  ...snapshotOf(room),
  operationId,
  kind: operationId === room.endOperationId ? 'end' : 'start',
  startDeadlineAt: room.startDeadlineAt,
  binding: bindingOf(room),
  sdkReportedResult: room.sdkResult,
});
