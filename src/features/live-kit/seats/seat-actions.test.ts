/*
 * Checks which actions are offered for a seat, and what switching one's own device does. The first
 * table compares text keys alone, in order. The other tests run the real switching code against a
 * test bridge, and look at the toast shown or at the native calls made.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { loadLiveTexts } from '@/i18n';
import { useToastStore } from '@/store/toast.store';
import { DeviceStatusCode } from '../devices/device-types';
import { holdNextCall, nativeCalls } from '../testing/native';
import { clearToasts } from '../toasts';
import { listSeatActions } from './list-seat-actions';
import { switchOwnDevice } from './switch-device';

// Vitest hoists this above the imports, so the modules under test load the test bridge and not the
// platform's.
vi.mock('@/platform/live-bridge', () => import('../testing/native'));

// The toast test compares English wording, so the texts must be loaded before it runs.
beforeAll(loadLiveTexts);

const { ON, OFF } = DeviceStatusCode;

test.each([
  [
    'a host on their own seat',
    true,
    true,
    ON,
    ['liveRoom.mute', 'settings.muteVideo', 'liveStreamAction.flipCamera'],
  ],
  [
    'a host on a guest’s seat',
    true,
    false,
    ON,
    ['liveRoom.mute', 'settings.disableVideo', 'coGuest.disconnectCoGuest'],
  ],
  [
    'a guest on their own seat',
    false,
    true,
    OFF,
    ['settings.openAudio', 'settings.openCamera', 'coGuest.disconnect'],
  ],
  ['a viewer', false, false, ON, ['coGuest.disconnect']],
])('what %s is offered', (_case, isAnchorMode, isSelf, status, labels) => {
  // Both devices share one status, so a row with ON expects the mute and the close wording
  // together.
  const user = { userID: 'guest', microphoneStatus: status, cameraStatus: status };
  expect(listSeatActions({ isAnchorMode, isSelf }, user).map(({ label }) => label)).toEqual(labels);
});

test.each(['microphone', 'camera'] as const)('says that the own %s is still on', async (device) => {
  clearToasts();
  // The answer is given before the call is made: the next native call is then refused with code 1.
  holdNextCall()({ code: 1, message: 'Refused' });
  const user = { userID: 'lin', microphoneStatus: ON, cameraStatus: ON };
  await switchOwnDevice('live', device, user, true);
  expect(useToastStore.getState().toast?.message).toBe('Operation failed');
});

test('opens a microphone that is closed before it is unmuted', async () => {
  // Calls of earlier tests may be in the list already, so only those added after this point are
  // compared.
  const before = nativeCalls().length;
  await switchOwnDevice(
    'live',
    'microphone',
    { userID: 'lin', microphoneStatus: OFF, cameraStatus: ON },
    true,
  );
  expect(nativeCalls().slice(before)).toEqual(['openLocalMicrophone', 'unmuteMicrophone']);
});
