/*
 * Shows masters what they have earned: today's amount, a summary by kind of service, and a paged
 * list of orders. All three routes take the master's own served orders, narrow them to a period
 * with `within`, and then add up or page what is left. Nothing is stored here; the figures are
 * worked out anew for each request.
 */
import {
  getMasterIncomeRangeResponseSchema,
  getMasterIncomeResponseSchema,
  getMasterIncomeTransactionsResponseSchema,
  type MasterIncomeRangeQuery,
  masterIncomeRangeQuerySchema,
  masterIncomeTransactionsQuerySchema,
} from '@orlavo/shared-types/master';
import type { Context } from 'hono';
import { readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { currentPeriod, isWithin } from '../earnings/periods';
import { personById } from '../people/people';
import { ownMaster } from './masters';
import { incomeOf, type Served, servedBy } from './served';

const within = (orders: Served[], range: MasterIncomeRangeQuery) =>
  orders.filter(({ completedAt }) => isWithin(completedAt, range));

export default function incomeRoutes({ api, store, signedIn }: Sandbox) {
  // `ownMaster` refuses with 403 if the id in the path is another master's or the person isn't
  // approved, so the routes below need no check of their own.
  const ownOrders = (c: Context) => servedBy(store, ownMaster(store, signedIn(c).id, c.req.param('id')));

  api.get('/master/:id/income', (c) => {
    const todayAmount = incomeOf(within(ownOrders(c), currentPeriod(store, 'today')));
    return reply(c, getMasterIncomeResponseSchema, { income: { todayAmount } });
  });

  api.get('/master/:id/income-summary', (c) => {
    const orders = within(ownOrders(c), readQuery(c, masterIncomeRangeQuerySchema));
    const text = orders.filter(({ kind }) => kind === 'text');
    const voice = orders.filter(({ kind }) => kind === 'voice');
    return reply(c, getMasterIncomeRangeResponseSchema, {
      summary: {
        totalAmount: incomeOf(orders),
        textChatIncome: incomeOf(text),
        textChatOrderCount: text.length,
        voiceCallIncome: incomeOf(voice),
        voiceCallOrderCount: voice.length,
      },
    });
  });

  api.get('/master/:id/income-transactions', (c) => {
    // What remains after the paging fields is the range that `within` expects.
    const { page, pageSize, ...range } = readQuery(c, masterIncomeTransactionsQuerySchema);
    const orders = within(ownOrders(c), range);
    // Pages count from 1: page 2 with a size of 20 is `slice(20, 40)`. A page past the end is
    // empty.
    const items = orders.slice((page - 1) * pageSize, page * pageSize).map((order) => {
      // A customer who can't be found leaves an empty name, and the entry stays in the list.
      const customer = personById(store, order.customerId);
      return {
        entryId: order.orderId,
        occurredAt: order.completedAt,
        serviceType: `${order.kind}_chat`,
        status: 'received' as const,
        amount: order.income,
        customerName: customer?.name ?? '',
        avatarUrl: customer?.avatarUrl,
        relatedSessionId: order.sessionId,
      };
    });
    // Counted against the orders in the range: with 45 orders and a size of 20, page 2 has more
    // (40 < 45) and page 3 has not (60 < 45 fails).
    return reply(c, getMasterIncomeTransactionsResponseSchema, {
      page: { items, page, hasMore: page * pageSize < orders.length },
    });
  });
}
