/*
 * Pins down which stage state wins when several conditions hold at once. Each row changes a few
 * fields of one base input and names the state and uid that must come out.
 */
import { expect, test } from 'vitest';
import { createVideoRoomStageViewModel } from './stage-view-model';

/**
 * Unchanged, this gives 'video' with uid 7, so any other result comes from a row's own fields.
 */
const watching = {
  cameraEnabled: true,
  engineReady: true,
  lastError: null,
  remoteCameraOff: false,
  remotePresence: 'online',
  remoteVideoUid: 7,
  role: 'audience',
} as const;

// Rows with several fields test precedence: a host who is offline with the camera off must show as
// 'offline'.
test.each([
  ['the host’s picture', {}, 'video', 7],
  ['an error above all', { lastError: '1: x', remotePresence: 'offline', engineReady: false }, 'error', null],
  ['nothing before the engine', { engineReady: false, role: 'broadcaster' }, 'loading', null],
  ['one’s own picture', { role: 'broadcaster', remotePresence: 'offline' }, 'video', 0],
  ['one’s own closed camera', { role: 'broadcaster', cameraEnabled: false }, 'camera-off', null],
  ['that the host has gone', { remotePresence: 'offline', remoteCameraOff: true }, 'offline', null],
  ['that the host’s camera is off', { remoteCameraOff: true }, 'camera-off', null],
  ['nothing before the host is known', { remotePresence: 'unknown', remoteCameraOff: true }, 'loading', null],
] as const)('shows %s', (_, state, shown, canvasUid) => {
  expect(createVideoRoomStageViewModel({ ...watching, ...state })).toMatchObject({ state: shown, canvasUid });
});
