/*
 * Holds the text consultations of a sandbox and the questions other code asks about them. A
 * consultation begins without an order and gets one later; the type guards here tell these stages
 * apart, so that code behind them can use the order without a null check. Replies and running
 * orders are worked out from the stored list each time and kept nowhere else.
 */
import type {
  BillingRuleSnapshot,
  ConsultationOrderEndReason,
  ConsultationOrderStatus,
  OrderSnapshot,
} from '@orlavo/shared-types/billing';
import type { Message } from '../im/message';
import type { Master } from '../masters/master';
import type { Person } from '../people/person';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';

/**
 * Written into the binding of each message sent from here and compared when one arrives; a message
 * with another generation belongs to no consultation.
 */
export const GENERATION = 1;

interface TextOrder {
  id: string;
  status: ConsultationOrderStatus;
  endReason: ConsultationOrderEndReason | null;
  /** The price and the limits as they were when it was opened. */
  rule: BillingRuleSnapshot;
  /** What the customer has paid and not got back. */
  paidCoins: number;
  createdAt: string;
  startedAt: string | null;
  endedAt: string | null;
  firstReplyDeadlineAt: string | null;
  expiresAt: string | null;
}

/** A text consultation. It is free, and has no order, until it is activated. */
export interface Consultation {
  sessionId: string;
  customer: Person;
  master: Master;
  /** Of the customer's app. */
  language: string;
  /**
   * Both sides' messages in the order they were sent. The count of replies comes from this list,
   * so a message missing here is never counted.
   */
  messages: Message[];
  order: TextOrder | null;
  createdAt: string;
  /**
   * Moves on with each message; Chen's rest between two visits is measured from it.
   */
  updatedAt: string;
}

export type Ordered = Consultation & { order: TextOrder };

/** The newest first. */
export const consultations = shelf((): Consultation[] => []);

/**
 * Finds a person on either side, as customer or as master, and keeps the newest first. A master is
 * matched by his userId, the id he has as a person, and not by the id of the master.
 */
export const consultationsOf = (store: Store, { id }: Pick<Person, 'id'>) =>
  store.get(consultations).filter(({ customer, master }) => customer.id === id || master.userId === id);

/** To everybody else it doesn't exist. */
export function ownConsultation(store: Store, person: Person, sessionId: string): Consultation {
  const consultation = consultationsOf(store, person).find((own) => own.sessionId === sessionId);
  if (!consultation) throw new Refusal(404, 'SESSION_NOT_FOUND', 'There is no such consultation.');
  return consultation;
}

export const hasOrder = (consultation: Consultation): consultation is Ordered => consultation.order !== null;

/**
 * False both without an order and for one that is waiting or has ended, so it can't stand in for
 * hasOrder.
 */
export const isRunning = (consultation: Consultation): consultation is Ordered =>
  consultation.order?.status === 'ACTIVE';

export const runningConsultations = (store: Store) => store.get(consultations).filter(isRunning);

/**
 * Should several be running between the two, the newest is found.
 */
export const runningBetween = (store: Store, { id }: Person, { id: masterId }: Master) =>
  runningConsultations(store).find(({ customer, master }) => customer.id === id && master.id === masterId);

export const repliesIn = ({ messages, master }: Consultation) =>
  messages.filter(({ from }) => from === master.userId);

export function orderSnapshotOf({ order, master }: Ordered): OrderSnapshot {
  const { id, status, endReason, startedAt, endedAt } = order;
  return { orderId: id, scene: 'TEXT', status, endReason, masterId: master.id, startedAt, endedAt };
}
