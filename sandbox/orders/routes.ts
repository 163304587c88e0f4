/*
 * Lists orders for the two sides: a master's own, page by page, and a customer's own, all at once.
 * Both routes take the full sorted list, narrow it to the signed-in person, and add the button,
 * the review flag and the other side's name and picture. Names fall back to a fixed text when that
 * person or master is no longer found.
 */
import { createHash } from 'node:crypto';
import {
  listMasterOrdersQuerySchema,
  listMasterOrdersResponseSchema,
  listUserOrdersQuerySchema,
  listUserOrdersResponseSchema,
  type OrderStatusFilter,
} from '@orlavo/shared-types/order';
import { readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { masterById, ownMaster } from '../masters/masters';
import { reviewOfOrder } from '../masters/reviews';
import { personById } from '../people/people';
import { Refusal } from '../refusal';
import { isLoggedIn } from '../relay/logins';
import { allOrders, type Order } from './orders';

/**
 * The null for all makes the filter below compare an order's kind with itself, so both kinds pass.
 */
const KIND_BY_MODE = { all: null, textOrders: 'text', voiceOrders: 'voice', voiceHistory: 'voice' };
const FILED_UNDER = {
  pending: 'inProcess',
  paid: 'inProcess',
  completed: 'completed',
  cancelled: 'cancelled',
};

const passes = ({ status }: Order, filter: OrderStatusFilter) =>
  filter === 'all' || FILED_UNDER[status] === filter;
/**
 * A cursor is the first 24 hex digits of a hash of the order's id. It cannot be turned back into
 * the id, so a page is found by hashing each order in turn.
 */
const cursorOf = ({ orderId }: Order) => createHash('sha256').update(orderId).digest('hex').slice(0, 24);

/** Also a chat without a reply is worth a look: it says that the coins were returned. */
function buttonOf({ status, sessionId }: Order, hasReviewed: boolean) {
  // Orders without a chat session, such as calls, have nothing to enter, so this comes before the
  // status.
  if (!sessionId) return 'none';
  if (status !== 'completed') return 'enter';
  return hasReviewed ? 'review' : 'rate';
}

export default function orderRoutes({ api, store, signedIn }: Sandbox) {
  function itemOf(order: Order) {
    const hasReviewed = Boolean(reviewOfOrder(store, order.orderId));
    return {
      ...order,
      consultationType: order.kind === 'voice' ? 'Voice Call' : 'Text Chat',
      masterChatSessionId: order.sessionId,
      buttonType: buttonOf(order, hasReviewed),
      hasReviewed,
    } as const;
  }

  api.get('/orders/master-orders', (c) => {
    const { id } = ownMaster(store, signedIn(c).id);
    const { mode, statusFilter, limit, cursor } = readQuery(c, listMasterOrdersQuerySchema);
    const own = allOrders(store).filter(
      ({ masterId, kind }) => masterId === id && kind === (KIND_BY_MODE[mode] ?? kind),
    );
    // The cursor names the first order of the wanted page and is looked up before the status
    // filter, so an order whose status has changed since still marks the place. New orders at the
    // front do not shift the pages either. The digest is in lower case, hence the conversion.
    const start = cursor ? own.findIndex((order) => cursorOf(order) === cursor.toLowerCase()) : 0;
    // Only a cursor that matches none of the orders in this mode gives -1; an empty list without a
    // cursor starts at 0 and yields an empty page.
    if (start < 0) throw new Refusal(400, 'INVALID_CURSOR', 'There is no such page.');
    const rest = own.slice(start).filter((order) => passes(order, statusFilter));
    // The first order beyond the page. With a limit of 20 and 45 orders left, rest[20] opens the
    // next page; with 20 or fewer it is undefined, and hasMore is false.
    const next = rest[limit];
    const orders = rest.slice(0, limit).map((order) => {
      const customer = personById(store, order.customerId);
      return {
        ...itemOf(order),
        customerName: customer?.name ?? 'Former customer',
        avatarUrl: customer?.avatarUrl ?? null,
        customerOnlineStatus: isLoggedIn(store, order.customerId) ? 'online' : 'offline',
      } as const;
    });
    return reply(c, listMasterOrdersResponseSchema, {
      orders,
      nextCursor: next ? cursorOf(next) : null,
      hasMore: Boolean(next),
    });
  });

  api.get('/orders/my-orders', (c) => {
    const { id } = signedIn(c);
    const { statusFilter, includeDisplayOrderNo } = readQuery(c, listUserOrdersQuerySchema);
    const own = allOrders(store).filter((order) => order.customerId === id && passes(order, statusFilter));
    const orders = own.map((order) => {
      const master = masterById(store, order.masterId);
      // The number is made of the digits of the creation time: 2026-01-05T08:30:00Z becomes
      // OV20260105083000.
      return {
        ...itemOf(order),
        displayOrderNo: includeDisplayOrderNo && `OV${order.createdAt.replace(/\D/g, '')}`,
        masterName: master?.displayName ?? '该大师已注销',
        avatarUrl: (master && personById(store, master.userId)?.avatarUrl) ?? null,
      };
    });
    return reply(c, listUserOrdersResponseSchema, { orders });
  });
}
