/*
 * Checks how a viewer is let into a live room, with the server's answers played by a mocked
 * request. Each test queues answers or refusals, starts an admission through ask, lets the
 * promises settle, and then reads the store and the three callbacks. The request, the callbacks
 * and the isCurrent flag are shared by all tests, so they are reset before each one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ApiError } from '@/services/api';
import { createAdmission } from './create-admission';

vi.mock('@/platform/live-bridge', () => import('@/features/live-kit/testing/native'));

/**
 * It has no mediaMode and so counts as a video room, which is why the host is handed over with
 * 'video' further down.
 */
const ANSWER = {
  roomId: 'r',
  sessionId: 's',
  status: 'live',
  role: 'audience',
  binding: { providerRoomId: 'live', providerUserId: 'host' },
};
const VOICE = { version: 1, layout: 'standard', seatCount: 10, seatMode: 'apply', keepOwnerOnSeat: true };

const request = vi.fn();
const [onAdmitted, onHost, onDenied] = [vi.fn(), vi.fn(), vi.fn()];
/**
 * Read through a closure on each check, so a test can flip it while a request is still under way.
 */
let isCurrent = true;

/**
 * The reason code travels only inside data, beside a second copy of the code. A status of 429
 * replaces the usual 403 where tries have run out.
 */
const refusal = (code: string, reasonCode?: string, status = 403) =>
  new ApiError('No', { code, status, data: { code, reasonCode } });

function ask(isVoiceOnly = false) {
  const admission = createAdmission({
    accountId: 'me',
    roomId: 'r',
    sessionId: 's',
    isVoiceOnly,
    request,
    isCurrent: () => isCurrent,
    onAdmitted,
    onHost,
    onDenied,
  });
  return { ...admission, stop: admission.start(), read: admission.store.getState };
}
/**
 * A timer callback runs after the promise callbacks already queued, so the mocked request and all
 * that is chained to it have settled by then.
 */
const answered = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  // Resetting also drops queued and lasting answers, such as the mockResolvedValue in the last
  // test; clearing the calls alone would let them leak.
  vi.resetAllMocks();
  isCurrent = true;
});

test("a private room's password goes with all that is asked about the room, and stays nowhere else", async () => {
  request
    .mockRejectedValueOnce(refusal('LIVE_ROOM_PASSWORD_REQUIRED'))
    .mockRejectedValueOnce(refusal('LIVE_ROOM_PASSWORD_INVALID'))
    .mockRejectedValueOnce(refusal('LIVE_ROOM_ACCESS_DENIED', undefined, 429))
    .mockResolvedValueOnce(ANSWER);
  const { read, type, submitPassword } = ask();
  await answered();
  expect(read()).toMatchObject({ isPasswordAsked: true, passwordStatus: 'default', failure: null });
  type('111111');
  submitPassword();
  // The second press finds the status 'joining' and sends nothing. The list of passwords below
  // proves it: '111111' appears once.
  submitPassword();
  await answered();
  expect(read()).toMatchObject({ isPasswordAsked: true, password: '111111', passwordStatus: 'incorrect' });
  type('222222');
  submitPassword();
  await answered();
  // The code says access denied, but together with a password the 429 wins: the viewer stays at
  // the password prompt instead of being turned away.
  expect(read()).toMatchObject({ isPasswordAsked: true, passwordStatus: 'tooManyTries' });
  type('246810');
  submitPassword();
  await answered();
  expect(request.mock.calls.map(([, , password]) => password)).toEqual([
    undefined,
    '111111',
    '222222',
    '246810',
  ]);
  expect(read()).toMatchObject({
    isPasswordAsked: false,
    password: '',
    room: { feed: { accountId: 'me', roomId: 'r', sessionId: 's', password: '246810' }, liveID: 'live' },
  });
});

test.each([
  ['an ended room', refusal('LIVE_ROOM_SESSION_STALE'), { failure: 'business.ended' }, []],
  ['no answer', new ApiError('Down', {}), { failure: 'unavailable' }, []],
  [
    'a host who has blocked the viewer',
    refusal('LIVE_ROOM_ACCESS_DENIED', 'VOICE_ROOM_HOST_BLOCKED_REQUESTER'),
    { failure: null, room: null },
    [['party:voiceRoom.toast.removedByBlock']],
  ],
])('says what is wrong with %s', async (_case, error, state, denied) => {
  request.mockRejectedValueOnce(error);
  const { read } = ask();
  await answered();
  // For a blocked viewer the state stays as it was at the start, since onDenied takes over and no
  // failure is set.
  expect(read()).toMatchObject(state);
  expect(onDenied.mock.calls).toEqual(denied);
});

test.each([
  ['a voice room without its seats', false, { ...ANSWER, mediaMode: 'voice' }, 'unavailable', 0],
  ['a video room on a page for voices', true, ANSWER, 'unavailable', 0],
  ['a voice room', false, { ...ANSWER, mediaMode: 'voice', voiceConfig: VOICE }, null, 1],
])('%s', async (_case, isVoiceOnly, answer, failure, admitted) => {
  request.mockResolvedValueOnce(answer);
  const { read } = ask(isVoiceOnly);
  // A mismatch is thrown while the answer is being taken, inside the same try as the request, so
  // it ends as 'unavailable' just as a failed request does.
  await answered();
  expect([read().failure, onAdmitted.mock.calls.length]).toEqual([failure, admitted]);
});

test('hands the host over, and drops answers that come for nobody', async () => {
  request.mockResolvedValue({ ...ANSWER, role: 'host' });
  const { read, stop } = ask();
  await answered();
  expect([onHost.mock.calls, read().room]).toEqual([[['video']], null]);

  // Two ways to drop an answer: the first admission is stopped before its answer arrives, the
  // second is still running but no longer current. The count therefore stays at the one call from
  // above.
  ask().stop();
  ask();
  isCurrent = false;
  await answered();
  stop();
  expect(onHost).toHaveBeenCalledTimes(1);
});
