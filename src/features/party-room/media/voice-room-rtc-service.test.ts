/*
 * Drives the voice room sound service against recorded engine calls and checks what it sends,
 * publishes and cleans up. Each test joins with an envelope, feeds engine events by hand, then
 * reads the call record, the runtime store or the mocked foreground service. Numeric answers set
 * on the engine make a call fail on purpose, which shows what survives a failure and what a second
 * attempt repeats. The store and the mocks are shared by the whole module, so they are reset
 * before each test, along with a new driver.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import {
  startVoiceRoomForegroundService as startService,
  stopVoiceRoomForegroundService as stopService,
} from '@/platform/foreground-service/voice-room';
import { CONNECTION_STATE, type RtcSpeaker } from '@/platform/rtc-engine/types';
import { clearActiveVoiceRoom } from '../runtime/room';
import { useVoiceRoomRuntimeStore } from '../runtime/room-state';
import { createTestEngines } from '../testing/engine';
import { roomEnvelope, takenSeat } from '../testing/room';
import { createVoiceRoomRtcService } from './voice-room-rtc-service';

vi.mock('expo', () => ({}));
// Mocks are hoisted above the imports, so the service already loads with these. They return
// promises, as async functions do, and record their arguments.
vi.mock('@/platform/foreground-service/voice-room', () => ({
  startVoiceRoomForegroundService: vi.fn(async () => {}),
  stopVoiceRoomForegroundService: vi.fn(async () => {}),
}));

const HEARTBEAT = { intervalMs: 5000, roomId: 'room-1', websocketUrl: 'ws://localhost/room' };
/**
 * The uid is the one given to the seat in seated, so events from this connection concern the
 * person who joined.
 */
const HERE = { channelId: 'channel-1', localUid: 7 };
/**
 * The seat argument overrides single fields of the taken seat. The envelope argument is spread
 * last, so a snapshot given there replaces this one, seats included.
 */
const seated = (seat: object = {}, envelope: object = {}) =>
  roomEnvelope({
    rtcRole: 'broadcaster',
    snapshot: { seats: [{ ...takenSeat(3, 'guest', 7), ...seat }] },
    ...envelope,
  });
const voice = (uid: number, volume: number, vad = 1): RtcSpeaker => ({ uid, volume, vad });
const room = () => useVoiceRoomRuntimeStore.getState();

let engines: ReturnType<typeof createTestEngines>;
let driver: ReturnType<typeof createVoiceRoomRtcService>;

beforeEach(() => {
  // The speaking ring is cleared by a timer, which the tests move by hand.
  vi.useFakeTimers();
  vi.spyOn(console, 'info').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  // Clears recorded calls but keeps the implementations, so the service mocks go on returning
  // promises.
  vi.clearAllMocks();
  clearActiveVoiceRoom();
  engines = createTestEngines();
  driver = createVoiceRoomRtcService(engines.create);
});

test.each([
  ['a seat', seated(), true],
  ['a muted seat', seated({ muted: true }), false],
  ['a seat that the host has muted', seated({ muted: true, hostMuted: true }), false],
  ['no seat', roomEnvelope({ rtcRole: 'broadcaster' }), false],
  ['the role of a listener', seated({}, { rtcRole: 'audience' }), false],
])('with %s, the microphone is open: %s', (_where, envelope, isOpen) => {
  driver.join(envelope);
  expect(engines.detailsOf('enableLocalAudio')).toEqual([[isOpen]]);
  expect(startService).toHaveBeenLastCalledWith(expect.objectContaining({ microphoneActive: isOpen }));
});

test('joins a session once, follows it, and leaves it before the next one', () => {
  driver.join(seated());
  expect(room().rtcConnectionState).toBe('connecting');
  engines.events().onJoinChannelSuccess(HERE);
  // Uid 7 was added before 3, yet the store is expected to hold them in ascending order.
  engines.events().onUserJoined(HERE, 3);
  expect(room()).toMatchObject({ rtcConnectionState: 'connected', connectedRtcUids: [3, 7] });

  // Drops the calls of the first join, so the list below holds just what the second one causes.
  engines.forget();
  driver.join(seated({}, { rtcToken: 'newer', rtcRole: 'audience' }));
  // Adds no call: the role of audience has already muted the microphone, and an unchanged mute
  // isn't sent again.
  driver.setLocalAudioMuted(true);
  expect(engines.calls).toEqual([
    ['renewToken', 'newer'],
    ['updateChannelMediaOptions', { clientRole: 'audience' }],
    ['enableLocalAudio', false],
    ['muteRecordingSignal', true],
  ]);

  engines.forget();
  driver.join(roomEnvelope({ snapshot: { room: { channelName: 'channel-2' } } }));
  const names = engines.namesOf();
  // The old engine has to be released before the next is created, so that two never hold the audio
  // at once.
  expect(names.indexOf('release')).toBeLessThan(names.indexOf('create'));
  expect(room()).toMatchObject({ rtcConnectionState: 'connecting', connectedRtcUids: [] });
});

test('a join that the engine refuses leaves nothing behind', () => {
  engines.answers.joinChannel = -7;
  expect(() => driver.join(seated())).toThrow('[voice-room][rtc] joinChannel failed with code -7');
  expect(engines.namesOf().at(-1)).toBe('release');
  expect(stopService).toHaveBeenCalledOnce();
  expect(room().rtcConnectionState).toBe('disconnected');
});

test('a mute that has failed is sent again', () => {
  driver.join(seated());
  // The first of the two mute calls succeeds and the second fails, which leaves the mute state
  // unknown.
  engines.answers.muteRecordingSignal = -1;
  expect(() => driver.setLocalAudioMuted(true)).toThrow('muteRecordingSignal');
  engines.forget();
  delete engines.answers.muteRecordingSignal;
  driver.setLocalAudioMuted(true);
  // Both calls are repeated, including the one that had gone through.
  expect(engines.namesOf()).toEqual(['enableLocalAudio', 'muteRecordingSignal']);
});

test('the ring goes to whoever speaks loudest, and stays for a moment', () => {
  driver.join(seated());
  const hear = (...speakers: RtcSpeaker[]) => {
    engines.events().onAudioVolumeIndication(HERE, speakers);
    return room().activeSpeakerRtcUid;
  };
  // A volume of 14 is too quiet for the ring and 15 is enough. Of two equally loud speakers the
  // first in the report gets it.
  expect(hear(voice(3, 14))).toBeNull();
  expect(hear(voice(3, 15), voice(4, 15))).toBe(3);
  expect(hear()).toBe(3);
  vi.advanceTimersByTime(799);
  // Uid 0 in a report means the local user, so the ring goes to 7. The new voice also cancels the
  // clearing that the silent report 799 ms earlier had started.
  expect(hear(voice(0, 90), voice(3, 20))).toBe(7);
  vi.advanceTimersByTime(500);
  hear();
  // The 800 ms count from the silent report, not from the last voice: 500 + 799 ms after that
  // voice the ring is still there, and one more millisecond removes it.
  vi.advanceTimersByTime(799);
  expect(room().activeSpeakerRtcUid).toBe(7);
  vi.advanceTimersByTime(1);
  expect(room().activeSpeakerRtcUid).toBeNull();

  driver.playBackgroundMusic({ trackUrls: ['a.mp3'], loopEnabled: true, volume: 1 });
  // While music plays, a local report without voice activity is passed over even at volume 90, so
  // uid 3 wins with 20. With activity the local user counts again.
  expect(hear(voice(0, 90, 0), voice(3, 20))).toBe(3);
  expect(hear(voice(0, 90))).toBe(7);
});

test('the service carries the heartbeat until the room is left', () => {
  driver.join(seated());
  driver.setBackgroundHeartbeat(HEARTBEAT);
  expect(startService).toHaveBeenLastCalledWith({
    roomTitle: 'Moon talk',
    microphoneActive: true,
    heartbeat: { ...HEARTBEAT, enabled: true },
  });
  vi.mocked(startService).mockClear();
  // An equal copy, not the same object: heartbeats are compared by content.
  driver.setBackgroundHeartbeat({ ...HEARTBEAT });
  expect(startService).not.toHaveBeenCalled();
  driver.leave();
  driver.join(seated());
  expect(startService).toHaveBeenLastCalledWith(expect.objectContaining({ heartbeat: null }));
});

test('a call gets the microphone only once the engine has let go of everything', async () => {
  // Without a room there is nothing to hand over, and the service isn't touched.
  await driver.leaveForRealtimeCall();
  expect(stopService).not.toHaveBeenCalled();

  driver.join(seated());
  engines.answers.leaveChannel = -2;
  await expect(driver.leaveForRealtimeCall()).rejects.toThrow('leaveChannel failed with code -2');
  expect(stopService).not.toHaveBeenCalled();
  delete engines.answers.leaveChannel;
  engines.forget();
  await driver.leaveForRealtimeCall();
  // The handler was already unregistered in the failed attempt, so the second one starts at
  // leaveChannel.
  expect(engines.namesOf()).toEqual(['leaveChannel', 'release']);
  expect(room().rtcConnectionState).toBe('disconnected');
});

test('captions come from the own channel only', () => {
  const handle = vi.fn();
  const data = Uint8Array.of(1);
  driver.join(seated());
  driver.setCaptionMessageHandler(handle);
  // Same uid and data, but another channel: dropped. The handler is given the uid and the data
  // without the stream id.
  engines.events().onStreamMessage({ ...HERE, channelId: 'channel-0' }, 9, 1, data);
  engines.events().onStreamMessage(HERE, 9, 1, data);
  expect(handle.mock.calls).toEqual([[9, data]]);
});

test('a lost connection empties the list of who is connected', () => {
  driver.join(seated());
  engines.events().onJoinChannelSuccess(HERE);
  // The own uid 7 goes as well, not just those of others.
  engines.events().onConnectionStateChanged(HERE, CONNECTION_STATE.failed, 0);
  expect(room()).toMatchObject({ rtcConnectionState: 'failed', connectedRtcUids: [] });
});
