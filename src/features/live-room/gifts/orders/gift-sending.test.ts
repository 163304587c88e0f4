/*
 * Checks the timing of a gift whose payment is answered too late, with fake timers and a scripted
 * server. openSending sends one gift at once and records when the order was looked up, what the
 * SDK was asked to show, and the outcome. Tests only change the look-up's answer or the app's
 * activity and let time pass.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import { createGiftSending, type GiftOutcome } from './create-gift-sending';

const SECOND = 1000;
const inSeconds = (seconds: number) => new Date(Date.now() + seconds * SECOND).toISOString();
const gift = { giftId: 'moon', tencentGiftId: 'sdk-moon', tencentUnitCoins: 520, quantity: 1 as const };
const names = { roomId: 'room', sessionId: 'session', giftOrderId: 'order' };

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function openSending(answerAfterSeconds: number) {
  const activity = { isActive: true, listeners: new Set<() => void>() };
  /** When the order was looked up, in seconds after the start. */
  const asked: number[] = [];
  const startedAt = Date.now();
  const shown: string[] = [];
  // This status is none that ends the search, and it marks the order as settling, so the search
  // goes on without paying again.
  const server = { look: (): object => ({ status: 'processing' }) };
  const send = createGiftSending({
    clock: systemClock,
    activity: {
      isActive: () => activity.isActive,
      subscribe(listener) {
        activity.listeners.add(listener);
        return () => activity.listeners.delete(listener);
      },
    },
    getScope: () => ({ accountId: 'lin', apiBaseUrl: 'https://orlavo.example/api' }),
    async prepare() {
      await systemClock.wait(answerAfterSeconds * SECOND);
      // Counted from the answer, so the order itself is still valid. An answer after 31 seconds is
      // late only because of the limit of 30.
      return { ...names, expiresAt: inSeconds(20) } as never;
    },
    async query() {
      asked.push(Math.round((Date.now() - startedAt) / SECOND));
      return {
        ...names,
        ...gift,
        serverTime: inSeconds(0),
        expiresAt: inSeconds(20),
        ...server.look(),
      } as never;
    },
    report: vi.fn(),
    reports: { noteStart: () => true, noteResult: () => {} },
    onCharged: () => {},
    onBalanceUnknown: () => {},
  });
  const outcomes: GiftOutcome[] = [];
  const confirming: boolean[] = [];
  void send({
    roomId: 'room',
    request: { ...gift, sessionId: 'session', idempotencyKey: 'key' },
    async show() {
      shown.push('order');
      return 'shown';
    },
    onConfirming: (isConfirming) => confirming.push(isConfirming),
    signal: new AbortController().signal,
  }).then((outcome) => outcomes.push(outcome));
  // Listeners hear of both directions. On leaving, a pause is marked as over but holds on; on the
  // return it ends at once.
  function setActive(isActive: boolean) {
    activity.isActive = isActive;
    for (const listener of activity.listeners) listener();
  }
  const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * SECOND);
  return { server, asked, shown, outcomes, confirming, setActive, pass };
}

test('an answer that came too late is looked up before the SDK gets the gift', async () => {
  const { server, asked, shown, outcomes, confirming, pass } = openSending(31);
  // The look-up repeats the gift's own fields and leaves 20 seconds, so the order may still be
  // shown.
  server.look = () => ({ status: 'ready' });
  await pass(32);
  expect({ asked, shown, outcomes, confirming }).toEqual({
    asked: [31],
    shown: ['order'],
    outcomes: ['sent'],
    confirming: [true, false],
  });
});

test('looks twelve times, pauses in the background, and looks at once on the return', async () => {
  const { asked, shown, outcomes, setActive, pass } = openSending(31);
  await pass(31 + 16);
  // The waits after the looks are 1, 2, 4 and 8 seconds. The next look would be due at 56, but the
  // app leaves at 47.
  expect(asked).toEqual([31, 32, 34, 38, 46]);
  setActive(false);
  await pass(100);
  expect(asked).toHaveLength(5);
  setActive(true);
  await pass(60);
  // The return at 47 + 100 = 147 brings the sixth look at once, then one follows every 10 seconds.
  // The twelfth, at 207, has no wait after it.
  expect(asked.slice(5)).toEqual([147, 157, 167, 177, 187, 197, 207]);
  expect([outcomes, shown]).toEqual([['pending'], []]);
});
