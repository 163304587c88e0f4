/*
 * Follows hang-ups that the server missed at first, with fake timers and a mocked request: when
 * they are asked again, what ends the asking, and what a newly opened window knows of them.
 */
import { onlineManager } from '@tanstack/react-query';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { z } from 'zod';
import { systemClock } from '@/core/time/clock';
import { createHangUpRecord } from '../testing/call-dependencies';
import { createHangUps } from './create-hang-ups';

const LOST = new Error('Network Error');

vi.mock('expo', () => ({}));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** A device, on which windows open and the app begins anew. */
function setUp() {
  const record = createHangUpRecord();
  const end = vi.fn(async () => ({}) as never);
  const onHeardLate = vi.fn();
  // Each call makes a new instance with its own memory and pause but the same record, so it can
  // stand for another window or for a restart.
  const open = () => createHangUps({ record, clock: systemClock, end, onHeardLate });
  return { open, end, onHeardLate };
}

test('asks until the server has answered, and at once when the network is back', async () => {
  const { open, end, onHeardLate } = setUp();
  end.mockRejectedValueOnce(LOST).mockRejectedValueOnce({ status: 503 }).mockRejectedValueOnce(LOST);
  const hangUps = open();
  await expect(hangUps.hangUp('s')).rejects.toBe(LOST);
  // The pauses are 2 and then 4 seconds, so the second and third requests fall at 2 and 6 seconds.
  // The next would wait 8 more.
  await vi.advanceTimersByTimeAsync(6000);
  expect([end.mock.calls.length, onHeardLate.mock.calls.length]).toEqual([3, 0]);
  onlineManager.setOnline(false);
  // The return of the network asks at once, without waiting for those 8 seconds.
  onlineManager.setOnline(true);
  await vi.advanceTimersByTimeAsync(0);
  expect([end.mock.calls.length, onHeardLate.mock.calls.length]).toEqual([4, 1]);
  // The session still counts as hung up here after the server has heard of it, and no timer is
  // left.
  expect([hangUps.isHungUp('s'), vi.getTimerCount()]).toEqual([true, 0]);
});

test.each([
  ['an end', () => Promise.resolve({} as never)],
  ['an end that the server has made itself', () => Promise.reject({ status: 409 })],
  ['an answer that can’t be read', async () => z.never().parse({})],
])('another window and the next start know of it until there is %s', async (_name, answer) => {
  const { open, end, onHeardLate } = setUp();
  // One failure is for the hang-up in the first window, the other for the first ensureHeard in the
  // next.
  end.mockRejectedValueOnce(LOST).mockRejectedValueOnce(LOST);
  await open()
    .hangUp('s')
    .catch(() => {});
  const next = open();
  expect([next.isHungUp('s'), next.isHungUp('other')]).toEqual([true, false]);
  await expect(next.ensureHeard('s')).rejects.toBe(LOST);
  end.mockImplementation(answer);
  await next.ensureHeard('s');
  // The window that asked remembers the session itself. A fresh one has only the record, from
  // which the answer has removed it.
  expect([onHeardLate.mock.calls.length, next.isHungUp('s'), open().isHungUp('s')]).toEqual([1, true, false]);
});
