/*
 * Runs a whole recharge against the till again and again, and breaks it at a different step each
 * time. `doors.around` wraps the steps, so a mishap can refuse one, lose its answer, delay it or
 * end the page there. After the damage the app is launched once more, and the accounts must
 * balance: what was paid is delivered once, to the right person, with nothing left open at the
 * store. The smaller tests cover a payment page that is cancelled or fails, and answers that come
 * late or are refusals.
 */
import type { PaymentProvider } from '@orlavo/shared-types/payment';
import { expect, test } from 'vitest';
import { ApiError } from '@/services/api';
import { CHEN, LIN } from '../../../../sandbox/people/seed';
import { openTill, settledAt, type Till } from './till';

interface Scene {
  till: Till;
  /** The step itself: a request, or a call of the store or a wallet. */
  act(): Promise<unknown>;
  /** Ends the page: the step never returns. */
  die(): Promise<never>;
  /**
   * Puts work off until the recharge has ended and the doors work again, but before the next
   * launch.
   */
  afterwards(work: () => unknown): void;
}

const SUCCESS = 'rechargeCompleted';
const BEING_CHECKED = 'restoreLater';
const lost = () => Promise.reject(new ApiError('Network Error', { code: 'ERR_NETWORK' }));

const MISHAPS: [string, (scene: Scene) => Promise<unknown>][] = [
  ['a step is refused', () => Promise.reject(new ApiError('Unavailable', { status: 503 }))],
  ['an answer is lost', ({ act }) => act().then(lost)],
  [
    'the network goes down under an answer',
    async ({ till, act }) => {
      // The step takes effect before its answer is lost. From here on the later steps fail too,
      // until the test puts the doors back.
      await act();
      till.doors.around = lost;
      return lost();
    },
  ],
  [
    'a step takes effect after its time-out',
    ({ act, afterwards }) => {
      // The request is carried out after its caller has given up on it. Its own failure is
      // swallowed, as nobody waits for it any more.
      afterwards(() => act().catch(() => {}));
      return Promise.reject(new ApiError('timeout', { code: 'ECONNABORTED' }));
    },
  ],
  ['the app is reloaded before a step', ({ die }) => die()],
  ['the app is reloaded after a step', ({ act, die }) => act().then(die)],
  [
    'somebody else signs in',
    async ({ till, act, afterwards }) => {
      // The step succeeds, but its answer reaches an app in which Chen is signed in. Chen must see
      // neither the message nor the coins, and cancels a purchase of his own, so that no second
      // payment blurs the count. Lin then comes back for the final launch.
      const answer = await act();
      till.signIn(CHEN);
      afterwards(async () => {
        await till.launch();
        expect([till.said(), till.account().shown]).toEqual([null, 0]);
        till.doors.choice = 'cancel';
        await till.recharge();
        till.doors.choice = 'pay';
        till.signIn(LIN);
      });
      return answer;
    },
  ],
];

/** What a recharge must survive. The test file puts `doors.around` around the requests too. */
export function testMoneyTable(channel: PaymentProvider) {
  test.each(MISHAPS)('delivers what was paid, unasked, when %s, at whichever step', async (_, mishap) => {
    // There is no upper bound: the loop ends with the first run that has fewer steps than
    // `strikesAt` needs, and so goes through unbroken.
    for (let strikesAt = 0; ; strikesAt++) {
      const till = await openTill(channel);
      const later: (() => unknown)[] = [];
      let taken = 0;
      let struck: string | undefined;
      const { around } = till.doors;
      await new Promise<void>((end, fail) => {
        const die = () =>
          new Promise<never>(() => {
            // Signing in afresh stands for the reload. The promise never settles, so the broken
            // recharge stays where it was, and `end` lets the test go on without it.
            till.signIn(LIN);
            end();
          });
        till.doors.around = (step, act) => {
          // Counts the steps from 0. With `strikesAt` 2, the first two pass, the third is struck,
          // and those after it pass again.
          if (taken++ !== strikesAt) return act();
          struck = step;
          return mishap({ till, act, die, afterwards: (work) => later.push(work) }) as ReturnType<typeof act>;
        };
        till.recharge().then(end, fail);
      });
      till.doors.around = around;

      const at = `step ${strikesAt}, ${struck}`;
      if (till.said() === SUCCESS) expect(till.account().delivered, at).toBe(1);
      // Once money has gone, the message must not tell the buyer that nothing happened, or they
      // would pay again.
      if (till.account().paid > 0)
        expect(till.said() ?? '', at).not.toMatch(/NotStarted|Unavailable|storePurchaseFailedGoogle/);
      for (const work of later) await work();

      await till.launch();
      const { paid } = till.account();
      // `paid` may be 0, if the step broke before the payment, or 1. A payment made twice gives 2
      // against an expected 1, and fails here.
      expect(till.account(), at).toEqual(settledAt(Math.min(paid, 1)));
      await till.recharge();
      // The next recharge must work as usual and add exactly one package, so nothing old blocks it
      // or is handed out in its place.
      expect([till.said(), till.account()], at).toEqual([SUCCESS, settledAt(paid + 1)]);
      // Guards against a table that tests nothing: a recharge with fewer than four steps fails
      // here.
      if (!struck) return expect(strikesAt).toBeGreaterThan(3);
    }
  });

  test.each([
    ['cancel', /^$/],
    ['fail', /^(storePurchase|nativePayment)Failed/],
  ] as const)('costs nothing after "%s" on the payment page', async (choice, message) => {
    const till = await openTill(channel);
    till.doors.choice = choice;
    await till.recharge();
    await till.launch();
    expect([till.said() ?? '', till.account()]).toEqual([expect.stringMatching(message), settledAt(0)]);
  });

  test('says that a late answer is being checked, and delivers once it has come', async () => {
    const till = await openTill(channel);
    till.sandbox.answerNextRecharge('received');
    await till.recharge();
    await till.launch();
    expect([till.said(), till.account()]).toMatchObject([BEING_CHECKED, { paid: 1, delivered: 0 }]);
    till.sandbox.settlePurchases();
    await till.launch();
    expect(till.account()).toEqual(settledAt(1));
  });

  test('brings no coins for a payment that the server refuses', async () => {
    const till = await openTill(channel);
    till.sandbox.answerNextRecharge('rejected');
    await till.recharge();
    await till.launch();
    // A refused payment doesn't count as paid, and must leave nothing unfinished at the store
    // either.
    expect([till.said(), till.account()]).toEqual([BEING_CHECKED, settledAt(0)]);
  });
}
