/*
 * Tests joining a live from the list and the short form of viewer counts. The native bridge is
 * replaced by the testing module, whose recorded calls are compared, and the permission question
 * is answered at once. The join's callbacks write to a log, so one comparison shows both what
 * happened and in which order.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { useToastStore } from '@/store/toast.store';
import { createLiveJoin } from '../attic/live-list/create-live-join';
import { formatViewerCount } from '../attic/live-list/format-viewer-count';
import { closeDevice } from '../devices/open-device';
import { loginStore } from '../session/login-store';
import { resetLiveSessionState } from '../session/resets';
import { holdNextCall, nativeCalls } from '../testing/native';
import { clearToasts } from '../toasts';

vi.mock('@/platform/live-bridge', () => import('../testing/native'));
vi.mock('@/platform/media/permissions', () => ({ askBeforeOpening: vi.fn(async () => {}) }));

const toast = () => useToastStore.getState().toast?.message;

// The toasts and the session state are shared by the tests, so they are reset each time, and the
// login is set after that.
beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
  clearToasts();
  resetLiveSessionState();
  loginStore.setState({ loginUserInfo: { userID: 'lin' } });
});

/**
 * "joining null" in the log marks the moment when no card is joining any more.
 */
function openList() {
  const log: string[] = [];
  const events = {
    onJoinSuccess: (liveID: string) => void log.push(`watches ${liveID}`),
    onJoinAsAnchor: (liveID: string) => void log.push(`hosts ${liveID}`),
  };
  const join = createLiveJoin(
    () => events,
    (liveID) => void log.push(`joining ${liveID}`),
  );
  return { log, join, reload: vi.fn() };
}

// The request for "other" comes while "own" is still joining, and leaves neither a native call nor
// a log entry. "hosts own" follows the opening of the camera and microphone.
test('brings a host back on air before the page opens, and enters nothing else meanwhile', async () => {
  const { log, join, reload } = openList();
  void join.asHost('own');
  void join.asViewer('other', reload);
  await vi.runAllTimersAsync();
  expect(nativeCalls()).toEqual(['joinLive', 'openLocalCamera', 'openLocalMicrophone']);
  expect(log).toEqual(['joining own', 'hosts own', 'joining null']);
});

test('frees the card when the devices were closed during the join', async () => {
  const { log, join, reload } = openList();
  // Holds back the answer to the join, so that the camera can be closed before it arrives. The log
  // then shows no "watches other".
  const answer = holdNextCall();
  void join.asViewer('other', reload);
  await closeDevice('camera')();
  answer();
  await vi.runAllTimersAsync();
  expect(log).toEqual(['joining other', 'joining null']);

  // Here the answer is a failure: it shows no toast, and the list is reloaded. The count of 1
  // covers both joins.
  holdNextCall()({ code: 1, message: 'Gone' });
  void join.asViewer('other', reload);
  await vi.runAllTimersAsync();
  expect([toast(), reload.mock.calls.length]).toEqual([undefined, 1]);
});

// 9999 is still written out, and shortening begins at 10,000. Chinese counts in units of ten
// thousand, so a million is 100 of them.
test.each([
  [9999, 'en', '9999'],
  [10_000, 'th', '10.0K'],
  [1_000_000, 'en', '1.0M'],
  [1_000_000, 'zh', '100.0万'],
])('%i viewers in %s', (count, language, text) => {
  expect(formatViewerCount(count, language)).toBe(text);
});
