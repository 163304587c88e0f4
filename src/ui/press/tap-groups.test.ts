/*
 * Checks how takeTap tells a second tap, by touch times or, failing those, by the rest timer.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { takeTap } from './tap-groups';

beforeEach(() => void vi.useFakeTimers());

test.each([
  ['a busy device hands over late', 600, [1000, 1150], false],
  ['follows after a while, both handed over at once', 0, [2000, 2500], true],
  ['has no time of its own', 300, [undefined, undefined], false],
  ['has no time of its own, and follows after a while', 500, [3000, undefined], true],
])('a tap that %s', (_, laterMs, [first, second], isTaken) => {
  // The groups outlive a test, so each row uses its own title as group.
  const group = String(_);
  expect(takeTap(group, first)).toBe(true);
  vi.advanceTimersByTime(laterMs);
  expect(takeTap(group, second)).toBe(isTaken);
});
