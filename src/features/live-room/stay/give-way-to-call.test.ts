/*
 * Runs the give-way path against the presentation store and the media claim themselves, with faked
 * timers for the thirty-second wait. A test enters a room through one helper, asks for a call,
 * then changes the room, the user or the clock and looks at how the promise ends. Session and
 * claim outlive a test, so the teardown releases both.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type BusinessLiveMediaOwner, claimBusinessLiveMedia } from '@/features/microphone/public/live-claim';
import { signInAs } from '@/store/testing/device';
import {
  activateBusinessLive,
  businessLiveExitFailed,
  clearBusinessLive,
  openBusinessLive,
  useBusinessLivePresentation,
} from '../presentation/business-live.store';
import { prepareBusinessLiveForRealtimeCall } from './give-way-to-call';

const state = useBusinessLivePresentation.getState;
const busy = { status: 409, code: 'MASTER_LIVE_HOST_BUSY' };
const stillThere = { status: 409, code: 'MASTER_LIVE_PARTICIPATION_ACTIVE' };
let endClaim = () => {};

function enter(kind: 'anchor' | 'audience', role: BusinessLiveMediaOwner['role'], isActive = true) {
  openBusinessLive({ accountId: 'me', kind, roomId: 'r', sessionId: 's' });
  endClaim = claimBusinessLiveMedia({ accountId: 'me', role });
  const key = state().session?.key ?? 0;
  if (isActive) activateBusinessLive(key);
  return key;
}

beforeEach(() => {
  vi.useFakeTimers();
  signInAs('me');
});
afterEach(() => {
  endClaim();
  clearBusinessLive(state().session?.key ?? 0);
});

test('a viewer leaves once for all calls, which wait until the media are free', async () => {
  await prepareBusinessLiveForRealtimeCall();
  const key = enter('audience', 'audience');
  // Both calls start in the same tick, so an exitRequest of 1 shows that the second joined the
  // first one's exit.
  const both = Promise.all([prepareBusinessLiveForRealtimeCall(), prepareBusinessLiveForRealtimeCall()]);
  const done = vi.fn();
  void both.then(done);
  expect(state()).toMatchObject({ phase: 'exiting', exitRequest: 1 });
  clearBusinessLive(key);
  // The session is gone but the claim is still held, and 29 seconds stay below the 30-second
  // limit, so the call must still be pending.
  await vi.advanceTimersByTimeAsync(29_000);
  expect(done).not.toHaveBeenCalled();
  endClaim();
  await both;
});

test.each<[string, object, (key: number) => unknown]>([
  ['the room stays', stillThere, () => vi.advanceTimersByTimeAsync(30_000)],
  ['leaving fails', stillThere, businessLiveExitFailed],
  [
    'another user is there',
    stillThere,
    (key) => {
      signInAs('other');
      clearBusinessLive(key);
    },
  ],
])('refuses the call when %s', async (_, refusal, happen) => {
  const key = enter('audience', 'audience');
  // Catching at once turns the refusal into a value, as the promise may reject while happen is
  // still running.
  const call = prepareBusinessLiveForRealtimeCall().catch((error) => error);
  await happen(key);
  expect(await call).toMatchObject(refusal);
});

test.each([
  ['anchor', 'host', true, busy],
  ['audience', 'preparing', false, busy],
  ['audience', 'audience', false, stillThere],
] as const)('leaves an %s alone whose part is "%s"', async (kind, role, isActive, refusal) => {
  enter(kind, role, isActive);
  // Comparing the state by identity shows that the refusal replaced nothing in the store.
  const before = state();
  await expect(prepareBusinessLiveForRealtimeCall()).rejects.toMatchObject(refusal);
  expect(state()).toBe(before);
});
