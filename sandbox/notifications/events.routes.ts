/*
 * Listens for orders, call invitations and new followers, and tells the person concerned. Orders
 * and calls go through notify, which both lists and pushes, while a new follower is only pushed.
 * New orders and pending calls are passed on only while isPushing holds; returned coins and the
 * rewording of past calls do not depend on it.
 */
import { invitationChanged } from '../calls/calls';
import { orderClosed, orderStarted } from '../consultations/orders';
import type { Sandbox } from '../domain';
import { followed } from '../follows/follows';
import { newId, personById } from '../people/people';
import { isPushing, sendPush } from '../push/deliveries';
import { message, notify, rewordInvitation } from './notifications';
import { notice, readBy } from './words';

/** What happens elsewhere, and is worth a push. Unread, it opens the home with a dialog: flows ask for it. */
export default function notifyOfEvents({ store, clock }: Sandbox) {
  orderStarted.on(store, ({ sessionId, order, customer, master }) => {
    if (!isPushing(store)) return;
    const ids = { sessionId, orderId: order.id };
    // The fields after the spread replace the defaults of message, so their order matters.
    notify(store, master.userId, {
      ...message(newId(), clock.iso(), notice('textOrder', { name: customer.name })),
      category: 'social',
      type: 'text_consultation_order',
      action: { type: 'open_master_chat_session', ...ids },
      resource: { type: 'text_consultation_order', ...ids },
      expiresAt: order.expiresAt,
    });
  });

  orderClosed.on(store, ({ order, customer, master }) => {
    // Started but with nothing paid in the end means the coins went back. An order that never
    // started has nothing to return.
    const isReturned = order.startedAt !== null && order.paidCoins === 0;
    if (!isReturned || order.endReason === 'USER_CANCEL_BEFORE_TRIGGER') return;
    // The sum comes from the rule, since paidCoins is 0 in this case.
    const words = notice('coinsReturned', { name: master.displayName, coins: order.rule.unitCoins });
    notify(store, customer.id, message(newId(), clock.iso(), words));
  });

  invitationChanged.on(store, ({ status, invitationId, caller, callee, expiresAt }) => {
    const { name } = caller.person;
    if (status !== 'pending') {
      // Changes the entry already in the list and pushes nothing; without such an entry nothing
      // happens.
      rewordInvitation(store, callee.person.id, invitationId, notice('pastCall', { name }));
      return;
    }
    if (!isPushing(store)) return;
    notify(store, callee.person.id, {
      ...message(newId(), clock.iso(), notice('call', { name })),
      category: 'social',
      type: 'realtime_call_invitation',
      action: { type: 'open_realtime_call_invitation', invitationId },
      resource: { type: 'realtime_call_invitation', invitationId },
      expiresAt,
    });
  });

  // The message center counts new followers by itself, so the list has no entry for them.
  followed.on(store, ({ followerId, targetId }) => {
    const words = notice('newFollower', { name: personById(store, followerId)?.name ?? '' });
    // The push takes finished text, so the language is settled here and not at a later reading.
    sendPush(store, targetId, { ...readBy(store, targetId, words), data: { route: '/notifications' } });
  });
}
