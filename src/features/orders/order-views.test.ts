/*
 * Checks the order mapping together with the shared schemas: raw orders are parsed first and only
 * then mapped, so a change in either can fail a test. The order cases lay a small change over one
 * paid text order. Covered are routes, the sharing of previews and unread counts, refused input
 * and the age label.
 */
import { masterOrderListItemSchema, userOrderListItemSchema } from '@orlavo/shared-types/order';
import { expect, test } from 'vitest';
import { learnServerTime } from '@/core/time/server-time';
import {
  getConsultationCardRoute,
  mapApiOrderToMasterOrder,
  mapApiOrderToMyOrder,
  withChatPreviews,
} from './order-views';
import { formatTimeAgo } from './time-ago';

const SESSION = '3f2b8c1e-5d4a-4b6f-9c7d-1a2b3c4d5e6f';
const CHAT = `/master-chat/${SESSION}`;
const ORDER = {
  orderId: 'o-1',
  status: 'paid',
  avatarUrl: null,
  consultationType: 'Text Chat',
  customerName: 'Lin',
  masterName: 'Chen',
  amount: 5,
  createdAt: 1_700_000_000_000,
  buttonType: 'enter',
  masterChatSessionId: SESSION,
};

// The columns are the change, the button's action, its route and the card's route. The last row is
// a voice call: the action stays 'enter', yet both routes are null.
test.each([
  [{}, 'enter', CHAT, CHAT],
  [{ status: 'completed', buttonType: 'rate' }, 'rate', `${CHAT}?openReview=1`, CHAT],
  [{ status: 'completed', buttonType: 'review' }, 'none', null, CHAT],
  [{ status: 'cancelled' }, 'enter', CHAT, null],
  [{ consultationType: '语音通话' }, 'enter', null, null],
])('where the button and the card of my order %o lead', (change, action, buttonRoute, cardRoute) => {
  const order = mapApiOrderToMyOrder(userOrderListItemSchema.parse({ ...ORDER, ...change }));
  expect([order.action, order.actionRoute, getConsultationCardRoute(order)]).toEqual([
    action,
    buttonRoute,
    cardRoute,
  ]);
});

test('of two orders in one chat, the first holds the unread count', () => {
  const orders = [{ consultationType: 'Voice Call' }, {}, { status: 'completed' }].map((change) =>
    mapApiOrderToMasterOrder(masterOrderListItemSchema.parse({ ...ORDER, ...change })),
  );
  // The voice order comes first and shares the session id, but has no chat route, so it neither
  // shows the message nor uses up the unread count.
  expect(withChatPreviews(orders, { [SESSION]: { text: 'Hello', unreadCount: 150 } })).toMatchObject([
    { action: 'none', lastMessageText: null, unreadCount: 0 },
    { action: 'reply', lastMessageText: 'Hello', unreadCount: 150 },
    { action: 'view', lastMessageText: 'Hello', unreadCount: 0 },
  ]);
});

test.each([{ displayOrderNo: `OV${'1'.repeat(15)}` }, { masterChatSessionId: 's-1' }, { createdAt: null }])(
  'refuses an order with %o',
  (change) => {
    expect(userOrderListItemSchema.safeParse({ ...ORDER, ...change }).success).toBe(false);
  },
);

test('an order that has just come is new, also on a phone whose clock is two hours ahead', () => {
  const server = new Date(Date.now() - 7_200_000);
  learnServerTime(server.toUTCString());
  expect(formatTimeAgo(server, 'en')).toBe('now');
  // The learned time outlives the test, so it is set back to the device clock for whatever runs
  // next.
  learnServerTime(new Date().toUTCString());
});
