/*
 * Serves the purchase endpoints: create, cancel, confirm, look up and list. The handlers read and
 * check the input, leave the changes to the checkout functions and answer through the shared
 * response schemas. Orders are looked up among those of the person who is signed in. The history
 * filters, reverses and pages the same orders, and adds texts and, on request, profile summaries.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import {
  cancelReportPurchaseRequestSchema,
  cancelReportPurchaseResponseSchema,
  confirmReportPurchaseRequestSchema,
  createReportPurchaseRequestSchema,
  reportPurchaseHistoryClientResponseSchema,
  reportPurchaseHistoryQuerySchema,
  reportPurchaseStatusResponseSchema,
  wantsReportPurchaseHistoryAllStatuses,
  wantsReportPurchaseHistoryBenefitOrders,
  wantsReportPurchaseHistoryProfileSummaries,
} from '@orlavo/shared-types/report-purchase';
import type { Context } from 'hono';
import { read, readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { Refusal } from '../refusal';
import { localizedContentOf, reportShop } from './catalog';
import { cancelOrder, confirmOrder, placeOrder } from './checkout';
import {
  orderByKey,
  type ReportOrder,
  refusePurchase,
  reportOrdersOf,
  snapshotOf,
  summaryOf,
} from './orders';

/**
 * Lets handlers treat a failed lookup as an error without checking for undefined themselves.
 */
function found(order: ReportOrder | undefined): ReportOrder {
  if (!order) throw refusePurchase('REPORT_PURCHASE_NOT_FOUND');
  return order;
}

const profileSummaryOf = ({ id, name, relationship, defaultUserProfile, avatarUrl }: UserProfile) => ({
  id,
  name,
  relationship: relationship ?? null,
  isSelf: Boolean(defaultUserProfile),
  avatarUrl: avatarUrl ?? null,
});

export default function reportPurchases({ api, store, signedIn }: Sandbox) {
  // Somebody else's order is refused just like an id that doesn't exist, because the search covers
  // the person's own orders alone.
  const orderAt = (c: Context) =>
    found(reportOrdersOf(store, signedIn(c)).find(({ id }) => id === c.req.param('id')));

  api.post('/report-purchases', async (c) => {
    const snapshot = placeOrder(store, signedIn(c), await read(c, createReportPurchaseRequestSchema));
    return reply(c, reportPurchaseStatusResponseSchema, snapshot);
  });

  api.post('/report-purchases/cancel', async (c) => {
    // The person is settled before the body is read. An unknown key isn't an error here:
    // `cancelOrder` remembers it and answers "no_order".
    const person = signedIn(c);
    const { idempotencyKey } = await read(c, cancelReportPurchaseRequestSchema);
    return reply(c, cancelReportPurchaseResponseSchema, cancelOrder(store, person, idempotencyKey));
  });

  api.post('/report-purchases/:id/confirm', async (c) => {
    const snapshot = confirmOrder(store, orderAt(c), await read(c, confirmReportPurchaseRequestSchema));
    return reply(c, reportPurchaseStatusResponseSchema, snapshot);
  });

  api.get('/report-purchases/by-idempotency/:key', (c) => {
    // A key that was cancelled before its order arrived has no order, so it isn't found either.
    const order = found(orderByKey(store, signedIn(c), c.req.param('key')));
    return reply(c, reportPurchaseStatusResponseSchema, snapshotOf(order));
  });

  api.get('/report-purchases/:id', (c) =>
    reply(c, reportPurchaseStatusResponseSchema, snapshotOf(orderAt(c))),
  );

  api.get('/report-purchases', (c) => {
    const person = signedIn(c);
    const { limit, cursor, ...flags } = readQuery(c, reportPurchaseHistoryQuerySchema);
    // `limit` and `cursor` are taken out beforehand, so plain paging still works on an older
    // server and any other parameter is refused.
    if (store.get(reportShop).isOlderServer && Object.keys(flags).length > 0)
      throw new Refusal(422, 'INVALID_REQUEST', 'Unrecognized key');
    // Without flags the list has just the orders that were paid at some time, refunded ones
    // included, and no benefit orders. The book runs from oldest to newest, so it is reversed at
    // the end.
    const listed = reportOrdersOf(store, person)
      .filter(({ paidAt }) => paidAt || wantsReportPurchaseHistoryAllStatuses(flags))
      .filter(
        ({ request }) =>
          request.paymentMethod !== 'new-user-benefit' || wantsReportPurchaseHistoryBenefitOrders(flags),
      )
      .toReversed();
    // The cursor is the id of the last item already seen. Found at index 9, it starts the next
    // page at 10. Without a cursor, or with one that isn't in the list, `findIndex` gives -1 and
    // the page starts at 0.
    const from = listed.findIndex(({ id }) => id === cursor) + 1;
    const items = listed.slice(from, from + limit).map((order) => ({
      ...summaryOf(order),
      localizedContent: localizedContentOf(order.report.type),
      ...(wantsReportPurchaseHistoryProfileSummaries(flags) && {
        profileSummaries: order.profiles.map(profileSummaryOf),
      }),
    }));
    // With 25 orders and a limit of 10, a page from 10 has more (20 < 25) and names the order at
    // index 19 as the next cursor. A page from 20 is the last one, and its cursor is null.
    const hasMore = from + limit < listed.length;
    const nextCursor = hasMore ? (items.at(-1)?.purchaseId ?? null) : null;
    return reply(c, reportPurchaseHistoryClientResponseSchema, { items, nextCursor, hasMore });
  });
}
