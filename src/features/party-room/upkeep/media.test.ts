/*
 * Runs the upkeep against a mocked driver, socket and room service to check what happens to sound,
 * token, heartbeat, seat and music while a room is open. Tests change the store or the test state,
 * let fake time pass, and count the calls that follow. The sample user is guest, in seat 3 where a
 * test needs a speaker. As the store is shared, the room is cleared before each upkeep starts.
 */
import { afterEach, beforeEach, expect, it, test, vi } from 'vitest';
import { ApiError } from '@/services/api';
import {
  clearActiveVoiceRoom,
  minimizeActiveVoiceRoom,
  setActiveVoiceRoomEnvelope,
  setVoiceRoomRtcConnectionState,
  updateActiveVoiceRoomSnapshot,
  updateVoiceRoomSettings,
} from '../runtime/room';
import { useVoiceRoomRuntimeStore } from '../runtime/room-state';
import { roomEnvelope, roomSnapshot, takenSeat } from '../testing/room';
import { startTestUpkeep } from '../testing/upkeep';
import { resolveRtcTokenRefreshDelayMs } from './token-refresh';

let upkeep: ReturnType<typeof startTestUpkeep>;
const pass = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);
const ownSeat = takenSeat(3, 'guest', 7);
/**
 * Role and seat go together here: somebody seated is a broadcaster. The tests show such a user
 * coming back through enterVoiceRoom, and a listener through joinVoiceRoom.
 */
const seated = roomEnvelope({ rtcRole: 'broadcaster', snapshot: { seats: [ownSeat] } });

beforeEach(() => {
  vi.useFakeTimers();
  for (const level of ['info', 'warn'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  clearActiveVoiceRoom();
  upkeep = startTestUpkeep();
});
afterEach(() => {
  upkeep.stop();
  // A retry, heartbeat or token renewal that outlived the upkeep would show up here.
  expect(vi.getTimerCount()).toBe(0);
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test.each([
  [3600, 2_880_000],
  [600, 480_000],
  [120, 60_000],
  [30, 60_000],
])('renews a token of %i s after %i ms', (seconds, delay) => {
  // The long tokens are renewed after four fifths of their life: 600 s gives 480 s. For 120 s and
  // 30 s that would be 96 s and 24 s, but both are expected to wait 60 s.
  expect(resolveRtcTokenRefreshDelayMs(seconds)).toBe(delay);
});

it('leaves the old channel before it joins the new one, and all of it when the room ends', async () => {
  const steps: string[] = [];
  const { driver, chat, socket } = upkeep;
  // All three mocks write to one list, because separate call counts would not show the order
  // between driver and socket.
  driver.join.mockImplementation(() => void steps.push('join'));
  driver.leave.mockImplementation(() => void steps.push('leave'));
  socket.close.mockImplementation(() => steps.push('close'));
  setActiveVoiceRoomEnvelope(roomEnvelope());
  const elsewhere = { roomId: 'room-2', channelName: 'channel-2' };
  setActiveVoiceRoomEnvelope(roomEnvelope({ snapshot: { room: elsewhere } }));
  await pass(0);
  clearActiveVoiceRoom();
  // No time passes between clearing the room and this check, so leaving and closing have to happen
  // synchronously.
  expect(steps).toEqual(['join', 'leave', 'close', 'join', 'leave', 'close']);
  expect(chat.disconnect).toHaveBeenCalledTimes(2);
  expect(vi.getTimerCount()).toBe(0);
});

it('joins again every second while that fails, and no more once the room is gone', async () => {
  const { driver } = upkeep;
  driver.join.mockImplementation(() => {
    throw new Error('No engine');
  });
  setActiveVoiceRoomEnvelope(roomEnvelope());
  await pass(2500);
  // The attempts come at 0, 1000 and 2000 ms; the next would be due at 3000.
  expect(driver.join).toHaveBeenCalledTimes(3);
  clearActiveVoiceRoom();
  await pass(10_000);
  expect(driver.join).toHaveBeenCalledTimes(3);
});

it('ends the room of somebody who was put out while nothing reached them', async () => {
  const { rooms, texts, openPartyTab } = upkeep;
  setActiveVoiceRoomEnvelope(roomEnvelope());
  rooms.joinVoiceRoom.mockRejectedValue(
    new ApiError('Removed', { status: 403, code: 'VOICE_ROOM_TARGET_REMOVED' }),
  );
  setVoiceRoomRtcConnectionState('failed');
  await pass(60_000);
  // The refusal is final. A minute is ample time for another attempt, and none may come.
  expect(rooms.joinVoiceRoom).toHaveBeenCalledTimes(1);
  expect(useVoiceRoomRuntimeStore.getState().activeEnvelope).toBeNull();
  expect(texts).toEqual(['voiceRoom.toast.removedFromRoom']);
  expect(openPartyTab).toHaveBeenCalledTimes(1);
});

it('comes back after a failed connection, as who the user was and where the room was shown', async () => {
  const { driver, rooms } = upkeep;
  setActiveVoiceRoomEnvelope(seated);
  minimizeActiveVoiceRoom();
  rooms.enterVoiceRoom.mockResolvedValue({ ...seated, rtcToken: 'fresh' });
  setVoiceRoomRtcConnectionState('failed');
  // Passes no time but lets pending promises run, which is enough for recovery to leave the
  // channel. Its pause of 1000 ms has only begun.
  await pass(0);
  expect(driver.leave).toHaveBeenCalledTimes(1);
  setVoiceRoomRtcConnectionState('failed');
  await pass(1000);
  expect(rooms.enterVoiceRoom).toHaveBeenCalledTimes(1);
  expect(driver.join).toHaveBeenLastCalledWith(expect.objectContaining({ rtcToken: 'fresh' }));
  // One join from opening the room and one from the recovery, although the failure was reported
  // twice.
  expect(driver.join).toHaveBeenCalledTimes(2);
  expect(useVoiceRoomRuntimeStore.getState().presentation).toBe('minimized');

  setVoiceRoomRtcConnectionState('failed');
  // Half of the pause. The room then goes away, so neither a request nor a join may follow.
  await pass(500);
  clearActiveVoiceRoom();
  await pass(5000);
  expect(rooms.enterVoiceRoom).toHaveBeenCalledTimes(1);
  expect(driver.join).toHaveBeenCalledTimes(2);
});

it('renews its token in time, and tries again after a failure', async () => {
  const { driver, rooms } = upkeep;
  setActiveVoiceRoomEnvelope(roomEnvelope({ expiresInSeconds: 600 }));
  rooms.joinVoiceRoom.mockRejectedValueOnce(new Error('Offline'));
  rooms.joinVoiceRoom.mockResolvedValueOnce(roomEnvelope({ rtcToken: 'fresh', expiresInSeconds: 600 }));
  // The renewal at 480 s fails, and the next 30 s must contain the attempt that succeeds.
  await pass(480_000 + 30_000);
  expect(driver.syncEnvelope).toHaveBeenLastCalledWith(expect.objectContaining({ rtcToken: 'fresh' }));
  // The new token reaches the driver through syncEnvelope, without another join and so without a
  // break in the sound.
  expect(driver.join).toHaveBeenCalledTimes(1);
  await pass(479_000);
  // Together with the next step this fixes when the retry came. The new token also waits 480 s, so
  // a third request that is absent at 989 s and there at 990 s puts the retry at about 510 s.
  expect(rooms.joinVoiceRoom).toHaveBeenCalledTimes(2);
  await pass(1000);
  expect(rooms.joinVoiceRoom).toHaveBeenCalledTimes(3);
});

it('hands its heartbeat over in the background, and takes it back with one at once', async () => {
  const { driver, socket, chat, show } = upkeep;
  setActiveVoiceRoomEnvelope(seated);
  await pass(10_000);
  // Beats at 5 and 10 s, the seated interval.
  expect(socket.sendHeartbeat).toHaveBeenCalledTimes(2);
  show(false);
  const heartbeat = { intervalMs: 5000, roomId: 'room-1', websocketUrl: 'wss://room-1/access' };
  expect(driver.setBackgroundHeartbeat).toHaveBeenLastCalledWith(heartbeat);
  expect(driver.setAppActive).toHaveBeenLastCalledWith(false);
  await pass(60_000);
  // The count stands still for a minute because the driver's service has taken over. Beats from
  // both sides would be doubled.
  expect(socket.sendHeartbeat).toHaveBeenCalledTimes(2);

  show(true);
  await pass(0);
  expect(driver.setBackgroundHeartbeat).toHaveBeenLastCalledWith(null);
  // The third beat comes with the return itself, not 5 s later.
  expect(socket.sendHeartbeat).toHaveBeenCalledTimes(3);
  // Coming back leaves a chat alone that is still connected.
  expect(chat.connect).toHaveBeenCalledTimes(1);
});

it('goes on with its heartbeat in the background where no service would', async () => {
  const { driver, socket, state, show } = upkeep;
  state.hasHeartbeatService = false;
  setActiveVoiceRoomEnvelope(seated);
  show(false);
  await pass(10_000);
  // Without the service the upkeep's own interval has to go on, with beats at 5 and 10 s as in the
  // foreground.
  expect(socket.sendHeartbeat).toHaveBeenCalledTimes(2);
  expect(driver.setBackgroundHeartbeat).toHaveBeenLastCalledWith(null);
});

it('makes the seat follow the switch in a video room, but for the mute of the host', async () => {
  const { driver, rooms, change } = upkeep;
  const video = { mediaMode: 'video' as const };
  const inVideo = (seat: typeof ownSeat, stateVersion: number) =>
    roomSnapshot({ room: video, seats: [seat], stateVersion });
  rooms.muteVoiceRoomSeat.mockRejectedValue(new Error('Offline'));
  setActiveVoiceRoomEnvelope({ ...seated, snapshot: inVideo(ownSeat, 5) });
  change({ isMuted: true });
  await pass(60_000);
  // The first request and three retries, after which it gives up within the minute.
  expect(rooms.muteVoiceRoomSeat.mock.calls).toEqual(Array(4).fill(['room-1', 3, true]));

  // The failed requests left the seat unmuted in the snapshot, so switching back asks for nothing.
  // The fifth call comes from the next switch.
  change({ isMuted: false });
  rooms.muteVoiceRoomSeat.mockResolvedValue(inVideo({ ...ownSeat, muted: true }, 6));
  change({ isMuted: true });
  await pass(60_000);
  expect(rooms.muteVoiceRoomSeat).toHaveBeenCalledTimes(5);

  updateActiveVoiceRoomSnapshot(inVideo({ ...ownSeat, muted: true, hostMuted: true }, 7));
  change({ isMuted: false });
  expect(driver.setLocalAudioMuted).toHaveBeenCalledWith(true);
  // The user's switch is on again, but the mute of the host stands: no request tries to lift it.
  expect(rooms.muteVoiceRoomSeat).toHaveBeenCalledTimes(5);
});

it('plays the first chosen track for the host alone, also after a new connection', async () => {
  const { driver, rooms } = upkeep;
  const music = { backgroundMusicPlaying: true, appliedBackgroundMusicTrackIds: ['rain', 'sea'] };
  setActiveVoiceRoomEnvelope(seated);
  updateVoiceRoomSettings(music);
  // The user has a seat but is not the host, so the same settings start nothing.
  expect(driver.playBackgroundMusic).not.toHaveBeenCalled();

  clearActiveVoiceRoom();
  const hosted = { ...seated, snapshot: roomSnapshot({ room: { hostUserId: 'guest' } }) };
  rooms.enterVoiceRoom.mockResolvedValue(hosted);
  setActiveVoiceRoomEnvelope(hosted);
  updateVoiceRoomSettings(music);
  const request = { loopEnabled: true, trackUrls: ['https://music/rain'], volume: 0.68 };
  // Two tracks are chosen, but the request holds just the first, rain.
  expect(driver.playBackgroundMusic.mock.calls).toEqual([[request]]);
  setVoiceRoomRtcConnectionState('failed');
  await pass(1000);
  // The second start follows the join that recovery makes after its pause of 1000 ms.
  expect(driver.playBackgroundMusic).toHaveBeenCalledTimes(2);
});
