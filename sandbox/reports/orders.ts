/*
 * Keeps the order book and defines what an order is, how its status moves and how it is told to
 * clients. Checkout and delivery change orders through `moveOrder`, which also stamps the times.
 * `priceFor` and the lookups read a person's earlier orders from the book. `summaryOf` gives the
 * part that history and snapshots share, and `snapshotOf` adds what the client should do next.
 * `refusePurchase` builds the errors of the purchase flow, which callers throw themselves.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import {
  type CreateReportPurchaseRequest,
  REPORT_PURCHASE_ERROR_BUSINESS_STATUS,
  type ReportPurchaseBusinessStatus,
  type ReportPurchaseErrorCode,
  type ReportPurchaseNextAction,
  type ReportPurchaseSnapshot,
  type ReportPurchaseStatus,
} from '@orlavo/shared-types/report-purchase';
import type { Person } from '../people/person';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';
import { priceOf, type Report, type ReportPrice } from './catalog';
import type { ReportDocument } from './documents';

/** How an order goes on once it is paid. */
export interface Course {
  /** It stays "paid" for so long, and then "generating". */
  startMs: number;
  writeMs: number;
  /** Where it stops, if its report can't be written. */
  failsAt?: 'generation_failed' | 'refund_pending' | 'refunded';
  /** The store's purchase may be finished only once the report is there. */
  retainsStorePurchase?: boolean;
}

/**
 * The times are null until `moveOrder` sets them. `paidAt` stays set after a refund, so it tells
 * that money was taken, not that the order still counts as bought.
 */
export interface ReportOrder
  extends Pick<
    ReportPurchaseSnapshot,
    'status' | 'createdAt' | 'updatedAt' | 'paidAt' | 'completedAt' | 'refundRequestedAt' | 'refundedAt'
  > {
  id: string;
  orderNo: string;
  person: Person;
  request: CreateReportPurchaseRequest;
  report: Report;
  price: ReportPrice;
  /** As they were when it was ordered. */
  profiles: UserProfile[];
  course: Course;
  document: ReportDocument | null;
  /** How the store or a wallet is to be paid. */
  payment?: { action: ReportPurchaseNextAction; close?: () => boolean };
  /**
   * Set once a store purchase has been accepted. Its presence marks the token as spent for other
   * orders.
   */
  storeToken?: string;
}

/**
 * `pace` applies to every new order, and `nextCourse` is laid over it for one order. Orders are
 * appended, so the list runs from oldest to newest.
 */
export const orderBook = shelf(() => ({
  orders: [] as ReportOrder[],
  /** Cancelled before their order arrived: a late request under such a key orders nothing. */
  cancelledKeys: new Set<string>(),
  pace: { startMs: 400, writeMs: 3000 },
  nextCourse: {} as Partial<Course>,
  nextRefusal: undefined as ReportPurchaseErrorCode | undefined,
  protectsUnpaid: false,
}));

export const reportOrdersOf = (store: Store, { id }: Pick<Person, 'id'>) =>
  store.get(orderBook).orders.filter(({ person }) => person.id === id);

/**
 * Keys are looked up within one person's orders, so two people may use the same key.
 */
export const orderByKey = (store: Store, person: Person, key: string) =>
  reportOrdersOf(store, person).find(({ request }) => request.idempotencyKey === key);

/** What it is called in the ledger. */
export const chargeOf = ({ request }: ReportOrder) => `report:${request.idempotencyKey}`;

/**
 * The first-purchase price holds until the person has a paid order for this report that wasn't
 * refunded. Unpaid, cancelled and refunded orders don't use it up.
 */
export const priceFor = (store: Store, person: Person, report: Report) =>
  priceOf(
    report,
    !reportOrdersOf(store, person).some(
      (order) => order.report.type === report.type && order.paidAt && !order.refundedAt,
    ),
  );

/**
 * Statuses that aren't listed, such as "generating" or "cancelled", change `updatedAt` alone.
 */
const STAMPS: Partial<
  Record<ReportPurchaseStatus, 'paidAt' | 'completedAt' | 'refundRequestedAt' | 'refundedAt'>
> = {
  paid: 'paidAt',
  completed: 'completedAt',
  refund_pending: 'refundRequestedAt',
  refunded: 'refundedAt',
};

/**
 * It doesn't check whether the move makes sense, so callers must look at the current status first,
 * as `endUnpaid` does.
 */
export function moveOrder(store: Store, order: ReportOrder, status: ReportPurchaseStatus) {
  order.status = status;
  order.updatedAt = store.clock.iso();
  const stamp = STAMPS[status];
  if (stamp) order[stamp] = order.updatedAt;
}

/**
 * A benefit order is settled at zero from the start. Other orders have no settlement until they
 * are paid.
 */
function settlementOf({ request: { paymentMethod: method }, report, price, paidAt }: ReportOrder) {
  const nothing = { originalPriceCoins: report.coins, chargedCoins: 0, chargedAmountMinor: 0 };
  if (method === 'new-user-benefit') return nothing;
  if (!paidAt) return undefined;
  // Just one of the two charges replaces its zero. A first `soulmate_portrait` has an original
  // price of 128 coins and charges 68 coins, 680 in a wallet or 590 in an app store, and is marked
  // as `first_discount`.
  const charge =
    method === 'orlavo-coins'
      ? { chargedCoins: price.priceCoins }
      : { chargedAmountMinor: method === 'alipay' || method === 'wechat' ? price.fen : price.sen };
  return { ...nothing, ...charge, ...(price.isFirst && { activityType: 'first_discount' as const }) };
}

/** What a snapshot and the history both tell. */
export function summaryOf(order: ReportOrder) {
  const {
    id,
    orderNo,
    report,
    request,
    status,
    document,
    createdAt,
    paidAt,
    completedAt,
    refundRequestedAt,
    refundedAt,
  } = order;
  // The document's ids are shown only in these two statuses.
  const shown = status === 'generating' || status === 'completed' ? document : null;
  return {
    purchaseId: id,
    orderNo,
    reportId: report.type,
    reportType: report.type,
    paymentMethod: request.paymentMethod,
    settlement: settlementOf(order),
    status,
    reportDocumentId: shown?.id ?? null,
    reportDocumentCode: shown?.code ?? null,
    resultId: shown?.resultId ?? null,
    createdAt,
    paidAt,
    completedAt,
    refundRequestedAt,
    refundedAt,
  };
}

export function snapshotOf(order: ReportOrder, idempotentReplay = false): ReportPurchaseSnapshot {
  const { status, payment, course, storeToken, updatedAt } = order;
  // While this holds, the client is told to poll again after 800 ms. Before payment it gets the
  // payment action, if there is one, and in any other status there is nothing left to do.
  const isUnderWay = status === 'paid' || status === 'generating';
  const waiting = status === 'pending_payment' ? payment?.action : undefined;
  // `storeAction` is left out without a store token. With `retainsStorePurchase` it is "retain"
  // while the order is under way and turns to "finish" once the order has completed or failed.
  return {
    ...summaryOf(order),
    updatedAt,
    idempotentReplay,
    ...(storeToken && { storeAction: course.retainsStorePurchase && isUnderWay ? 'retain' : 'finish' }),
    nextAction: waiting ?? (isUnderWay ? { type: 'poll_status', retryAfterMs: 800 } : { type: 'none' }),
  };
}

/**
 * `satisfies` makes the compiler demand an entry for each business status, while `as const` keeps
 * the exact numbers.
 */
const HTTP_STATUS = {
  not_found: 404,
  unavailable: 409,
  invalid_request: 400,
  insufficient_balance: 409,
  conflict: 409,
  payment_failed: 402,
  service_unavailable: 503,
  refund_pending: 409,
} as const satisfies Record<ReportPurchaseBusinessStatus, number>;

export function refusePurchase(code: ReportPurchaseErrorCode) {
  const businessStatus = REPORT_PURCHASE_ERROR_BUSINESS_STATUS[code];
  return new Refusal(HTTP_STATUS[businessStatus], code, code, { businessStatus });
}
