/*
 * Answers the browser as a store would: prices, a payment page, the purchases not yet finished,
 * and finishing one. A purchase is made on the payment page, shows up in the list under its
 * account, and leaves the list once it is finished. Prices, list and finish can each be told to
 * fail a number of times first, through a counter kept in the store.
 */
import { z } from 'zod';
import { readQuery } from '../contract';
import type { Sandbox } from '../domain';
import { Refusal } from '../refusal';
import {
  appStore,
  type StoreCall,
  type StorePurchase,
  sellInStore,
  storePurchaseOf,
  unfinishedOf,
} from './app-store';
import { answerPage, type PayChoice, payChoiceSchema, payPage } from './pay-page';

const orderSchema = z.object({ account: z.string().min(1), productId: z.string(), accountToken: z.string() });

/** What the app hears after any choice but "pay". */
export const STORE_FAILURES: Record<Exclude<PayChoice, 'pay'>, string> = {
  cancel: 'user-cancelled',
  fail: 'purchase-error',
  'pay-silently': 'service-error',
  'pay-later': 'pending',
};

const forApp = ({ token, productId, accountToken, isPending }: StorePurchase) => ({
  provider: 'google',
  productId,
  purchaseToken: token,
  appAccountToken: accountToken,
  isPending,
});

/** Plays the app store for the browser, under /site/store. */
export default function appStoreRoutes({ site, store }: Sandbox) {
  // Counts down per kind of call: with 2 failures left, two calls end in a 503 and the third goes
  // through.
  function failIfTold(call: StoreCall, code: string) {
    const { failuresLeft } = store.get(appStore);
    const left = failuresLeft.get(call) ?? 0;
    if (left === 0) return;
    failuresLeft.set(call, left - 1);
    throw new Refusal(503, code, 'The store had a problem.');
  }

  site.get('/store/products', (c) => {
    failIfTold('prices', 'query-product');
    const ids = c.req.query('ids')?.split(',') ?? [];
    // Ids without a listing are dropped, so the answer can be shorter than the request.
    return c.json(ids.flatMap((id) => store.get(appStore).listings.get(id) ?? []));
  });

  site.on(['GET', 'POST'], '/store/buy', async (c) => {
    // A GET carries no choice, so this is undefined and the payment page is shown further down; a
    // value that is not in the schema ends the same way.
    const choice = payChoiceSchema.safeParse((await c.req.parseBody()).choice).data;
    const { account, productId, accountToken } = readQuery(c, orderSchema);
    const listing = store.get(appStore).listings.get(productId);
    const refuse = (code: string) => c.html(answerPage({ code }));
    if (!listing) return refuse('sku-not-found');
    // Pending purchases count as unfinished too, so the same account cannot buy a product again
    // until the earlier purchase is paid for and finished.
    if (unfinishedOf(store, account).some((one) => one.productId === productId))
      return refuse('already-owned');
    if (!choice) return c.html(payPage('google', listing.title, listing.displayPrice));
    if (choice === 'cancel' || choice === 'fail') return refuse(STORE_FAILURES[choice]);
    const isPending = choice === 'pay-later';
    // Reached by pay, pay-silently and pay-later alike. The last two do create a purchase, though
    // the app is told a failure code; it can find the purchase later in the list.
    const purchase = sellInStore(store, listing, { account, accountToken: accountToken || null, isPending });
    return choice === 'pay'
      ? c.html(answerPage({ purchase: forApp(purchase) }))
      : refuse(STORE_FAILURES[choice]);
  });

  site.get('/store/purchases', (c) => {
    failIfTold('list', 'service-error');
    return c.json(unfinishedOf(store, c.req.query('account') ?? '').map(forApp));
  });

  site.post('/store/finish', (c) => {
    failIfTold('finish', 'service-error');
    // A purchase that is still pending is not found here, so it cannot be finished before it is
    // paid for.
    const purchase = storePurchaseOf(store, c.req.query('token'));
    if (!purchase) throw new Refusal(404, 'item-not-owned', 'The store has no such purchase.');
    purchase.isFinished = true;
    return c.json({});
  });
}
