/*
 * Checks how a room is given up for a call: server, media and chat are left in that order, callers
 * at the same time share one run, and a refused call leaves the room in the store. setUp builds a
 * hand-over from ports that only record their names. The active room lives in a runtime store
 * shared by all these tests, so it is cleared before each.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { signInAs } from '@/store/testing/device';
import { clearActiveVoiceRoom, setActiveVoiceRoomEnvelope, setPendingVoiceRoomJoin } from '../runtime/room';
import { beginRoomEntry } from '../runtime/room-entries';
import { getActiveRoomId, useVoiceRoomRuntimeStore } from '../runtime/room-state';
import { roomEnvelope, roomSnapshot, takenSeat } from '../testing/room';
import { startTestUpkeep } from '../testing/upkeep';
import { createCallHandOver } from './create-call-hand-over';
import { giveWayToCall } from './give-way-to-call';

/**
 * Expected both when the user has moved to another room and when the media step fails.
 */
const SWITCH_ERROR = { code: 'MASTER_LIVE_PARTICIPATION_ACTIVE', status: 409 };

function setUp() {
  const steps: string[] = [];
  // The name is noted when the step is called, so the list shows the order and also what was
  // skipped.
  const step = (name: string) =>
    vi.fn(async (): Promise<void> => {
      steps.push(name);
    });
  const driver = { leaveForRealtimeCall: step('media') };
  const ports = {
    leaveRoom: step('server'),
    loadDriver: async () => driver,
    disconnectChat: step('chat'),
  };
  return { steps, driver, ports, release: createCallHandOver(ports) };
}

beforeEach(() => {
  clearActiveVoiceRoom();
  signInAs('guest');
});

test('leaves the room everywhere before a call, once for all who ask', async () => {
  const { steps, release } = setUp();
  setActiveVoiceRoomEnvelope(roomEnvelope());
  // Asked twice at once, yet each step may appear only once; a run of its own for the second
  // caller would add to the three.
  await Promise.all([release(), release()]);
  expect(steps).toEqual(['server', 'media', 'chat']);
  expect(getActiveRoomId()).toBeNull();
});

test('refuses the host of an open room, and lets a closed one stand', async () => {
  const { steps, release } = setUp();
  signInAs('host');
  setActiveVoiceRoomEnvelope(roomEnvelope());
  await expect(release()).rejects.toMatchObject({ code: 'MASTER_LIVE_HOST_BUSY', status: 409 });
  // The same host with the room closed: release now resolves without taking a step, and the room
  // stays in the store.
  setActiveVoiceRoomEnvelope(roomEnvelope({ snapshot: { stateVersion: 6, room: { status: 'closed' } } }));
  await release();
  expect(steps).toEqual([]);
  expect(getActiveRoomId()).toBe('room-1');
});

test('stops a room that is only being entered', async () => {
  setPendingVoiceRoomJoin('room-2');
  // No room is active yet, so there is nothing to leave. The entry itself has to lose its
  // validity, or it could still finish during the call.
  const entry = beginRoomEntry();
  await giveWayToCall();
  expect(entry.isCurrent()).toBe(false);
  expect(useVoiceRoomRuntimeStore.getState().pendingJoinRoomId).toBeNull();
});

test('leaves another room alone that the user has gone to meanwhile', async () => {
  const { release, ports } = setUp();
  setActiveVoiceRoomEnvelope(roomEnvelope());
  // The move to room-2 happens inside the leave step, while the hand-over is waiting. Both callers
  // have to be refused, and room-2 must not be cleared in place of room-1.
  ports.leaveRoom.mockImplementation(async () => {
    setActiveVoiceRoomEnvelope(roomEnvelope({ snapshot: { room: { roomId: 'room-2' } } }));
  });
  const first = release();
  await expect(release()).rejects.toMatchObject(SWITCH_ERROR);
  await expect(first).rejects.toMatchObject(SWITCH_ERROR);
  expect(getActiveRoomId()).toBe('room-2');
});

test('refuses the call when the microphone is not given up', async () => {
  const { release, driver } = setUp();
  setActiveVoiceRoomEnvelope(roomEnvelope());
  // While the microphone is still held the call can't have it, so the store has to keep room-1 and
  // not forget a room whose media may be running.
  driver.leaveForRealtimeCall.mockRejectedValue(new Error('release failed'));
  await expect(release()).rejects.toMatchObject(SWITCH_ERROR);
  expect(getActiveRoomId()).toBe('room-1');
});

// Each row gives the failure of the media step and the joins expected afterwards: none when the
// call goes ahead, one when it can't and the guest returns as a listener.
test.each([
  ['and isn’t among its audience', null, 0],
  ['and goes on listening where the call can’t be taken', new Error('release failed'), 1],
])(
  'whoever gives up a seat for a call isn’t told that the host took it, %s',
  async (_name, failure, joins) => {
    const { release, driver, ports } = setUp();
    const { receive, rooms, texts, stop } = startTestUpkeep();
    const seats = [takenSeat(3, 'guest', 7)];
    setActiveVoiceRoomEnvelope(roomEnvelope({ rtcRole: 'broadcaster', snapshot: { seats } }));
    ports.leaveRoom.mockImplementation(async () => {
      // Yields once, so that the seat event arrives after the leave has begun and before it
      // resolves, when it could be mistaken for the host taking the seat.
      await null;
      const payload = { seats: roomSnapshot().seats };
      receive({
        stream: 'state',
        type: 'voice-room.state.seat.left',
        prevVersion: 5,
        nextVersion: 6,
        payload,
      });
    });
    if (failure) driver.leaveForRealtimeCall.mockRejectedValue(failure);
    // The second row rejects here by design; only the notices and joins count in this test.
    await release().catch(() => {});
    // A timer runs after the pending promise callbacks, which gives a notice or a rejoin set off
    // by the release its turn before the check.
    await new Promise((resolve) => setTimeout(resolve));
    expect([texts, rooms.joinVoiceRoom.mock.calls.length]).toEqual([[], joins]);
    stop();
  },
);
