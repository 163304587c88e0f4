/*
 * Plays the people of the sandbox who have no window of their own. After the setup it only reacts:
 * a started order or a customer's message may bring the master's answer, a master's message may
 * bring a visitor's next line, and a repeated look may send Chen a visitor.
 */
import { unprompted } from '../cast/lively';
import { MINUTE_MS } from '../clock';
import type { Sandbox } from '../domain';
import { everybody } from '../people/people';
import { CHEN } from '../people/seed';
import { connectionOf } from '../relay/logins';
import { type Consultation, consultationsOf, repliesIn } from './consultations';
import { messageCounted } from './messages';
import { endOrderAs, orderStarted } from './orders';
import { answerSoon, mayVisitChen, visitChen, visitors } from './playing';
import { answerFor } from './words';

const LOOK_EVERY_MS = 40_000;
const PAUSE_BETWEEN_VISITS_MS = 5 * MINUTE_MS;

/** The seeded masters answer their customers, and Master Chen, when he is alone, gets a customer. */
export default function castOfConsultations({ store, clock }: Sandbox) {
  function playMaster(consultation: Consultation) {
    const { manner, userId } = consultation.master;
    // A master whom somebody plays in a window answers for himself.
    if (manner !== 'answers' || isInWindow(userId)) return;
    answerSoon(store, consultation, userId, () => answerFor(consultation, repliesIn(consultation).length));
  }

  function playCustomer(consultation: Consultation) {
    const { customer } = consultation;
    const lines = store.get(visitors).get(consultation);
    // An ordinary customer has no lines, and a visitor's list runs empty; neither says anything
    // more.
    if (!lines?.length) return;
    answerSoon(
      store,
      consultation,
      customer.id,
      () => lines.shift() ?? '',
      (running) => {
        // Each line is taken off the list as it is said, so an empty list means the visitor has
        // finished and his order can end.
        if (lines.length === 0) endOrderAs(store, customer, running);
      },
    );
  }

  // Somebody without a connection counts as not in a window, just like one whose connection
  // belongs to the cast.
  const isInWindow = (personId: string) => connectionOf(store, personId)?.isCast === false;

  function isChenIdle() {
    const [last] = consultationsOf(store, CHEN);
    // True only if Chen is in a window and nobody else is.
    const isAlone = everybody(store).every(({ id }) => isInWindow(id) === (id === CHEN.id));
    const hasRested = !last || clock.now() - Date.parse(last.updatedAt) > PAUSE_BETWEEN_VISITS_MS;
    return isAlone && hasRested && mayVisitChen(store);
  }

  orderStarted.on(store, playMaster);
  messageCounted.on(store, ({ consultation, message }) =>
    (message.from === consultation.customer.id ? playMaster : playCustomer)(consultation),
  );
  unprompted(store, { everyMs: LOOK_EVERY_MS, isWatched: isChenIdle }, () => visitChen(store));
}
