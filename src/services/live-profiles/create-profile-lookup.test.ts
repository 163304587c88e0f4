/*
 * Runs the lookup on fake timers that start at 0 and records when each batch left and with which
 * ids. `answer` plays the server and is replaced within a test to know nobody, fail or take its
 * time. The timers have to be run before a lookup can settle, since even the first batch leaves
 * through one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import { createLiveProfileLookup } from './create-profile-lookup';

const idOf = (number: number) => number.toString(16).padStart(32, '0');
const profileOf = (id: string) => ({ providerUserId: id, displayName: `Name ${id}` }) as never;

let sent: { at: number; ids: string[] }[];
let answer: (ids: string[]) => Promise<{ profiles: never[] }>;
let lookUp: ReturnType<typeof createLiveProfileLookup>;

beforeEach(() => {
  vi.useFakeTimers({ now: 0 });
  sent = [];
  answer = async (ids) => ({ profiles: ids.map(profileOf) });
  lookUp = createLiveProfileLookup((ids) => {
    sent.push({ at: Date.now(), ids });
    return answer(ids);
  }, systemClock);
});

// 120 ids at 50 a batch give 50, 50 and 20. The answers come at once, so the batches start the
// full 1100 ms apart.
test('asks for many people in batches, one at a time and some time apart', async () => {
  const all = Promise.all(Array.from({ length: 120 }, (_, number) => lookUp(idOf(number))));
  await vi.runAllTimersAsync();
  expect(sent.map(({ at, ids }) => [at, ids.length])).toEqual([
    [0, 50],
    [1100, 50],
    [2200, 20],
  ]);
  expect((await all).map(({ profile }) => profile?.providerUserId)).toEqual(
    Array.from({ length: 120 }, (_, number) => idOf(number)),
  );
});

test('whoever is unknown has no profile, and a failed batch fails only its own', async () => {
  answer = async () => ({ profiles: [] });
  const unknown = lookUp(idOf(1));
  await vi.runAllTimersAsync();
  await expect(unknown).resolves.toEqual({ profile: null });

  // Rejects with a string, which the lookup replaces with an Error of its own.
  answer = () => Promise.reject('down');
  const failed = lookUp(idOf(1));
  expect(lookUp(idOf(1))).toBe(failed);
  // Attached before the timers run, or the rejection would come with nobody handling it.
  const checked = expect(failed).rejects.toThrow('Profile lookup failed');
  await vi.runAllTimersAsync();
  await checked;

  answer = async (ids) => ({ profiles: ids.map(profileOf) });
  // The failure has closed the earlier request, so the same id is asked for anew.
  const again = lookUp(idOf(1));
  await vi.runAllTimersAsync();
  await expect(again).resolves.toMatchObject({ profile: { providerUserId: idOf(1) } });
});

test('nobody who has left the screen is asked for, and a late answer for them changes nothing', async () => {
  const waiting = new AbortController();
  const cancelled = expect(lookUp(idOf(1), waiting.signal)).rejects.toMatchObject({ name: 'AbortError' });
  // Aborted before the timer fires: the id stops waiting and, being the last one, takes the timer
  // with it.
  waiting.abort();
  await cancelled;
  await vi.runAllTimersAsync();
  expect(sent).toEqual([]);

  const flying = new AbortController();
  answer = async (ids) => {
    await systemClock.wait(500);
    return { profiles: ids.map(profileOf) };
  };
  const gone = expect(lookUp(idOf(2), flying.signal)).rejects.toMatchObject({ name: 'AbortError' });
  await vi.advanceTimersByTimeAsync(100);
  flying.abort();
  // The first batch is under way until 500 ms, and its answer must not settle this new request.
  // That one waits for a batch of its own, hence two batches with the same id.
  const anew = lookUp(idOf(2));
  await gone;
  await vi.runAllTimersAsync();
  await expect(anew).resolves.toMatchObject({ profile: { providerUserId: idOf(2) } });
  expect(sent.map(({ ids }) => ids)).toEqual([[idOf(2)], [idOf(2)]]);
});
