/*
 * Feeds realtime events to a running upkeep and checks what becomes of the room, the user's role,
 * the messages shown and the requests sent. Events go in through receive and act on the shared
 * store, mostly within the same call; tests that depend on an answer from the mocked room service
 * let promises run first. State events carry a version step, which must follow on from the
 * snapshot for the change to be applied directly.
 */
import { afterEach, beforeEach, expect, it, test, vi } from 'vitest';
import { ApiError } from '@/services/api';
import {
  clearActiveVoiceRoom,
  markPendingSelfVoiceRoomSeatLeave,
  minimizeActiveVoiceRoom,
  setActiveVoiceRoomEnvelope,
} from '../runtime/room';
import { getActiveRoom, useVoiceRoomRuntimeStore } from '../runtime/room-state';
import { roomEnvelope, roomSnapshot, takenSeat } from '../testing/room';
import { startTestUpkeep } from '../testing/upkeep';

let upkeep: ReturnType<typeof startTestUpkeep>;
const pass = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);
/**
 * Taken out once, but it returns the current state at every call.
 */
const { getState } = useVoiceRoomRuntimeStore;

/**
 * Makes one step of the state stream: change(7) leads from version 7 to 8. Other tests begin with
 * 5, which follows on from the sample room, so a higher number leaves a gap.
 */
const change = (prevVersion: number, payload: object = {}, type = 'counts.changed') => ({
  stream: 'state',
  type: `voice-room.state.${type}`,
  prevVersion,
  nextVersion: prevVersion + 1,
  payload,
});
/**
 * Carries a whole room with its status set to closed, so close(5) leaves the room at version 6.
 */
const close = (prevVersion: number) =>
  change(prevVersion, { room: { ...roomSnapshot().room, status: 'closed' } }, 'room.closed');
const reopen = { stream: 'state', type: 'voice-room.state.room.reopened' };
/**
 * A room that opens again keeps its id but has a new creation time and channel, by which the tests
 * can tell it from the closed one.
 */
const reopened = { createdAt: '2026-03-01T21:00:00.000Z', channelName: 'channel-2' };

beforeEach(() => {
  vi.useFakeTimers();
  for (const level of ['info', 'warn'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  clearActiveVoiceRoom();
  upkeep = startTestUpkeep();
});
afterEach(() => {
  upkeep.stop();
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it('reads the room again once, however many changes are missing', async () => {
  const { rooms, receive } = upkeep;
  setActiveVoiceRoomEnvelope(roomEnvelope());
  // Version 9 is where change(8) leads, so this single reading covers both events.
  rooms.getVoiceRoom.mockResolvedValue(roomSnapshot({ stateVersion: 9, audienceCount: 12 }));
  receive(change(7));
  receive(change(8));
  await pass(0);
  // The second event arrives while the first reading is under way and must join it instead of
  // starting its own.
  expect(rooms.getVoiceRoom).toHaveBeenCalledTimes(1);
  expect(getState().activeEnvelope?.snapshot.audienceCount).toBe(12);
});

test.each([
  ['blocked', 'voiceRoom.toast.removedByBlock'],
  ['removed', 'voiceRoom.toast.removedFromRoom'],
])('ends the room of a user who was %s', (reason, text) => {
  const { texts, openPartyTab, receive, driver } = upkeep;
  setActiveVoiceRoomEnvelope(roomEnvelope());
  const left = { stream: 'presence', type: 'voice-room.presence.user.left' };
  // The same event about somebody else comes first, and must leave the room alone.
  receive({ ...left, payload: { userId: 'mali', reason } });
  expect(getActiveRoom()).not.toBeNull();
  receive({ ...left, payload: { userId: 'guest', reason } });
  expect(getActiveRoom()).toBeNull();
  expect(driver.leave).toHaveBeenCalledTimes(1);
  expect(openPartyTab).toHaveBeenCalledTimes(1);
  expect(texts).toEqual([text]);
});

it('leaves whoever is on another page there when their room ends, and says so', () => {
  const { state, texts, openPartyTab, receive } = upkeep;
  state.isInView = false;
  setActiveVoiceRoomEnvelope(roomEnvelope());
  receive(close(5));
  setActiveVoiceRoomEnvelope(roomEnvelope({ snapshot: { room: reopened, stateVersion: 8 } }));
  receive({
    stream: 'presence',
    type: 'voice-room.presence.user.left',
    payload: { userId: 'guest', reason: 'removed' },
  });
  // Both endings are announced wherever the user is. Only the move to the party tab depends on the
  // room being in view.
  expect(texts).toEqual(['voiceRoom.ended.voiceTitle', 'voiceRoom.toast.removedFromRoom']);
  expect(openPartyTab).not.toHaveBeenCalled();
});

it('ends a room that the server no longer knows', async () => {
  const { rooms, texts, socket, failToConnect } = upkeep;
  setActiveVoiceRoomEnvelope(roomEnvelope());
  // A server that is down says nothing about the room, so 503 must not end it; the 404 below does.
  rooms.getVoiceRoom.mockRejectedValueOnce(new ApiError('Down', { status: 503 }));
  failToConnect();
  await pass(0);
  expect(getActiveRoom()).not.toBeNull();
  rooms.getVoiceRoom.mockRejectedValueOnce(new ApiError('Gone', { status: 404 }));
  failToConnect();
  await pass(0);
  expect(getActiveRoom()).toBeNull();
  // One close for both failures, made when the room ends.
  expect(socket.close).toHaveBeenCalledTimes(1);
  expect(texts).toEqual(['voiceRoom.ended.voiceTitle']);
});

test.each([
  ['the host takes it', {}, false, ['voiceRoom.toast.removedFromMic']],
  ['they leave it', {}, true, []],
  ['they are banned from it', { reason: 'mic_banned', targetUserId: 'guest' }, false, []],
])('goes back to the audience when a seat is lost because %s', async (_, payload, isOwnChoice, told) => {
  const { rooms, texts, receive } = upkeep;
  const seats = [takenSeat(3, 'guest', 7)];
  setActiveVoiceRoomEnvelope(roomEnvelope({ rtcRole: 'broadcaster', snapshot: { seats } }));
  // Has to be marked before the event arrives, because the event alone looks the same as a removal
  // by the host.
  if (isOwnChoice) markPendingSelfVoiceRoomSeatLeave('room-1', 3);
  // The seats in the payload are those of the sample room, in which guest has none.
  receive(change(5, { ...payload, seats: roomSnapshot().seats }, 'seat.left'));
  await pass(0);
  // A seat is lost without a new envelope, so the room is joined once more to get the role of a
  // listener.
  expect(rooms.joinVoiceRoom).toHaveBeenCalledTimes(1);
  expect(getState().activeEnvelope?.rtcRole).toBe('audience');
  // Only a removal by the host is put into words as such. Somebody who left knows it, and a ban
  // must not be reported as a removal from the mic.
  expect(texts).toEqual(told);
});

it('comes back into a room that opens again, and leaves it if the user has gone on meanwhile', async () => {
  const { rooms, driver, state, receive } = upkeep;
  setActiveVoiceRoomEnvelope(roomEnvelope());
  minimizeActiveVoiceRoom();
  receive(close(5));
  expect(driver.leave).toHaveBeenCalledTimes(1);
  rooms.getVoiceRoom.mockResolvedValue(roomSnapshot({ room: reopened }));
  rooms.joinVoiceRoom.mockResolvedValue(roomEnvelope({ snapshot: { room: reopened, stateVersion: 8 } }));

  state.isInCall = true;
  receive(reopen);
  await pass(0);
  // A call keeps the user from being pulled back in; the event is dropped and the room isn't
  // joined.
  expect(rooms.joinVoiceRoom).not.toHaveBeenCalled();

  state.isInCall = false;
  state.isInView = false;
  // Fails once and then falls back to the answer set above, so the 2000 ms have to include a
  // retry.
  rooms.joinVoiceRoom.mockRejectedValueOnce(new Error('Offline'));
  receive(reopen);
  await pass(2000);
  expect(getActiveRoom()).toMatchObject({ status: 'open', channelName: 'channel-2' });
  // The room was minimized before it closed, and must not come back over whatever page the user is
  // on.
  expect(getState().presentation).toBe('minimized');
  expect(driver.join).toHaveBeenCalledTimes(2);

  receive(close(8));
  rooms.joinVoiceRoom.mockImplementationOnce(async () => {
    // The user goes away while the join is under way, yet the server answers it as a success.
    clearActiveVoiceRoom();
    return roomEnvelope({ snapshot: { room: reopened } });
  });
  receive(reopen);
  await pass(0);
  expect(getActiveRoom()).toBeNull();
  // The server now counts the user as present, so the late answer has to be followed by leaving.
  expect(rooms.leaveVoiceRoom).toHaveBeenCalledWith('room-1');
});

it('tells a room that the user has gone: to another, by signing out or for good, and not when it closes', () => {
  const { sendLeave, receive, change: changeState } = upkeep;
  setActiveVoiceRoomEnvelope(roomEnvelope());
  receive(close(5));
  clearActiveVoiceRoom();
  // A closed room needs no farewell, even when it is cleared afterwards.
  expect(sendLeave).not.toHaveBeenCalled();
  for (const roomId of ['room-1', 'room-2', 'room-3'])
    setActiveVoiceRoomEnvelope(roomEnvelope({ snapshot: { room: { roomId } } }));
  changeState({ isSignedIn: false });
  // Opening room-2 takes leave of room-1, opening room-3 takes leave of room-2, and signing out
  // takes leave of room-3.
  expect(sendLeave.mock.calls).toEqual([['room-1'], ['room-2'], ['room-3']]);
  changeState({ isSignedIn: true });
  clearActiveVoiceRoom();
  // After signing in again, clearing the room sends the fourth.
  expect(sendLeave).toHaveBeenCalledTimes(4);
});

it('tells of a restriction once, and only whom it concerns', () => {
  const { texts, receive } = upkeep;
  setActiveVoiceRoomEnvelope(roomEnvelope());
  const tell = (eventId: string, targetUserId: string, kind: string, active: boolean) =>
    receive({
      eventId,
      stream: 'management',
      type: 'voice-room.management.updated',
      payload: { targetUserId, kind, active },
    });
  tell('1', 'guest', 'chat_mute', true);
  // Delivered twice with the same event id, and told once.
  tell('1', 'guest', 'chat_mute', true);
  tell('2', 'mali', 'mic_ban', true);
  tell('3', 'guest', 'mic_ban', false);
  // The restriction of mali is passed over, and a lifted one is told as well, in words of its own.
  expect(texts).toEqual(['voiceRoom.toast.managementChatMuted', 'voiceRoom.toast.managementMicUnbanned']);
});

it('asks once more for the preview when somebody came while it was being read', async () => {
  const { rooms, receive } = upkeep;
  setActiveVoiceRoomEnvelope(roomEnvelope());
  // Both events arrive before any promise can run, so the second finds the first reading
  // unfinished.
  for (const userId of ['mali', 'guest']) {
    receive({
      stream: 'presence',
      type: 'voice-room.presence.user.entered',
      payload: { userId, userName: userId },
    });
  }
  await pass(0);
  // One reading for the first event and one more for the second, which the first answer may not
  // include.
  expect(rooms.getVoiceRoomAudiencePreview).toHaveBeenCalledTimes(2);
  const entered = getState().chatMessages.filter(({ id }) => id.startsWith('system:room-entered'));
  // The list has to match in length too, so this also says that the user's own entry makes no
  // line.
  expect(entered).toMatchObject([
    { senderUserId: 'mali', timestamp: Date.parse('2026-03-01T20:05:00.000Z') },
  ]);
});
