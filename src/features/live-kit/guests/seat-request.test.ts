/*
 * Runs seat requests against a fake native bridge, with permission given by hand. One list
 * collects status changes and the closing of the sheet, so their order is tested too.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { hybridBridgeProxy, nativeCalls } from '../testing/native';
import { createSeatRequests } from './create-seat-request';

vi.mock('@/platform/live-bridge', () => import('../testing/native'));

beforeEach(() => void vi.clearAllMocks());

function openSheet() {
  const events: string[] = [];
  // Does nothing until `beforeCoGuest` has run and put its `resolve` here.
  let allow: (isAllowed: boolean) => void = () => {};
  const requests = createSeatRequests();
  const request = {
    liveID: 'live',
    seatIndex: -1,
    beforeCoGuest: () =>
      new Promise<boolean>((resolve) => {
        allow = resolve;
      }),
    onStatusChange: (status: string, kind: string) => void events.push(`${status} ${kind}`),
    onSend: () => void events.push('closed'),
  };
  return {
    events,
    requests,
    press: (kind: 'video' | 'mic') => requests.apply(kind, request),
    allow: (isAllowed: boolean) => allow(isAllowed),
  };
}

test('sends the first of two quick requests, and tells its refusal', async () => {
  const { events, press, allow } = openSheet();
  hybridBridgeProxy.callAPI.mockResolvedValueOnce({ code: 100006, message: 'Not supported' });
  // `apply` runs without a pause up to its first `await`. So the first press has taken the lock
  // before the second one starts, and `allow` is already set on the next line.
  const sent = [press('video'), press('mic')];
  allow(true);
  await Promise.all(sent);
  // `apply` does not wait for the native answer, so the refusal's `IDLE` can come after both
  // promises have settled.
  await expect.poll(() => events).toEqual(['USER_APPLYING video', 'closed', 'IDLE video']);
  expect(nativeCalls()).toEqual(['applyForSeat']);
});

test.each([
  ['the viewer may not', false, false],
  ['the sheet was closed meanwhile', true, true],
])('sends nothing when %s', async (_case, isClosed, isAllowed) => {
  const { events, requests, press, allow } = openSheet();
  const asked = press('mic');
  if (isClosed) requests.forget();
  allow(isAllowed);
  await asked;
  expect([events, nativeCalls()]).toEqual([[], []]);
});
