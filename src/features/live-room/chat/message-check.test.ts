/*
 * Drives the check with 250 ids and a pretended server that can fail or change its mind, and
 * records each request with its time as well as each reported set.
 */
import { expect, test, vi } from 'vitest';
import { createMessageCheck } from './create-message-check';

test('asks for a hundred texts at a time, some time apart, and keeps the last good answer', async () => {
  vi.useFakeTimers({ now: 0 });
  let ids = Array.from({ length: 250 }, (_, number) => `m${number}`);
  let hiddenOnServer = ['m7'];
  let isDown = false;
  const asked: [at: number, count: number][] = [];
  const shown: string[][] = [];
  const start = createMessageCheck({
    getIds: () => ids,
    async read(part) {
      asked.push([Date.now(), part.length]);
      if (isDown) throw new Error('Down');
      return hiddenOnServer.filter((id) => part.includes(id));
    },
    onChange: (hidden) => shown.push([...hidden]),
  });

  const stop = start();
  await vi.advanceTimersByTimeAsync(1999);
  expect(asked).toEqual([
    [0, 100],
    [600, 100],
    [1200, 50],
  ]);
  isDown = true;
  // The first round took three requests, so the next begins at max(2000, 3 × 600) = 2000. Its
  // first request fails and the round is given up, which leaves four requests by 3999.
  await vi.advanceTimersByTimeAsync(2000);
  expect([asked.length, shown]).toEqual([4, [['m7']]]);

  stop();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(asked).toHaveLength(4);

  // What has left the chat stays as it was, and what is allowed again comes back.
  isDown = false;
  // m7 is no longer asked about and so stays hidden, while m8 is hidden and then allowed again.
  ids = ['m8'];
  hiddenOnServer = ['m8'];
  start();
  await vi.advanceTimersByTimeAsync(0);
  hiddenOnServer = [];
  await vi.advanceTimersByTimeAsync(2100);
  expect(shown.slice(1)).toEqual([['m7', 'm8'], ['m7']]);
});
