/*
 * Checks how a join runs from the pending room to its outcome: entered, closed, refused, or too
 * late. The runtime store and the entry tokens are the real ones, while server, permission and
 * navigation are stood in for by ports that a test can replace. What the ports are told to do
 * lands in one list, done, so a test can check the order of effects as well as their presence. The
 * store outlives a test, so the active room is cleared before each one.
 */
import type { VoiceRoomJoinEnvelope } from '@orlavo/shared-types/voice-room';
import { beforeEach, expect, test, vi } from 'vitest';
import {
  clearActiveVoiceRoom,
  clearPendingVoiceRoomJoin,
  setActiveVoiceRoomEnvelope,
  setActiveVoiceRoomSnapshot,
  setPendingVoiceRoomJoin,
} from '../runtime/room';
import { beginRoomEntry, endRoomEntries } from '../runtime/room-entries';
import { getActiveRoomId, useVoiceRoomRuntimeStore } from '../runtime/room-state';
import { roomEnvelope, roomSnapshot } from '../testing/room';
import { createRoomEntry, type RoomEntryPorts } from './create-room-entry';

/**
 * The status decides the path after a failed enter: 409 makes the join read the room again, 500
 * doesn't.
 */
const refused = (status: number) => Object.assign(new Error('refused'), { status });
const envelopeOf = (roomId: string, room = {}) => roomEnvelope({ snapshot: { room: { roomId, ...room } } });

function createEntry(ports: Partial<RoomEntryPorts> = {}) {
  const done: string[] = [];
  // Only a text is added to the name: open gives 'open /video-room', while a visit, which hands
  // over a snapshot, gives just 'visit'.
  const note =
    (what: string) =>
    (detail?: unknown): void =>
      void done.push(typeof detail === 'string' ? `${what} ${detail}` : what);
  const entry = createRoomEntry({
    begin: beginRoomEntry,
    endAll: endRoomEntries,
    enter: async (roomId) => envelopeOf(roomId),
    read: async () => roomSnapshot(),
    undo: ({ snapshot }) => note('leave')(snapshot.room.roomId),
    mayJoin: () => true,
    mayBroadcast: async () => true,
    // Reads the real store. A start clears the pending room before it enters, so a test must set
    // one again for each start.
    readPending() {
      const { pendingJoinRoomId: roomId, pendingJoinRoomCategory: category } =
        useVoiceRoomRuntimeStore.getState();
      return roomId ? { roomId, category } : null;
    },
    clearPending: clearPendingVoiceRoomJoin,
    showClosed: setActiveVoiceRoomSnapshot,
    activate: setActiveVoiceRoomEnvelope,
    noteVisit: note('visit'),
    open: note('open'),
    goBack: note('back'),
    showError: note('error'),
    // With no cancel and no restriction recognised, a failure takes the full path: back first,
    // then the fallback error of the route.
    readCancel: () => null,
    readRestriction: () => null,
    log: () => {},
    warn: () => {},
    logError: () => {},
    ...ports,
  });
  return { entry, done };
}

beforeEach(() => clearActiveVoiceRoom());

test('leads to the screen of the room that it finds', async () => {
  const { entry, done } = createEntry({ enter: async (id) => envelopeOf(id, { mediaMode: 'video' }) });
  setPendingVoiceRoomJoin('a');
  await entry.start('/party-room');
  expect(done).toEqual(['visit', 'open /video-room']);

  // Started from the video route but found to be a voice room: neither half of the condition for
  // noting a visit holds, so only the change of screen is recorded.
  const voice = createEntry();
  setPendingVoiceRoomJoin('b');
  await voice.entry.start('/video-room');
  expect(voice.done).toEqual(['open /party-room']);
  expect(getActiveRoomId()).toBe('b');
});

test('shows a room that has closed meanwhile, and goes back from one that refuses', async () => {
  const enter = () => Promise.reject(refused(409));
  const closed = roomSnapshot({ room: { roomId: 'a', status: 'closed' } });
  const ended = createEntry({ enter, read: async () => closed });
  setPendingVoiceRoomJoin('a');
  await ended.entry.start('/party-room');
  expect(ended.done).toEqual([]);
  expect(useVoiceRoomRuntimeStore.getState().activeSnapshot).toEqual(closed);

  // The default read returns a room that isn't closed, so the 409 is thrown on and ends as a
  // failure.
  const full = createEntry({ enter });
  setPendingVoiceRoomJoin('b');
  await full.entry.start('/party-room');
  expect(full.done).toEqual(['back', 'error voiceRoom.errors.inviteJoin']);

  // The permission is asked after the server has let the user in, so the entry is undone before
  // the failure is shown. Activation comes later still, hence no active room.
  const silent = createEntry({ mayBroadcast: async () => false });
  setPendingVoiceRoomJoin('c');
  await silent.entry.start('/video-room');
  expect(silent.done).toEqual(['leave c', 'back', 'error videoRoom.errors.join']);
  expect(getActiveRoomId()).toBeNull();
});

test('what arrives after the user has left neither comes alive nor disturbs the next room', async () => {
  // Holds each answer back under its room, so the test decides which arrives first.
  const answers = new Map<
    string,
    { resolve(envelope: VoiceRoomJoinEnvelope): void; reject(error: Error): void }
  >();
  const enter = vi.fn(
    (roomId: string) =>
      new Promise<VoiceRoomJoinEnvelope>((resolve, reject) => answers.set(roomId, { resolve, reject })),
  );
  const { entry, done } = createEntry({ enter });
  // A start runs without a pause up to the call of enter, so the room's answer can be settled as
  // soon as this returns.
  const open = (roomId: string) => {
    setPendingVoiceRoomJoin(roomId);
    return entry.start('/party-room');
  };

  const first = open('a');
  // Without this the second start would be ignored, because a join still runs.
  entry.abandon();
  const second = open('b');
  answers.get('b')?.resolve(envelopeOf('b'));
  await second;
  answers.get('a')?.resolve(envelopeOf('a'));
  await first;
  expect(getActiveRoomId()).toBe('b');
  // The visit belongs to b. The late a is only left again, and b stays active.
  expect(done).toEqual(['visit', 'leave a']);

  const third = open('c');
  entry.abandon();
  // A late failure is dropped whole: no going back and no error, so the list stays at two.
  answers.get('c')?.reject(refused(500));
  await third;
  expect(done).toHaveLength(2);
});

test('a room that was never entered stands in nobody’s way', async () => {
  const { entry } = createEntry();
  setPendingVoiceRoomJoin('a');
  // No join runs here; the pending room alone is enough for abandon to clear up.
  entry.abandon();
  expect(useVoiceRoomRuntimeStore.getState().pendingJoinRoomId).toBeNull();
});
