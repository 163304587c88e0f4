import { beforeEach, expect, test, vi } from 'vitest';
import { signInAs } from '@/store/testing/device';
import { clearActiveVoiceRoom, setActiveVoiceRoomEnvelope, setPendingVoiceRoomJoin } from '../runtime/room';
import { beginRoomEntry } from '../runtime/room-entries';
import { getActiveRoomId, useVoiceRoomRuntimeStore } from '../runtime/room-state';
import { roomEnvelope } from '../testing/room';
import { createCallHandOver } from './create-call-hand-over';
import { giveWayToCall } from './give-way-to-call';

const SWITCH_ERROR = { code: 'MASTER_LIVE_PARTICIPATION_ACTIVE', status: 409 };

function setUp() {
  const steps: string[] = [];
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
  await Promise.all([release(), release()]);
  expect(steps).toEqual(['server', 'media', 'chat']);
  expect(getActiveRoomId()).toBeNull();
});

test('refuses the host of an open room, and lets a closed one stand', async () => {
  const { steps, release } = setUp();
  signInAs('host');
  setActiveVoiceRoomEnvelope(roomEnvelope());
  await expect(release()).rejects.toMatchObject({ code: 'MASTER_LIVE_HOST_BUSY', status: 409 });
  setActiveVoiceRoomEnvelope(roomEnvelope({ snapshot: { stateVersion: 6, room: { status: 'closed' } } }));
  await release();
  expect(steps).toEqual([]);
  expect(getActiveRoomId()).toBe('room-1');
});

test('stops a room that is only being entered', async () => {
  setPendingVoiceRoomJoin('room-2');
  const entry = beginRoomEntry();
  await giveWayToCall();
  expect(entry.isCurrent()).toBe(false);
  expect(useVoiceRoomRuntimeStore.getState().pendingJoinRoomId).toBeNull();
});

test('leaves another room alone that the user has gone to meanwhile', async () => {
  const { release, ports } = setUp();
  setActiveVoiceRoomEnvelope(roomEnvelope());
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
  driver.leaveForRealtimeCall.mockRejectedValue(new Error('release failed'));
  await expect(release()).rejects.toMatchObject(SWITCH_ERROR);
  expect(getActiveRoomId()).toBe('room-1');
});
