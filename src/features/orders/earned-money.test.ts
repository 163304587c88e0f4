/*
 * Runs withdrawals, consultations and bank account creation against a sandbox server and checks
 * that the money agrees wherever it is shown. Each test opens its own world, which signs in the
 * master, empties the shared query cache and loads the balance as a starting point. Results are
 * then compared with that start, both as the server reports them and, in some tests, as the cache
 * holds them. Prepared mishaps make single requests fail before or after the server has acted.
 */
import { buildUserEarningsRange } from '@orlavo/shared-types/user-earnings';
import { MutationObserver } from '@tanstack/react-query';
import { describe, expect, test } from 'vitest';
import { queryClient } from '@/core/query-client';
import { getMasterIncomeRange } from '@/features/master/public/service';
import { masterWithdrawalClient } from '@/features/master/public/withdrawal';
import { userEarningsWithdrawalClient } from '@/features/user-earnings/public/withdrawal';
import type { WithdrawalClient } from '@/features/withdrawal/public/client';
import { bankAccountCreation, historyPage, requestCreation } from '@/features/withdrawal/public/client';
import type { WithdrawalTexts } from '@/features/withdrawal/public/testing';
import { describeRequestFailure } from '@/features/withdrawal/public/testing';
import { openSandbox } from '@/services/testing/sandbox';
import { DAY_MS, MINUTE_MS } from '../../../sandbox/clock';
import type { Interception } from '../../../sandbox/interceptions';
import { CHEN, LIN } from '../../../sandbox/people/seed';
import { getMasterOrders, listMyOrders } from './server/orders.service';

/**
 * Stands in for the translator and returns the last part of a key, so 'a.b.submitFailed' reads
 * 'submitFailed' and the tests don't depend on wording.
 */
const lastOfKey = ((key: string) => key.split('.').at(-1)) as WithdrawalTexts;

/** A sandbox of its own, with Chen signed in and his balance in the cache, where no screen shows it. */
async function openWorld(client: WithdrawalClient = masterWithdrawalClient) {
  const { sandbox, become } = await openSandbox(CHEN);
  // The query client is shared between tests, so the previous world's balance must go first.
  queryClient.clear();

  const homeKey = [...client.queryScope, 'home', 'chen'];
  const home = async () => (await client.getHome('chen')).home;
  const before = await queryClient.fetchQuery({ queryKey: homeKey, queryFn: home });
  // How much the available balance has dropped since the start. Without data the result is NaN,
  // which equals no expected amount, so a poll goes on waiting.
  const takenOff = (now?: typeof before) =>
    Math.round(Number(before.availableAmount) - Number(now?.availableAmount));
  // Runs the real mutation options against the shared cache. It resolves to 'submitted' or to the
  // failure's message key, so a refused withdrawal doesn't reject.
  const withdraw = (amount: string) =>
    new MutationObserver(queryClient, requestCreation(client, 'chen'))
      .mutate({ amount, bankAccountId: before.bankAccounts[0]?.bankAccountId ?? '' })
      .then(
        () => 'submitted',
        (error) => describeRequestFailure(error, lastOfKey).message,
      );
  return { sandbox, become, home, homeKey, before, takenOff, withdraw };
}

describe.each([masterWithdrawalClient, userEarningsWithdrawalClient])('$source', (client) => {
  // The columns are title, amount, mishap, expected message and the amount taken off the balance.
  // With actFirst or loseAnswer the server has already made the withdrawal, so 200 is gone
  // although the app can't know the outcome.
  test.each<[string, string, Interception | null, string, number]>([
    ['goes through', '200', null, 'submitted', 200],
    ['is above what has matured', '1600', null, 'insufficientBalance', 0],
    [
      'is refused with a padded code',
      '200',
      { status: 409, body: { code: ' MASTER_WITHDRAW_CYCLE_LIMIT_REACHED ' } },
      'cycleLimitReachedNextMonth',
      0,
    ],
    [
      'is refused with an unknown code',
      '200',
      { status: 400, body: { code: 'toString' } },
      'submitFailed',
      0,
    ],
    [
      'meets a closed service',
      '200',
      { status: 503, body: { code: 'WITHDRAW_SERVICE_UNAVAILABLE' } },
      'serviceUnavailable',
      0,
    ],
    ['never arrives', '200', { cut: true }, 'outcomeUnknown', 0],
    ['loses its answer', '200', { loseAnswer: true }, 'outcomeUnknown', 200],
    ['is made, and then the server fails', '200', { actFirst: true, status: 500 }, 'outcomeUnknown', 200],
    ['is made too late for the answer', '200', { actFirst: true, status: 408 }, 'outcomeUnknown', 200],
    ['is made, and then held back', '200', { actFirst: true, status: 429 }, 'outcomeUnknown', 200],
    [
      'is made, with an unreadable answer',
      '200',
      { actFirst: true, status: 200, body: {} },
      'outcomeUnknown',
      200,
    ],
  ])('a withdrawal that %s', async (_, amount, mishap, told, taken) => {
    const { sandbox, home, homeKey, takenOff, withdraw } = await openWorld(client);
    if (mishap) sandbox.next('POST /**/withdraw/requests', mishap);
    expect(await withdraw(amount)).toBe(told);
    expect(takenOff(await home())).toBe(taken);
    // The cached balance has to reach the server's figure too; it is polled because the refresh
    // may finish after the mutation.
    await expect.poll(() => takenOff(queryClient.getQueryData(homeKey))).toBe(taken);
    const { items } = (await client.getHistory()).page;
    expect(items.filter(({ status }) => status === 'PENDING_PAYOUT')).toHaveLength(taken ? 1 : 0);
    if (told !== 'outcomeUnknown') return;
    // Asking again after an unknown outcome must take 200 in total, not 400: either the first
    // request never arrived, or the repeat is recognized as the same withdrawal.
    expect(await withdraw(amount)).toBe('submitted');
    expect(takenOff(await home())).toBe(200);
  });

  test('a payout that the bank sends back returns to the balance', async () => {
    const { sandbox, home, takenOff, withdraw } = await openWorld(client);
    sandbox.failNextPayout('Closed.');
    await withdraw('200');
    // The clock has to move for the payout to be settled; only then is the 200 back in the
    // balance.
    await sandbox.advanceClock(3 * MINUTE_MS);
    expect(takenOff(await home())).toBe(0);
    // The failed payout doesn't use up the cycle, so a new withdrawal is accepted. The completed
    // 60 does use it up for the client that requires an owner id, as the last check shows.
    expect(await withdraw('60')).toBe('submitted');
    await sandbox.advanceClock(3 * MINUTE_MS);
    expect(takenOff(await home())).toBe(60);
    expect((await client.getHistory()).page.items.slice(0, 2)).toMatchObject([
      { amount: '60.00', bankName: 'Maybank', userVisibleStatus: 'Completed', canShowFailedReason: false },
      { amount: '200.00', userVisibleStatus: 'Failed', failedReason: 'Closed.', canShowFailedReason: true },
    ]);
    expect(await withdraw('60')).toBe(client.requiresOwnerId ? 'cycleLimitReachedNextMonth' : 'submitted');
  });
});

// Counterpart to the repeat after an unknown outcome. Once the history has been loaded, the same
// amount counts as a new withdrawal, so 200 + 200 = 400 is taken.
test('what the history has shown is paid out again when it is asked for again', async () => {
  const client = userEarningsWithdrawalClient;
  const { sandbox, home, takenOff, withdraw } = await openWorld(client);
  sandbox.next('POST /**/withdraw/requests', { loseAnswer: true });
  expect(await withdraw('200')).toBe('outcomeUnknown');
  await queryClient.fetchQuery(historyPage(client));
  expect(await withdraw('200')).toBe('submitted');
  expect(takenOff(await home())).toBe(400);
});

// An answered consultation costs the client 50 and earns the master 35; an unanswered one is
// cancelled and moves nothing.
test.each([
  { isAnswered: true, status: 'completed', paid: 50, earned: 35 },
  { isAnswered: false, status: 'cancelled', paid: 0, earned: 0 },
])(
  'a $status consultation is the same in orders, income and balance',
  async ({ isAnswered, status, paid, earned }) => {
    const { sandbox, become, home, before } = await openWorld();
    const { startAt } = buildUserEarningsRange('today');
    // The end lies a day ahead, so that the consultation made during the test falls within the
    // range.
    const range = { startAt, endAt: new Date(Date.now() + DAY_MS).toISOString() };
    const income = async () => (await getMasterIncomeRange('chen', range)).summary.totalAmount;
    const [incomeBefore, coinsBefore] = [await income(), sandbox.coinsOf(LIN.phoneNumber)];

    const sessionId = sandbox.consult(LIN.phoneNumber, 'chen');
    // The master's message is what separates the completed case from the cancelled one.
    if (isAnswered) sandbox.writeInConsultation(CHEN.phoneNumber, sessionId, 'Wait for spring.');
    sandbox.closeConsultation(sessionId);

    const order = { masterChatSessionId: sessionId, status, amount: paid };
    expect(coinsBefore - sandbox.coinsOf(LIN.phoneNumber)).toBe(paid);
    expect((await getMasterOrders()).orders[0]).toMatchObject(order);
    expect((await income()) - incomeBefore).toBe(earned);
    // New earnings first appear as pending, while the available amount stays the same.
    expect(await home()).toMatchObject({
      availableAmount: before.availableAmount,
      pendingMaturityAmount: (Number(before.pendingMaturityAmount) + earned).toFixed(2),
    });

    // After 22 days the earnings have matured and count as available.
    await sandbox.advanceClock(22 * DAY_MS);
    become(CHEN);
    expect(Number((await home()).availableAmount)).toBe(Number(before.availableBeanBalance) + earned);
    // Orders are listed for whoever is signed in, so the client's view needs a change of user.
    become(LIN);
    expect((await listMyOrders('all'))[0]).toMatchObject(order);
  },
);

// A 405 makes the app try the second path, which adds a third account. A 500 ends the attempt
// after one request and leaves two accounts.
test.each([
  [405, ['POST /withdraw/bank-accounts', 'POST /master/withdraw/bank-accounts'], 3],
  [500, ['POST /withdraw/bank-accounts'], 2],
])('a new bank account that is answered %i', async (status, requests, accounts) => {
  const { sandbox, home, homeKey } = await openWorld();
  const account = {
    bankCode: 'RHB',
    bankName: 'RHB Bank',
    countryCode: 'MY',
    accountNumber: '1234567890',
  } as const;
  // Only the first path is intercepted, so the fallback request reaches the sandbox normally.
  sandbox.next('POST /withdraw/bank-accounts', { status });
  await new MutationObserver(queryClient, bankAccountCreation(masterWithdrawalClient))
    .mutate({ ...account, accountHolderName: ' Chen Guoliang ', mobileNumber: '+60123000002' })
    .catch(() => {});
  // The balance that nobody looks at is only marked.
  expect(sandbox.requests.slice(1)).toEqual(requests);
  // Only a successful creation marks the cached balance as outdated.
  expect(queryClient.getQueryState(homeKey)?.isInvalidated).toBe(status === 405);
  expect((await home()).bankAccounts).toHaveLength(accounts);
});
