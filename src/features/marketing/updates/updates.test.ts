/*
 * Drives the update follower through a fake WebSocket and fake timers, so waits of minutes pass at
 * once. Each test begins with one socket already made by beforeEach, and receive speaks as the
 * server through the newest one.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { queryClient } from '@/core/query-client';
import { followMarketingUpdates } from './follow-updates';

vi.mock('@/core/addresses/server-address', () => ({ buildApiWebSocketUrl: (path: string) => path }));
vi.mock('../content/owner', () => ({ currentMarketingOwner: () => 'lin:1', getAccessToken: () => 'token' }));
vi.mock('../inbox/inbox-clicks', () => ({ flushMarketingInboxClicks: async () => {} }));

let sockets: FakeSocket[];
class FakeSocket {
  /**
   * The faked clock starts at 0, so this is the time since following began.
   */
  openedAt = Date.now();
  close = vi.fn();
  onmessage?: (event: { data: string }) => void;
  onclose?: () => void;
  constructor() {
    sockets.push(this);
  }
}
const receive = (message: object) => sockets.at(-1)?.onmessage?.({ data: JSON.stringify(message) });

let stop: () => void;
beforeEach(() => {
  sockets = [];
  vi.useFakeTimers({ now: 0 });
  vi.stubGlobal('WebSocket', FakeSocket);
  stop = followMarketingUpdates('lin');
});
afterEach(() => {
  stop();
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('gives a silent socket ten seconds, and waits longer each time until one is ready', () => {
  // Seven handshakes of 10 seconds and waits of 91 seconds in all make 161, the moment the eighth
  // socket opens.
  vi.advanceTimersByTime(161_000);
  const waits = sockets
    .slice(1)
    .map(({ openedAt }, index) => openedAt - (sockets[index]?.openedAt ?? 0) - 10_000);
  expect(waits).toEqual([1000, 2000, 4000, 8000, 16_000, 30_000, 30_000]);

  receive({ type: 'ready' });
  // Passes without a new socket, as ready has ended the handshake limit. The close then leads to a
  // ninth after one second, which shows that the waits began anew.
  vi.advanceTimersByTime(60_000);
  sockets.at(-1)?.onclose?.();
  vi.advanceTimersByTime(1000);
  expect(sockets).toHaveLength(9);

  stop();
  // Covers the socket that the server closed as well: reconnect detaches it, and a later stop
  // finds it gone.
  expect(sockets.every(({ close }) => close.mock.calls.length === 1)).toBe(true);
  expect(vi.getTimerCount()).toBe(0);
});

test('heeds nothing before ready, and joins what is announced together', () => {
  const invalidate = vi.spyOn(queryClient, 'invalidateQueries');
  function refreshedAfter(...messages: object[]) {
    invalidate.mockClear();
    messages.forEach(receive);
    vi.advanceTimersByTime(150);
    // The channel is the last part of the key, after the three of the content root.
    return invalidate.mock.calls.map(([filters]) => filters?.queryKey?.[3]);
  }
  const nudge = { type: 'content_available', channel: 'popup' };
  expect(refreshedAfter(nudge)).toEqual([]);
  expect(refreshedAfter({ type: 'ready' })).toEqual(['in_app', 'popup']);
  // Two nudges give one refetch. A repeated ready is ignored, or in_app would be listed too.
  expect(refreshedAfter(nudge, nudge, { type: 'ready' })).toEqual(['popup']);
});
