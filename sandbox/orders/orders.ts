/*
 * Builds one list of orders from three sources: text consultations, calls, and orders served
 * earlier. Each source has its own mapping to the common shape, and nothing is stored here, so
 * every call works out the list and the statuses afresh. Held consultations and calls take
 * precedence over an earlier record with the same id.
 */
import type { OrderListItem, OrderStatus } from '@orlavo/shared-types/order';
import { type Call, calls } from '../calls/calls';
import { consultations, hasOrder, type Ordered, repliesIn } from '../consultations/consultations';
import { type Served, served } from '../masters/served';
import type { Store } from '../store';
import { MASTERS_SHARE } from '../wallet/pricing';

export interface Order
  extends Omit<Served, 'income' | 'completedAt'>,
    Pick<
      OrderListItem,
      'status' | 'amount' | 'programType' | 'benefitLabel' | 'freeDurationSeconds' | 'masterSubsidyCoins'
    > {
  createdAt: string;
}

function statusOf(
  { startedAt, endedAt }: Pick<Call, 'startedAt' | 'endedAt'>,
  wasServed: boolean,
): OrderStatus {
  // The end is looked at first. An ended order is completed only if it was served, which means at
  // least one reply for a text and a start for a call; one that is still open is paid once
  // started, and pending before that.
  if (endedAt) return wasServed ? 'completed' : 'cancelled';
  return startedAt ? 'paid' : 'pending';
}

function textOrder(consultation: Ordered): Order {
  const { order, master, customer, sessionId } = consultation;
  return {
    orderId: order.id,
    masterId: master.id,
    customerId: customer.id,
    kind: 'text',
    sessionId,
    status: statusOf(order, repliesIn(consultation).length > 0),
    amount: order.paidCoins,
    createdAt: order.createdAt,
  };
}

/**
 * A call without a free offer gets none of the four benefit fields. With one, the subsidy stays 0
 * until the call has started.
 */
const voiceOrder = (call: Call): Order => ({
  orderId: call.orderId,
  masterId: call.master.id,
  customerId: call.caller.person.id,
  kind: 'voice',
  sessionId: null,
  status: statusOf(call, call.startedAt !== null),
  amount: call.paidCoins,
  createdAt: call.createdAt,
  ...(call.free && {
    programType: 'newcomer_benefit',
    benefitLabel: 'New user free consultation',
    freeDurationSeconds: call.free.terms.freeDurationSeconds,
    masterSubsidyCoins: call.startedAt ? call.free.terms.masterSubsidyCoins : 0,
  }),
});

/**
 * Only the master's income is known here, so the customer's amount is worked back from the share
 * and rounded to whole coins. The completion time stands in as createdAt, which the sort needs.
 */
const pastOrder = ({ income, completedAt, ...order }: Served): Order => ({
  ...order,
  status: 'completed',
  amount: Math.round(income / MASTERS_SHARE),
  createdAt: completedAt,
});

/** The consultations and calls that were held here, and those from before. The newest first. */
export function allOrders(store: Store): Order[] {
  const held = [
    ...store.get(consultations).filter(hasOrder).map(textOrder),
    ...store.get(calls).map(voiceOrder),
  ];
  const past = store.get(served).filter(({ orderId }) => !held.some((order) => order.orderId === orderId));
  // Compares the times as text, so they must share one ISO format to come out in order of time.
  return [...held, ...past.map(pastOrder)].sort((one, other) => other.createdAt.localeCompare(one.createdAt));
}
