/*
 * Drives the room runtime through its exported functions and reads the outcome from the one store
 * that they share. The tests of merging first enter the fixture's room, whose state is at version
 * 5, then send a delta, a snapshot or a second envelope and check what was kept. The remaining
 * ones cover how the own seat is found and when a running entry stops being current. As the store
 * outlives a test, it is emptied before each one.
 */
import type { VoiceRoomStateDelta, VoiceRoomStateDeltaPayload } from '@orlavo/shared-types/voice-room';
import { beforeEach, expect, test, vi } from 'vitest';
import { roomEnvelope, roomSnapshot, takenSeat } from '../testing/room';
import { appendVoiceRoomChatMessages } from './chat';
import { findVoiceRoomSeatForEnvelope } from './own-seat';
import {
  applyVoiceRoomStateDelta,
  clearActiveVoiceRoom,
  minimizeActiveVoiceRoom,
  setActiveVoiceRoomEnvelope,
  setPendingVoiceRoomJoin,
  updateActiveVoiceRoomSnapshot,
} from './room';
import { beginRoomEntry } from './room-entries';
import { getActiveSnapshot, useVoiceRoomRuntimeStore } from './room-state';

const { getState } = useVoiceRoomRuntimeStore;

/**
 * Builds a change that leads from prevVersion to the version right after it, so delta(5) fits a
 * room at version 5 and brings it to 6.
 */
const delta = (
  prevVersion: number,
  payload: VoiceRoomStateDeltaPayload = {},
  roomId = 'room-1',
): VoiceRoomStateDelta => ({
  stream: 'state',
  type: 'voice-room.state.counts.changed',
  eventId: 'event',
  roomId,
  sentAt: '2026-03-01T20:01:00.000Z',
  prevVersion,
  nextVersion: prevVersion + 1,
  payload,
});

const line = {
  id: 'im1',
  sender: 'peer',
  senderName: 'Mali',
  senderAvatarUrl: null,
  senderUserId: 'mali',
  text: 'Hello',
  status: 'sent',
  timestamp: 1,
} as const;

// Clearing also ends the room entries, so neither a room nor a begun entry leaks into the next
// test.
beforeEach(() => clearActiveVoiceRoom());

test('applies the changes of the server in their order, and keeps what they leave out', () => {
  const captions = { enabled: true, revision: 1, targetLanguages: [], speakers: [] };
  setActiveVoiceRoomEnvelope(roomEnvelope({ snapshot: { displayAudienceCount: 40, captions } }));

  expect(applyVoiceRoomStateDelta(delta(5, { audienceCount: 3 }))).toBe('applied');
  expect(getActiveSnapshot()).toMatchObject({ stateVersion: 6, audienceCount: 3, hotScore: 0, captions });
  // The held count to show was 40, but the delta brought an audienceCount without one, so the 40
  // is dropped rather than shown beside a count of 3.
  expect(getActiveSnapshot()?.displayAudienceCount).toBeUndefined();

  // The room is now at version 6. A delta to 6 is stale, one from 7 leaves out the step from 6 to
  // 7, and the third would fit by its version but names another room. The check is by identity, so
  // even an equal copy of the state would fail.
  const held = getState();
  expect(applyVoiceRoomStateDelta(delta(5, { audienceCount: 9 }))).toBe('stale');
  expect(applyVoiceRoomStateDelta(delta(7, { audienceCount: 9 }))).toBe('gap');
  expect(applyVoiceRoomStateDelta(delta(6, { audienceCount: 9 }, 'room-2'))).toBe('ignored');
  expect(getState()).toBe(held);
});

test('notifies nobody of a snapshot that is old or says nothing new', () => {
  setActiveVoiceRoomEnvelope(roomEnvelope());
  const notified = vi.fn();
  const end = useVoiceRoomRuntimeStore.subscribe(notified);
  // The held serverTime is put in before the comparison, so a later clock alone is no news.
  updateActiveVoiceRoomSnapshot(roomSnapshot({ serverTime: '2026-03-01T20:09:00.000Z' }));
  updateActiveVoiceRoomSnapshot(roomSnapshot({ stateVersion: 4, audienceCount: 9 }));
  setActiveVoiceRoomEnvelope(roomEnvelope({ snapshot: { stateVersion: 4, audienceCount: 9 } }));
  expect(notified).not.toHaveBeenCalled();
  end();
});

test('keeps a ready chat when a new token comes with one that is not, and empties it in another group', () => {
  setActiveVoiceRoomEnvelope(roomEnvelope());
  appendVoiceRoomChatMessages([line]);
  setActiveVoiceRoomEnvelope(
    roomEnvelope({
      rtcToken: 'new',
      chat: { status: 'deferred', provider: 'tencent', chatRoomId: 'group-1' },
    }),
  );
  expect(getState()).toMatchObject({
    activeEnvelope: { rtcToken: 'new', chat: { status: 'ready' } },
    chatMessages: [line],
  });

  // Another chatRoomId changes the key of the chat, and with it the messages are emptied although
  // the room is the same.
  const { chat } = roomEnvelope();
  setActiveVoiceRoomEnvelope(roomEnvelope({ chat: { ...chat, chatRoomId: 'group-2' } as typeof chat }));
  expect(getState().chatMessages).toEqual([]);
});

test('opens a room that closes while it is minimised', () => {
  setActiveVoiceRoomEnvelope(roomEnvelope());
  minimizeActiveVoiceRoom();
  applyVoiceRoomStateDelta(delta(5, { room: roomSnapshot({ room: { status: 'closed' } }).room }));
  expect(getState()).toMatchObject({ presentation: 'expanded' });
});

test('finds the own seat by the user before it goes by the number in the channel', () => {
  // The two seats compete: seat 5 matches by user and seat 2 by the channel number 7. With seat 5
  // sliced away, the number decides.
  const seats = [takenSeat(2, 'mali', 7), takenSeat(5, 'guest', 8)];
  expect(findVoiceRoomSeatForEnvelope(seats, roomEnvelope())?.seatIndex).toBe(5);
  expect(findVoiceRoomSeatForEnvelope(seats.slice(0, 1), roomEnvelope())?.seatIndex).toBe(2);
});

test('ends an entry as soon as another room is wanted, or none', () => {
  const first = beginRoomEntry();
  setPendingVoiceRoomJoin(' room-2 ', ' ');
  expect(first.isCurrent()).toBe(false);
  expect(getState()).toMatchObject({ pendingJoinRoomId: 'room-2', pendingJoinRoomCategory: null });

  const second = beginRoomEntry();
  // The blank category above was stored as null, and a missing one becomes null too. The same wish
  // is therefore already pending, and the call returns before it ends any entry.
  setPendingVoiceRoomJoin('room-2');
  expect(second.isCurrent()).toBe(true);
  clearActiveVoiceRoom();
  expect(second.isCurrent()).toBe(false);
});
