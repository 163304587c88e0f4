/*
 * Tests when taps are sent and how many hearts a received event brings. The sender runs on fake
 * timers against a `send` that answers after 200 ms, and both the requests and the reports are
 * recorded.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import { createLikeSender } from './like-sender';
import { countReceivedLikes } from './received-likes';

// Starting at 0 lets `Date.now()` be read as the milliseconds since the test began.
beforeEach(() => void vi.useFakeTimers({ now: 0 }));
afterEach(() => vi.useRealTimers());

function openRoom({ answer }: { answer: 'onSuccess' | 'onError' }) {
  const sent: [at: number, count: number][] = [];
  const reports: (number | 'failed')[] = [];
  const likes = createLikeSender({
    liveID: 'live',
    clock: systemClock,
    async send(request) {
      sent.push([Date.now(), request?.count ?? 0]);
      setTimeout(() => request?.[answer]?.(new Error('Refused')), 200);
    },
    onSent: (count) => void reports.push(count),
    onFailed: () => void reports.push('failed'),
  });
  return { likes, sent, reports };
}

/**
 * Times count from the start of the test, not from the previous tap, and must not go down.
 */
async function tapAt(times: number[], tap: () => void) {
  for (const time of times) {
    await vi.advanceTimersByTimeAsync(time - Date.now());
    tap();
  }
}

// The tap at 50 is refused, and the one at 100 passes because the gap is measured from the
// accepted tap at 0. The taps at 100 and 300 wait for the answer at 200 plus the pause of 6000,
// and so leave together at 6200.
test('sends the first like at once and the next ones together, 6 seconds after the answer', async () => {
  const { likes, sent, reports } = openRoom({ answer: 'onSuccess' });
  await tapAt([0, 50, 100, 300], likes.tap);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(sent).toEqual([
    [0, 1],
    [6200, 2],
  ]);
  expect(reports).toEqual([1, 2]);
});

// The only report is the refusal at 200. The tap at 300 is still waiting out the pause when the
// room ends at 1300, so it is neither sent nor reported.
test('gives up likes that were refused, and those of a room that was left', async () => {
  const { likes, sent, reports } = openRoom({ answer: 'onError' });
  await tapAt([0, 300], likes.tap);
  await vi.advanceTimersByTimeAsync(1000);
  likes.end();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(sent).toEqual([[0, 1]]);
  expect(reports).toEqual(['failed']);
});

test.each([
  [{ totalLikesReceived: '7' }, 7],
  [JSON.stringify({ sender: '{"userID":"chen"}', data: { count: 2.9 } }), 2],
  [{ likeCount: 0 }, 3],
  [{ count: ' ' }, 3],
  [{ sender: { userID: 'lin' }, count: 5 }, 0],
  ['nonsense', 0],
])('%j brings Lin %i hearts', (event, hearts) => {
  expect(countReceivedLikes(event, 'lin')).toBe(hearts);
});
