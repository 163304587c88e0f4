/*
 * Opens report orders, collects their payment and ends those that stay unpaid. `placeOrder` checks
 * the request, fixes price and profiles, and hands the order to `askForPayment`. Coins and the
 * new-user benefit pay at once and start `deliver`, while app store orders wait for `confirmOrder`
 * and wallet orders for the wallet's `onPaid`. Cancelling, expiry and failed credentials share
 * `endUnpaid`. The order book keeps the orders, and also the one-time settings that steer the next
 * one.
 */
import { isDeepStrictEqual } from 'node:util';
import { getReportPaymentMethodsForContext } from '@orlavo/shared-types/report-catalog';
import type {
  CancelReportPurchaseResponse,
  ConfirmReportPurchaseRequest,
  CreateReportPurchaseRequest,
} from '@orlavo/shared-types/report-purchase';
import { onboardingOf } from '../onboarding/onboarding';
import { storePurchaseOf } from '../payments/app-store';
import { openWalletOrder } from '../payments/wallet-orders';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import { profilesOf } from '../profiles/profiles';
import type { Store } from '../store';
import { chargeCoins } from '../wallet/ledger';
import { localizedContentOf, reportShop } from './catalog';
import { deliver } from './delivery';
import {
  chargeOf,
  moveOrder,
  orderBook,
  orderByKey,
  priceFor,
  type ReportOrder,
  refusePurchase,
  snapshotOf,
} from './orders';

/** The same key is the same order. */
export function placeOrder(store: Store, person: Person, request: CreateReportPurchaseRequest) {
  const book = store.get(orderBook);
  const known = orderByKey(store, person, request.idempotencyKey);
  // The whole request is compared, so a known key with, say, another payment method is a conflict
  // and not a replay.
  if (known && !isDeepStrictEqual(known.request, request))
    throw refusePurchase('REPORT_PURCHASE_IDEMPOTENCY_CONFLICT');
  if (known) return snapshotOf(known, true);
  if (book.cancelledKeys.has(request.idempotencyKey)) throw refusePurchase('REPORT_PURCHASE_STATUS_CONFLICT');

  const { nextRefusal, nextCourse } = book;
  // The one-time settings are cleared before anything below can throw, so they touch a single new
  // request, even one that is then refused. Replays have returned by now and leave them in place.
  Object.assign(book, { nextRefusal: undefined, nextCourse: {} });
  if (nextRefusal) throw refusePurchase(nextRefusal);
  const report = store.get(reportShop).reports.find(({ type }) => type === request.reportId);
  if (!report) throw refusePurchase('REPORT_PRODUCT_NOT_FOUND');
  const own = profilesOf(store, person);
  // An id that isn't among the person's own profiles drops out here, and the length check below
  // notices the gap: two ids with one unknown give 1 against 2.
  const profiles = request.profileIds.flatMap((id) => own.find((profile) => profile.id === id) ?? []);
  if (profiles.length !== request.profileIds.length || profiles.length !== (report.requiredProfileCount ?? 1))
    throw refusePurchase('REPORT_PROFILE_INVALID');

  const now = store.clock.iso();
  // Price, profiles and course are fixed now. Later changes to the shop, to a profile or to the
  // pace don't reach an order that exists.
  const order: ReportOrder = {
    id: newId(),
    orderNo: `RP${now.replace(/\D/g, '')}`,
    person,
    request,
    report,
    price: priceFor(store, person, report),
    profiles: structuredClone(profiles),
    course: { ...book.pace, ...nextCourse },
    document: null,
    status: 'pending_payment',
    createdAt: now,
    updatedAt: now,
    paidAt: null,
    completedAt: null,
    refundRequestedAt: null,
    refundedAt: null,
  };
  // The order enters the book only after this succeeds. If the payment is refused, nothing is
  // stored and the same key can be tried again. For coins and the benefit, `deliver` has already
  // run up to its first sleep, so the snapshot below says "paid".
  askForPayment(store, order);
  book.orders.push(order);
  return snapshotOf(order);
}

function askForPayment(store: Store, order: ReportOrder) {
  const { person, report, price } = order;
  const { paymentMethod: method, clientContext } = order.request;
  // Delivery goes on by the clock after the response, so nobody waits for its promise.
  const onPaid = () => void deliver(store, order);

  if (method === 'new-user-benefit') {
    const { status } = onboardingOf(store, person).benefit;
    if (status === 'reserved') throw refusePurchase('REPORT_NEW_USER_BENEFIT_RESERVED');
    if (status !== 'available' || report.type === 'soulmate_portrait')
      throw refusePurchase('REPORT_NEW_USER_BENEFIT_UNAVAILABLE');
    onPaid();
  } else if (!getReportPaymentMethodsForContext(clientContext).includes(method)) {
    throw refusePurchase('REPORT_PAYMENT_METHOD_UNAVAILABLE');
  } else if (method === 'orlavo-coins') {
    // The key comes from `chargeOf`, which `refund` uses too, so that the coins returned belong to
    // this charge. When the charge throws, `onPaid` isn't reached.
    const payment = { key: chargeOf(order), reason: 'report', coins: price.priceCoins };
    chargeCoins(store, person, payment, () => refusePurchase('REPORT_INSUFFICIENT_ORLAVO_COINS'));
    onPaid();
  } else if (method === 'apple' || method === 'google') {
    // The order's id travels as `appAccountToken`. `confirmOrder` later compares it with the
    // purchase, which ties a store purchase to this one order.
    const product = { storeProductId: price.storeProductId, productType: 'consumable' as const };
    order.payment = {
      action: { type: 'iap_purchase', provider: method, ...product, appAccountToken: order.id },
    };
  } else {
    const { title } = localizedContentOf(report.type)['zh-CN'];
    const { clientPayParams, expiresAt, close } = openWalletOrder(store, {
      provider: method,
      title,
      amountMinor: price.fen,
      onPaid,
    });
    order.payment = {
      action: { type: 'native_payment', provider: method, clientPayParams, expiresAt },
      close,
    };
    // The timer isn't cancelled when the wallet pays. It does no harm then, since `endUnpaid`
    // leaves an order alone once it is no longer pending.
    store.clock.after(Date.parse(expiresAt) - store.clock.now(), () => endUnpaid(store, order, 'expired'));
  }
}

/** Money that the store has taken is honoured, also for an order that was given up meanwhile. */
export function confirmOrder(store: Store, order: ReportOrder, evidence: ConfirmReportPurchaseRequest) {
  // For Apple the transaction id can take the place of a missing token. For any other provider a
  // missing token stays undefined, and the purchase is refused below.
  const token =
    evidence.purchaseToken ?? (evidence.provider === 'apple' ? evidence.transactionId : undefined);
  // This must come before the `paidAt` check, which would otherwise turn a repeated confirmation
  // into a conflict.
  if (order.storeToken && order.storeToken === token) return snapshotOf(order, true);
  // The test is on `paidAt` and not on the status, so a cancelled or expired order can still be
  // confirmed.
  if (order.paidAt || order.request.paymentMethod !== evidence.provider)
    throw refusePurchase('REPORT_PURCHASE_STATUS_CONFLICT');
  const bought = token ? storePurchaseOf(store, token) : undefined;
  // One token pays for one order. It must also be for the very product that was priced, so a
  // purchase of the `.first` product doesn't settle an order at the full price.
  const isSpent = store.get(orderBook).orders.some(({ storeToken }) => storeToken === token);
  if (isSpent || bought?.productId !== order.price.storeProductId || bought.accountToken !== order.id) {
    endUnpaid(store, order, 'payment_failed');
    throw refusePurchase('REPORT_PAYMENT_CREDENTIAL_INVALID');
  }
  // The token is set before the snapshot is taken, because `storeAction` appears only on an order
  // that has one.
  order.storeToken = token;
  void deliver(store, order);
  return snapshotOf(order);
}

/**
 * `close` is called only while the order is pending. Store orders have no `close`, and the
 * undefined result lets them end. A `false` keeps the order pending, so that the late notice can
 * still pay it.
 */
export function endUnpaid(
  store: Store,
  order: ReportOrder,
  status: 'cancelled' | 'expired' | 'payment_failed',
) {
  // A wallet that has taken the money doesn't close its order, though its notice may be late.
  if (order.status === 'pending_payment' && order.payment?.close?.() !== false)
    moveOrder(store, order, status);
}

export function cancelOrder(store: Store, person: Person, key: string): CancelReportPurchaseResponse {
  const { cancelledKeys, protectsUnpaid } = store.get(orderBook);
  const order = orderByKey(store, person, key);
  if (!order) {
    cancelledKeys.add(key);
    return { outcome: 'no_order' };
  }
  const purchaseId = order.id;
  if (order.status === 'cancelled') return { outcome: 'already_cancelled', purchaseId, status: 'cancelled' };
  // The outcome is read from the order afterwards and not assumed. If the wallet refused to close,
  // or the order was paid or had expired, the answer is "protected" with the status it really has.
  if (!protectsUnpaid) endUnpaid(store, order, 'cancelled');
  const { status } = snapshotOf(order);
  return { outcome: status === 'cancelled' ? 'cancelled' : 'protected', purchaseId, status };
}
