/*
 * Serves a signed-in person's gift income as an overview, a summary, pages of records and single
 * records. Each request takes the person's own incomes from the store, narrows them to a range
 * where one applies, and turns the amounts into strings when the answer is built.
 */
import {
  type UserEarningsRange,
  userEarningsOverviewResponseSchema,
  userEarningsRecordDetailResponseSchema,
  userEarningsRecordsQuerySchema,
  userEarningsRecordsResponseSchema,
  userEarningsSummaryQuerySchema,
  userEarningsSummaryResponseSchema,
} from '@orlavo/shared-types/user-earnings';
import type { Context } from 'hono';
import { readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { Refusal } from '../refusal';
import { type GiftIncome, giftIncomesOf } from './gift-income';
import { currentPeriod, isWithin } from './periods';

/**
 * Adding tenths drifts in floating point, so the sum is rounded back to a tenth. 18.5 and 41.5
 * give '60', without a decimal, and an empty list gives '0'.
 */
const totalOf = (incomes: GiftIncome[]) =>
  String(Math.round(incomes.reduce((sum, { amount }) => sum + amount, 0) * 10) / 10);

const recordOf = (income: GiftIncome) => ({
  ...income,
  earningsRecordId: income.id,
  sourceType: 'LIVE_GIFT',
  amount: totalOf([income]),
});

export default function userEarnings({ api, store, signedIn }: Sandbox) {
  const own = (c: Context) => giftIncomesOf(store, signedIn(c).id);
  const ownWithin = (c: Context, range: UserEarningsRange) =>
    own(c).filter(({ occurredAt }) => isWithin(occurredAt, range));

  api.get('/me/user-earnings', (c) =>
    reply(c, userEarningsOverviewResponseSchema, {
      lifetimeIncomeAmount: totalOf(own(c)),
      todayIncomeAmount: totalOf(ownWithin(c, currentPeriod(store, 'today'))),
    }),
  );

  api.get('/me/user-earnings/summary', (c) => {
    const range = readQuery(c, userEarningsSummaryQuerySchema);
    const incomes = ownWithin(c, range);
    const summary = { incomeAmount: totalOf(incomes), recordCount: incomes.length };
    return reply(c, userEarningsSummaryResponseSchema, { range, summary });
  });

  api.get('/me/user-earnings/records', (c) => {
    const { cursor, limit, ...range } = readQuery(c, userEarningsRecordsQuerySchema);
    const incomes = ownWithin(c, range);
    // The cursor is the id of the first record of the wanted page, not of the last one sent: with
    // a limit of 2 and records a, b and c, the first page carries c. An id that isn't in the range
    // gives -1 and is refused.
    const start = cursor ? incomes.findIndex(({ id }) => id === cursor) : 0;
    if (start < 0) throw new Refusal(400, 'INVALID_CURSOR', 'There is no such page.');
    const nextCursor = incomes[start + limit]?.id ?? null;
    const items = incomes.slice(start, start + limit).map(recordOf);
    return reply(c, userEarningsRecordsResponseSchema, {
      range,
      page: { items, nextCursor, hasMore: nextCursor !== null },
    });
  });

  // Searches the caller's own incomes only, so somebody else's record answers 404 just like an
  // unknown one.
  api.get('/me/user-earnings/records/:id', (c) => {
    const income = own(c).find(({ id }) => id === c.req.param('id'));
    if (!income) throw new Refusal(404, 'EARNINGS_RECORD_NOT_FOUND', 'There is no such record.');
    return reply(c, userEarningsRecordDetailResponseSchema, { record: recordOf(income) });
  });
}
