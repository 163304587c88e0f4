/*
 * Runs the seat actions against replaceable ports and checks which requests go out and which texts
 * the user is told. Fake timers stand in for the real clock, so the ten seconds of patience pass
 * at once. Snapshots and envelopes go into the real runtime store, which is what the port that
 * looks for the user's seat reads.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { findVoiceRoomSeatForEnvelope } from '../runtime/own-seat';
import { setActiveVoiceRoomEnvelope, updateActiveVoiceRoomSnapshot } from '../runtime/room';
import { useVoiceRoomRuntimeStore } from '../runtime/room-state';
import { emptySeat, roomEnvelope, roomSnapshot, takenSeat } from '../testing/room';
import { createSeatActions, type SeatActionsPorts } from './create-seat-actions';

const inRoom = roomSnapshot();

/**
 * Every port has a default that succeeds, and a test overrides just what it is about. Error and
 * success texts land in the same list, so their order can be checked too.
 */
function createActions(ports: Partial<SeatActionsPorts> = {}) {
  const told: string[] = [];
  const request = () => vi.fn(async () => inRoom);
  const all: SeatActionsPorts = {
    muteSeat: request(),
    lockSeat: request(),
    leaveSeat: request(),
    takeSeat: vi.fn(async () => roomEnvelope()),
    joinRoom: vi.fn(async () => roomEnvelope()),
    manage: vi.fn(async () => ({})),
    read: request(),
    apply: updateActiveVoiceRoomSnapshot,
    activate: setActiveVoiceRoomEnvelope,
    hasSeat() {
      const { activeEnvelope: envelope } = useVoiceRoomRuntimeStore.getState();
      return envelope !== null && findVoiceRoomSeatForEnvelope(envelope.snapshot.seats, envelope) !== null;
    },
    createStayCheck: () => () => true,
    mayUseMicrophone: async () => true,
    markOwnLeave: () => {},
    clearOwnLeave: () => {},
    showError: (key) => told.push(key),
    showSuccess: (key) => told.push(key),
    logError: () => {},
    ...ports,
  };
  return { actions: createSeatActions(all), ports: all, told };
}

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

test('does one thing to the seats at a time, and stops waiting for it after ten seconds', async () => {
  // This request never settles, so only the timeout can end the turn.
  const { actions, ports, told } = createActions({ lockSeat: vi.fn(() => new Promise<never>(() => {})) });
  void actions.toggleLock('r', emptySeat(2));
  void actions.toggleHostMute('r', takenSeat(3, 'mali', 3));
  // No wait is needed before this: an action runs up to its first await within the call itself, so
  // the lock request is already out and the mute already turned away.
  expect(ports.lockSeat).toHaveBeenCalledOnce();
  expect(ports.muteSeat).not.toHaveBeenCalled();

  // One millisecond short of the limit nothing has been told yet; the next one brings the error
  // and frees the turn for the mute below.
  await vi.advanceTimersByTimeAsync(9999);
  expect(told).toEqual([]);
  await vi.advanceTimersByTimeAsync(1);
  expect(told).toEqual(['voiceRoom.errors.seatLock']);
  await actions.toggleHostMute('r', takenSeat(3, 'mali', 3));
  expect(ports.muteSeat).toHaveBeenCalledOnce();
});

test('a removal that is done counts as done, also when the room can’t be read afterwards', async () => {
  // Only the reading fails here. Its error is logged but not shown, so success is the single text
  // told.
  const { actions, told } = createActions({ read: () => Promise.reject(new Error('offline')) });
  await actions.removeFromSeat('r', takenSeat(3, 'mali', 3));
  expect(told).toEqual(['voiceRoom.toast.seatRemoveSuccess']);
});

test('whoever was muted by the host can’t unmute themselves', async () => {
  const { actions, ports, told } = createActions();
  await actions.toggleMicrophone('r', { ...takenSeat(3, 'guest', 7), muted: true, hostMuted: true });
  expect(told).toEqual(['voiceRoom.errors.hostMuted']);
  expect(ports.muteSeat).not.toHaveBeenCalled();
});

test.each([
  ['before the room’s own news of it', false, 1],
  ['after them', true, 0],
])(
  'leaving the seat leads back among the audience once, with an answer %s',
  async (_, isNewsFirst, joins) => {
    // The user has to be seated in the active room first, or leaving would stop at the check for a
    // seat and never join.
    const seated = takenSeat(3, 'guest', 7);
    setActiveVoiceRoomEnvelope(roomEnvelope({ snapshot: { seats: [seated] } }));
    const standing = roomSnapshot({ stateVersion: 6 });
    const { actions, ports } = createActions({
      async leaveSeat() {
        // Here the room's news takes the seat away before the answer is returned. The action then
        // finds no seat and leaves the joining to others, hence 0 joins; without the news it joins
        // once itself.
        if (isNewsFirst) updateActiveVoiceRoomSnapshot(standing);
        return standing;
      },
    });
    await actions.leaveSeat('room-1', seated);
    expect(ports.joinRoom).toHaveBeenCalledTimes(joins);
  },
);
