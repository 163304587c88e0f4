/*
 * Checks how long a claim holds, whom it binds and how many are kept, on a device store wiped
 * before each test.
 */
import { beforeEach, expect, it } from 'vitest';
import { wipeDevice } from '@/store/testing/device';
import { claimPushNotificationOpen as claim } from './open-claims';

const WEEK_MS = 7 * 86_400_000;

beforeEach(() => void wipeDevice());

// At exactly WEEK_MS the claim still holds, and one millisecond later it is free. Identities are
// trimmed, so ' a ' equals 'a' and a blank one is refused.
it('grants an open to each user once in a week', () => {
  expect([claim('a', 'lin', 0), claim(' a ', 'lin', WEEK_MS), claim('a', 'mei', 0)]).toEqual([
    true,
    false,
    true,
  ]);
  expect([claim('a', 'lin', WEEK_MS + 1), claim(' ', 'lin', 0)]).toEqual([true, false]);
});

// The loop makes 65 claims, so open-0 drops out. open-1 has to be asked first: granting open-0
// again would push open-1 out.
it('forgets the oldest claim beyond 64', () => {
  for (let open = 0; open <= 64; open++) claim(`open-${open}`, 'lin');
  expect([claim('open-1', 'lin'), claim('open-0', 'lin')]).toEqual([false, true]);
});
