/*
 * Runs the video room service against test engines that record calls by name and can be told to
 * refuse one through answers. Most cases start with joined, which takes a driver through a
 * reported join and then forgets the calls so far, so that the expectations see what came
 * afterwards. Results are read from the recorded calls and from the two real stores. The stores
 * are shared by all tests, while the engines and the driver are made anew for each.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import {
  startVoiceRoomForegroundService as startService,
  stopVoiceRoomForegroundService as stopService,
} from '@/platform/foreground-service/voice-room';
import { CONNECTION_STATE } from '@/platform/rtc-engine/types';
import { clearActiveVoiceRoom, setActiveVoiceRoomEnvelope } from '../runtime/room';
import { useVoiceRoomRuntimeStore } from '../runtime/room-state';
import { createTestEngines } from '../testing/engine';
import { roomEnvelope } from '../testing/room';
import { useVideoRoomMediaStore } from './video-room-media.store';
import { createVideoRoomRtcService } from './video-room-rtc-service';

vi.mock('expo', () => ({}));
vi.mock('@/platform/foreground-service/voice-room', () => ({
  startVoiceRoomForegroundService: vi.fn(async () => {}),
  stopVoiceRoomForegroundService: vi.fn(async () => {}),
}));

const HOST_UID = 100;
const HERE = { channelId: 'channel-1', localUid: HOST_UID };
const host = (parts: object = {}) => roomEnvelope({ rtcRole: 'broadcaster', selfRtcUid: HOST_UID, ...parts });
/**
 * The same channel, app and uid with another createdAt: one session to the driver, but a different
 * opening of the room.
 */
const reopened = host({ snapshot: { room: { createdAt: '2026-03-02T20:00:00.000Z' } } });
const media = () => useVideoRoomMediaStore.getState();
const connection = () => useVoiceRoomRuntimeStore.getState().rtcConnectionState;

let engines: ReturnType<typeof createTestEngines>;
let driver: ReturnType<typeof createVideoRoomRtcService>;

beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  // Drops the calls of earlier tests, or the checks on stopService and console.warn could pass on
  // an old one.
  vi.clearAllMocks();
  clearActiveVoiceRoom();
  engines = createTestEngines();
  driver = createVideoRoomRtcService(engines.create);
  driver.leave();
});

function joined(envelope = host()) {
  setActiveVoiceRoomEnvelope(envelope);
  driver.join(envelope);
  engines.events().onJoinChannelSuccess(HERE);
  engines.forget();
}

/**
 * What the engine was asked before it entered the channel, which is where a mute has to come.
 */
const namesBeforeJoin = () => engines.namesOf().slice(0, engines.namesOf().indexOf('joinChannel'));

// The reservation turns stopPreview into a no-op, so the join finds the engine of the same app
// still previewing. The second join comes before the engine has reported the first, and so merely
// renews the token.
test('a running preview is carried into the room', () => {
  const camera = { appId: 'app' };
  driver.startPreview(camera);
  expect(driver.reservePreviewHandoff()).toBe(true);
  driver.stopPreview();
  driver.join(host());
  driver.join(host({ rtcToken: 'newer' }));
  const names = engines.namesOf();
  for (const once of ['create', 'startPreview', 'joinChannel', 'renewToken'])
    expect(names.filter((name) => name === once)).toEqual([once]);
  expect(names).not.toContain('release');
});

test('what the host has switched off stays off after a recovery, and is forgotten with the room', () => {
  joined();
  driver.setMicrophoneMuted(true);
  driver.setCameraEnabled(false);
  driver.leave();
  engines.forget();
  driver.join(host({ rtcToken: 'newer' }));
  // A new engine starts with both mutes recorded as false, so the remembered choices lead to two
  // calls, both ahead of joinChannel.
  expect(namesBeforeJoin()).toEqual(expect.arrayContaining(['muteLocalAudioStream', 'muteLocalVideoStream']));
  expect(media()).toMatchObject({ microphoneMuted: true, cameraEnabled: false });

  driver.leave();
  driver.join(reopened);
  expect(media()).toMatchObject({ microphoneMuted: false, cameraEnabled: true });

  driver.setMicrophoneMuted(true);
  // Clearing the active room forgets the choices even when the very same envelope comes back.
  clearActiveVoiceRoom();
  setActiveVoiceRoomEnvelope(reopened);
  driver.leave();
  driver.join(reopened);
  expect(media()).toMatchObject({ microphoneMuted: false });
});

test('in the background no picture goes out, whatever the camera’s switch says', () => {
  joined();
  driver.setAppActive(false);
  driver.setCameraEnabled(false);
  driver.setAppActive(true);
  driver.setCameraEnabled(true);
  // Four changes make two calls. Going to the background mutes; the camera switched off and the
  // return leave the picture muted, so nothing is sent; switching the camera on unmutes.
  expect(engines.detailsOf('muteLocalVideoStream')).toEqual([[true], [false]]);

  engines.answers.muteLocalVideoStream = -1;
  expect(() => driver.setAppActive(false)).toThrow('Agora muteLocalVideoStream failed with code -1');
  delete engines.answers.muteLocalVideoStream;
  // The refused call threw before the mute or the app state was recorded, so the same request
  // isn't taken for a repetition and goes out again.
  driver.setAppActive(false);
  expect(engines.detailsOf('muteLocalVideoStream').at(-1)).toEqual([true]);
});

test('a released engine changes nothing any more', () => {
  joined();
  // Keeps hold of the handler, as an engine would that reports after its release.
  const late = engines.events();
  driver.leave();
  late.onJoinChannelSuccess(HERE);
  late.onError(1, 'late');
  late.onConnectionStateChanged(HERE, CONNECTION_STATE.connected, 0);
  expect(connection()).toBe('disconnected');
  expect(media()).toMatchObject({ connectionState: null, lastError: null });
});

test('a release that has failed is tried again before the next join', () => {
  joined();
  engines.answers.release = -3;
  driver.leave();
  expect(connection()).toBe('failed');
  expect(media().lastError).toBe('Agora engine cleanup pending: Agora release failed with code -3');
  // The broken engine is still held, so the join first tries its release again and refuses to
  // create a second engine beside it.
  expect(() => driver.join(host())).toThrow('Agora release failed before engine replacement');
  delete engines.answers.release;
  engines.forget();
  driver.join(host());
  // The other steps of the close went through the first time and aren't repeated.
  expect(engines.namesOf().slice(0, 2)).toEqual(['release', 'create']);
});

test('a call is refused when anything of the room may still run', async () => {
  joined();
  // The release itself succeeds here. One failed step before it is enough to refuse the call, yet
  // the engine is released and the service stopped all the same.
  engines.answers.stopPreview = -1;
  await expect(driver.leaveForRealtimeCall()).rejects.toThrow('before realtime call');
  expect(engines.namesOf()).toContain('release');
  expect(stopService).toHaveBeenCalled();
});

// Both joins throw. They differ in what remains: a broadcaster's preview was already running when
// joinChannel failed, a viewer had none to keep.
test.each([
  ['a host keeps their preview', host(), { connectionState: CONNECTION_STATE.failed, engineReady: true }],
  ['a viewer’s engine is released', roomEnvelope(), { connectionState: null, engineReady: false }],
])('after a refused join, %s', (_what, envelope, expected) => {
  engines.answers.joinChannel = -7;
  expect(() => driver.join(envelope)).toThrow('Agora joinChannel failed with code -7');
  expect(media()).toMatchObject(expected);
});

test('a refused change of role keeps the old one', () => {
  joined();
  engines.answers.updateChannelMediaOptions = -1;
  const demoted = host({ rtcRole: 'audience' });
  expect(() => driver.syncEnvelope(demoted)).toThrow('updateChannelMediaOptions');
  // The last startPreview is the rollback: the preview had been stopped before the engine refused
  // the new role.
  expect(engines.namesOf()).toEqual(['stopPreview', 'updateChannelMediaOptions', 'startPreview']);
  delete engines.answers.updateChannelMediaOptions;
  // The old role was kept, so the same envelope still counts as a change and is tried again.
  driver.syncEnvelope(demoted);
  expect(media()).toMatchObject({ cameraEnabled: false, microphoneMuted: true });
});

test('a viewer sees whether the host is there, and nobody else', () => {
  joined(roomEnvelope());
  const events = engines.events();
  events.onUserJoined(HERE, 3);
  expect(media().remotePresence).toBe('unknown');
  events.onUserJoined(HERE, HOST_UID);
  events.onFirstRemoteVideoFrame(HERE, HOST_UID);
  expect(media()).toMatchObject({ remotePresence: 'online', remoteVideoUid: HOST_UID });
  events.onUserOffline(HERE, 3);
  expect(media().remotePresence).toBe('online');
  events.onUserOffline(HERE, HOST_UID);
  expect(media()).toMatchObject({ remotePresence: 'offline', remoteVideoUid: null });
});

test('a refused notification leaves the picture alone', async () => {
  vi.mocked(startService).mockRejectedValueOnce(new Error('Not allowed'));
  joined();
  // The refusal arrives after joined has returned, hence the polling.
  await expect.poll(() => console.warn).toHaveBeenCalled();
  expect(media().lastError).toBeNull();
});
