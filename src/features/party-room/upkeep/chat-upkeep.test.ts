/*
 * Drives the upkeep with fake time and checks how a room gets and keeps its chat. A test puts an
 * envelope into the shared room store, which the running upkeep reacts to, then moves the clock
 * and looks at the mocked chat and room services and at the chat lines in the store. The store
 * outlives a test, so the room is cleared before a new upkeep starts, and that upkeep is stopped
 * before real timers return.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { selectWhyNotWrite } from '../chat/writing';
import { clearActiveVoiceRoom, setActiveVoiceRoomEnvelope } from '../runtime/room';
import { useVoiceRoomRuntimeStore } from '../runtime/room-state';
import { roomEnvelope, roomSnapshot } from '../testing/room';
import { READY_CHAT, startTestUpkeep } from '../testing/upkeep';

let upkeep: ReturnType<typeof startTestUpkeep>;
const pass = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);
const getLines = () => useVoiceRoomRuntimeStore.getState().chatMessages.map(({ id }) => id);

beforeEach(() => {
  vi.useFakeTimers();
  for (const level of ['info', 'warn'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  clearActiveVoiceRoom();
  upkeep = startTestUpkeep();
});
afterEach(() => {
  upkeep.stop();
  // Stopping has to cancel whatever was scheduled. This is counted while the timers are still
  // fake, since real ones can't be counted.
  expect(vi.getTimerCount()).toBe(0);
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/** When a mock was called, in seconds since the first call of this. */
function timesOf(mock: { mockImplementation(run: () => Promise<never>): unknown }) {
  // The zero point is the moment of this call, so call it right before the step that sets the mock
  // going. The returned array goes on filling with later calls, and each of them fails.
  const start = Date.now();
  const times: number[] = [];
  mock.mockImplementation(async () => {
    times.push((Date.now() - start) / 1000);
    throw new Error('Offline');
  });
  return times;
}

it('waits longer after each failed connection, and starts over after a good one', async () => {
  const { chat } = upkeep;
  const times = timesOf(chat.connect);
  setActiveVoiceRoomEnvelope(roomEnvelope());
  await pass(100_000);
  // The gaps double from 2 s through 4 and 8 to 16 and then stay at 30, so the next attempt is due
  // at 120 s.
  expect(times).toEqual([0, 2, 6, 14, 30, 60, 90]);
  chat.connect.mockResolvedValue(undefined);
  // Takes the clock from 100 s to 120 s, just enough for the attempt that now succeeds.
  await pass(20_000);
  expect(getLines()).toEqual(['system:room-created:room-1', 'system:host-welcome:room-1:guest']);

  const later = timesOf(chat.connect);
  upkeep.invalidateChat();
  await pass(3000);
  // The second attempt follows after 2 s, not 30, so the good connection has reset the gap.
  expect(later).toEqual([0, 2]);
});

it('follows the room to another chat, and the user to another token', async () => {
  const { chat, rooms, change } = upkeep;
  const other = { ...READY_CHAT, chatRoomId: 'group-2', conversationId: 'group_group-2' };
  rooms.joinVoiceRoomChat.mockResolvedValue(other);
  setActiveVoiceRoomEnvelope(roomEnvelope());
  await pass(0);
  // The envelope's own chat, group-1, is not connected at all, because the answer to the join
  // already names group-2.
  expect(chat.connect.mock.calls).toEqual([[other]]);
  change({ accessToken: 'refreshed' });
  await pass(0);
  expect(chat.connect).toHaveBeenCalledTimes(2);
  // One entry for the change of chat and one for the change of token: the old chat is let go each
  // time, even group-1, which was not connected.
  expect(chat.disconnect.mock.calls.map(([{ chatRoomId }]) => chatRoomId)).toEqual(['group-1', 'group-2']);
});

it('shows one line for each beginning, and no welcome to the host', async () => {
  const snapshot = roomSnapshot({ room: { hostUserId: 'guest' } });
  setActiveVoiceRoomEnvelope({ ...roomEnvelope(), snapshot });
  await pass(0);
  upkeep.invalidateChat();
  await pass(0);
  expect(upkeep.chat.connect).toHaveBeenCalledTimes(2);
  // The chat has connected twice by now, but the line keeps its id and is not added again. The
  // welcome is missing because the host is the user, guest.
  expect(getLines()).toEqual(['system:room-created:room-1']);
});

it('asks for a chat that is not there yet, ever more seldom, and at once when it is said to be ready', async () => {
  const { rooms, chat, receive } = upkeep;
  const times = timesOf(rooms.joinVoiceRoomChat);
  setActiveVoiceRoomEnvelope(roomEnvelope({ chat: { status: 'pending' } }));
  await pass(95_000);
  // Nothing is asked at 0 s, as the envelope has just said that the chat is pending. After that
  // the gaps are those of a failing connection.
  expect(times).toEqual([2, 6, 14, 30, 60, 90]);
  rooms.joinVoiceRoomChat.mockResolvedValue(READY_CHAT);
  receive({ stream: 'chat', type: 'voice-room.chat.ready' });
  await pass(0);
  expect(chat.connect).toHaveBeenCalledTimes(1);
});

it.each([
  ['hidden', { chatHidden: true }, false],
  ['muted', {}, true],
])('lets whoever has come in while the chat was %s write as soon as they may', async (why, room, isMuted) => {
  const { rooms, chat, isMutedIn, receive } = upkeep;
  const getWhyNot = () => selectWhyNotWrite(useVoiceRoomRuntimeStore.getState());
  const closed = { ...READY_CHAT, canSend: false };
  rooms.joinVoiceRoomChat.mockResolvedValue(closed);
  isMutedIn.mockResolvedValue(isMuted);
  setActiveVoiceRoomEnvelope(roomEnvelope({ chat: closed, snapshot: { room } }));
  await pass(60_000);
  expect(getWhyNot()).toBe(why);
  // Counts what was asked in the first minute. The second minute must add nothing: a closed chat
  // waits for an event and is not polled.
  const asked = rooms.joinVoiceRoomChat.mock.calls.length;
  await pass(60_000);
  expect(rooms.joinVoiceRoomChat).toHaveBeenCalledTimes(asked);

  rooms.joinVoiceRoomChat.mockResolvedValue(READY_CHAT);
  receive(
    isMuted
      ? {
          stream: 'management',
          type: 'voice-room.management.updated',
          payload: { targetUserId: 'guest', kind: 'chat_mute', active: false },
        }
      : {
          stream: 'state',
          type: 'voice-room.state.room.changed',
          prevVersion: 5,
          nextVersion: 6,
          payload: { room: roomSnapshot().room },
        },
  );
  await pass(0);
  expect(getWhyNot()).toBeNull();
  // A single connection serves the whole test, before and after writing was allowed.
  expect(chat.connect).toHaveBeenCalledTimes(1);
});

it('says nothing in a room that the user has left meanwhile', async () => {
  const { chat } = upkeep;
  chat.connect.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  setActiveVoiceRoomEnvelope(roomEnvelope());
  await pass(500);
  // Falls in the middle of the connection's 1000 ms, which then succeeds for a room that is gone.
  // Neither a line nor a subscription may come of it.
  clearActiveVoiceRoom();
  await pass(1000);
  expect(getLines()).toEqual([]);
  expect(chat.subscribe).not.toHaveBeenCalled();
});
