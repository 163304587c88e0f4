/*
 * Takes the order of a text consultation from opening through payment to its end. activate opens
 * an order or reuses the waiting one and tries to start it, while startOrder charges only once a
 * message exists, so a later call may be the one that takes the coins. The endings here all pass
 * through closeOrder, which either credits the master or refunds the customer. Order and
 * consultation objects are changed in place, and the two topics announce each start and end.
 */
import type { ConsultationOrderEndReason, ConsultationOrderStatus } from '@orlavo/shared-types/billing';
import { HOUR_MS, MINUTE_MS } from '../clock';
import { recordServed } from '../masters/served';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import { Refusal } from '../refusal';
import type { Store } from '../store';
import { topic } from '../topic';
import { ruleOf } from '../wallet/eligibility';
import { chargeCoins, refundCoins, walletOf } from '../wallet/ledger';
import { MASTERS_SHARE, PRICING } from '../wallet/pricing';
import { type Consultation, hasOrder, isRunning, type Ordered, repliesIn } from './consultations';
import { checkMayConsult } from './sessions';

export const FIRST_REPLY_MS = 5 * MINUTE_MS;
const VALID_MS = PRICING.text.validDurationHours * HOUR_MS;

export const orderStarted = topic<Ordered>();
export const orderClosed = topic<Ordered>();

/**
 * Reasons that are not listed, such as USER_HANGUP or MASTER_HANGUP, fall back to ENDED in
 * closeOrder.
 */
const CLOSED_AS: Partial<Record<ConsultationOrderEndReason, ConsultationOrderStatus>> = {
  USER_CANCEL_BEFORE_TRIGGER: 'CANCELLED',
  MASTER_REJECT: 'CANCELLED',
  MASTER_NO_ANSWER_TIMEOUT: 'EXPIRED',
  TEXT_VALID_DURATION_EXPIRED: 'EXPIRED',
  INSUFFICIENT_BALANCE_ON_ACTIVATE: 'FAILED',
  INTERNAL_ERROR: 'FAILED',
};

/**
 * Charge and refund must use the same key, since the refund names the charge by it alone and
 * passes no amount.
 */
const ledgerKey = ({ order }: Ordered) => `text-consultation:${order.id}`;

/** With a reply, the master has earned. Without one, the customer gets everything back. */
export function closeOrder(store: Store, consultation: Ordered, endReason: ConsultationOrderEndReason) {
  const { order, customer, master, sessionId } = consultation;
  // The first ending wins. The timers of startOrder are not cancelled when a person ends the
  // order, so they still arrive here later and must neither refund nor credit a second time.
  if (order.endedAt) return;
  consultation.updatedAt = store.clock.iso();
  Object.assign(order, {
    status: CLOSED_AS[endReason] ?? 'ENDED',
    endReason,
    endedAt: consultation.updatedAt,
  });
  if (repliesIn(consultation).length > 0) {
    recordServed(store, {
      orderId: order.id,
      masterId: master.id,
      customerId: customer.id,
      kind: 'text',
      sessionId,
      income: Math.round(order.paidCoins * MASTERS_SHARE),
    });
  } else if (order.paidCoins > 0) {
    refundCoins(store, customer, ledgerKey(consultation));
    // Set to zero after the refund, so that snapshots of the closed order show no charge. An order
    // that ends before it was paid skips this branch.
    order.paidCoins = 0;
  }
  orderClosed.emit(store, consultation);
}

/**
 * Closes the order before it throws, so a failed payment leaves a FAILED order behind. isOver
 * makes an exception for that one reason, which lets the customer activate again after a top-up.
 */
function checkCanPay(store: Store, consultation: Ordered) {
  if (walletOf(store, consultation.customer).availableCoins >= consultation.order.rule.unitCoins) return;
  closeOrder(store, consultation, 'INSUFFICIENT_BALANCE_ON_ACTIVATE');
  throw new Refusal(409, 'INSUFFICIENT_BALANCE_ON_ACTIVATE', 'Not enough coins.');
}

/** Takes the price, once the order has its question. From then on the master's time runs. */
export function startOrder(store: Store, consultation: Ordered) {
  const { order, customer, master, messages } = consultation;
  // Makes repeated calls harmless: once the order is ACTIVE or closed, nothing is charged again.
  // Without a message the order goes on waiting, unpaid.
  if (order.status !== 'WAIT_USER_FIRST_MESSAGE' || messages.length === 0) return;
  // Checked again because the profile, a block or the master's settings may have changed since the
  // order was opened.
  checkMayConsult(store, customer, master);
  checkCanPay(store, consultation);
  const { clock } = store;
  order.paidCoins = order.rule.unitCoins;
  chargeCoins(store, customer, {
    key: ledgerKey(consultation),
    reason: 'text_consultation',
    coins: order.paidCoins,
  });
  order.status = 'ACTIVE';
  order.startedAt = consultation.updatedAt = clock.iso();
  order.firstReplyDeadlineAt = clock.iso(FIRST_REPLY_MS);
  order.expiresAt = clock.iso(VALID_MS);
  // Started at 10:00, an order with no reply is closed at 10:05 and refunded. Replies are counted
  // when the timer fires, so one reply within the five minutes is enough to keep it open.
  clock.after(FIRST_REPLY_MS, () => {
    if (repliesIn(consultation).length === 0) closeOrder(store, consultation, 'MASTER_NO_ANSWER_TIMEOUT');
  });
  clock.after(VALID_MS, () => closeOrder(store, consultation, 'TEXT_VALID_DURATION_EXPIRED'));
  orderStarted.emit(store, consultation);
}

/** Closed for good. An order that only lacked coins can be activated anew. */
export const isOver = ({ order }: Consultation) =>
  Boolean(order?.endedAt) && order?.endReason !== 'INSUFFICIENT_BALANCE_ON_ACTIVATE';

/** A repeated activation finds the order of the first. */
export function activate(store: Store, consultation: Consultation): Ordered {
  if (isOver(consultation))
    throw new Refusal(409, 'CONSULTATION_STATE_CONFLICT', 'This consultation is over.');
  if (isRunning(consultation)) return consultation;
  checkMayConsult(store, consultation.customer, consultation.master);
  // An ended order that gets this far can only have lacked coins, as isOver has turned away the
  // others. It is replaced by a fresh order, while one that still waits for its question is kept.
  const ordered =
    hasOrder(consultation) && !consultation.order.endedAt ? consultation : openOrder(store, consultation);
  // startOrder checks the balance too, but returns early while there is no question. Checking here
  // refuses an activation without enough coins at once.
  checkCanPay(store, ordered);
  startOrder(store, ordered);
  return ordered;
}

function openOrder(store: Store, consultation: Consultation): Ordered {
  const order: Ordered['order'] = {
    id: newId(),
    status: 'WAIT_USER_FIRST_MESSAGE',
    endReason: null,
    rule: ruleOf(consultation.master, 'TEXT'),
    paidCoins: 0,
    createdAt: store.clock.iso(),
    startedAt: null,
    endedAt: null,
    firstReplyDeadlineAt: null,
    expiresAt: null,
  };
  // Changes the consultation itself and returns the same object, so whoever holds it sees the new
  // order in place of the old.
  return Object.assign(consultation, { order });
}

/**
 * Whoever is not the customer counts as the master, so callers must first make sure that the
 * person takes part.
 */
export function endOrderAs(store: Store, { id }: Pick<Person, 'id'>, consultation: Ordered) {
  const isAnswered = repliesIn(consultation).length > 0;
  if (id === consultation.customer.id) {
    closeOrder(store, consultation, isAnswered ? 'USER_HANGUP' : 'USER_CANCEL_BEFORE_TRIGGER');
  } else {
    closeOrder(store, consultation, isAnswered ? 'MASTER_HANGUP' : 'MASTER_REJECT');
  }
}
