/*
 * Starts a call when both people are in its media room, and ends it when one of them is gone too
 * long. Joins and leaves come from the relay's channels; heartbeats are watched beside them, from
 * the connection until the call ends.
 */
import { memberJoined, memberLeft } from '../relay/channels';
import { memberOf } from '../relay/members';
import type { Store } from '../store';
import { canPayStep, chargeStepIfDue, startPaying } from './billing';
import { type Call, callConnected, callInRoom, type Side, sideOf, sidesOf } from './calls';
import { endCall } from './ending';

/** Long enough for a reload or a change of network. */
export const GRACE_MS = 30_000;
/**
 * With this step a silence is noticed some 30 to 35 seconds after the last heartbeat.
 */
const LOOK_EVERY_MS = 5000;

export function noteHeartbeat(store: Store, side: Side) {
  side.lastSeenAt = store.clock.iso();
  // Silence is measured on this monotonic clock, apart from the store's clock that lastSeenAt
  // shows.
  side.heardAtMs = performance.now();
}

function watchHeartbeats(store: Store, call: Call) {
  if (call.endedAt) return;
  const isSilent = ({ isCast, heardAtMs }: Side) => !isCast && performance.now() - heardAtMs > GRACE_MS;
  if (sidesOf(call).some(isSilent)) endCall(store, call, 'SYSTEM_FORCE_CLOSE');
  else store.clock.after(LOOK_EVERY_MS, () => watchHeartbeats(store, call));
}

function connectIfBothThere(store: Store, call: Call) {
  const isThere = ({ person }: Side) => memberOf(store, call.sessionId, person.id);
  if (call.startedAt || !sidesOf(call).every(isThere)) return;
  // Checked before startedAt is set, so a call that can't be paid for ends without having started.
  if (!call.free && !canPayStep(store, call)) return endCall(store, call, 'INSUFFICIENT_BALANCE_ON_ACTIVATE');
  call.startedAt = store.clock.iso();
  // Must precede watchHeartbeats, or the time spent waiting for the other person would count as
  // silence.
  for (const side of sidesOf(call)) noteHeartbeat(store, side);
  if (!call.free) startPaying(store, call);
  watchHeartbeats(store, call);
  callConnected.emit(store, call);
}

/**
 * Who is in the media room is in the call, whatever their window says of it. The call waits a while for somebody who
 * has dropped out, and then ends.
 */
export function followMediaRooms(store: Store) {
  memberLeft.on(store, ({ channel, person }) => {
    const call = callInRoom(store, channel);
    if (!call?.startedAt) return;
    const side = sideOf(call, person);
    const since = store.clock.now();
    // Marks this absence: who leaves at second 0, returns at 10 and leaves again at 20 is safe
    // from the first timer at 30, as awaySince is now 20. The second one ends the call at 50.
    side.awaySince = since;
    store.clock.after(GRACE_MS, () => side.awaySince === since && endCall(store, call, 'SYSTEM_FORCE_CLOSE'));
  });

  memberJoined.on(store, ({ channel, person }) => {
    const call = callInRoom(store, channel);
    if (!call) return;
    const side = sideOf(call, person);
    side.roomEnteredAt ??= store.clock.iso();
    side.awaySince = null;
    noteHeartbeat(store, side);
    connectIfBothThere(store, call);
    chargeStepIfDue(store, call);
  });
}
