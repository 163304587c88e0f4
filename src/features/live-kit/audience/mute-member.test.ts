/*
 * Checks muteMember on both sides of its 15 seconds with fake timers: an answer after 3 is
 * announced once, one after 16 finds MUTE_TIMEOUT and isn't announced.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { holdNextCall } from '../testing/native';
import { muteMember } from './mute-member';

vi.mock('@/platform/live-bridge', () => import('../testing/native'));

beforeEach(() => void vi.useFakeTimers());

test.each([
  ['3 seconds', 3000, 'done', 1],
  ['16 seconds', 16_000, 'MUTE_TIMEOUT', 0],
])('a mute that is answered after %s', async (_case, delay, outcome, announced) => {
  const answer = holdNextCall();
  const onMuteCompleted = vi.fn();
  const muted = muteMember({ liveID: 'live', userID: 'lin', muted: true, onMuteCompleted }).then(
    () => 'done',
    (error: Error) => error.message,
  );
  await vi.advanceTimersByTimeAsync(delay);
  answer();
  // Lets the promises behind the answer run before the calls are counted.
  await vi.advanceTimersByTimeAsync(0);
  expect([await muted, onMuteCompleted.mock.calls.length]).toEqual([outcome, announced]);
});
