/*
 * Lets seeded people act in consultations by themselves, on the sandbox's clock. visitChen picks a
 * customer and a script, asks the opening question and stores the remaining lines under the new
 * consultation. answerSoon plays one delayed answer, and a set of busy keys keeps answers by the
 * same person from overlapping.
 */
import { knownMaster } from '../masters/masters';
import { LINH, MEI } from '../people/friends';
import { personById } from '../people/people';
import { interactionState } from '../safety/blocks';
import { type Store, shelf } from '../store';
import { learnPhrase } from '../translation/phrase-book';
import { ask } from './ask';
import { type Consultation, isRunning, type Ordered, runningBetween } from './consultations';
import { typeIn, writeIn } from './messages';
import { VISITS } from './words';

const READING_MS = 1500;
const TYPING_MS = 2500;
const CUSTOMERS = [MEI, LINH];

/** The consultations of seeded customers, with what each has yet to say. */
export const visitors = shelf(() => new Map<Consultation, string[]>());
const beingAnswered = shelf(() => new Set<string>());

/** A seeded person reads, types and writes. What arrives meanwhile gets the same one answer. */
export function answerSoon(
  store: Store,
  consultation: Consultation,
  personId: string,
  words: () => string,
  afterwards?: (consultation: Ordered) => void,
) {
  const { sessionId, customer, master } = consultation;
  const key = `${sessionId} ${personId}`;
  if (!isRunning(consultation) || store.get(beingAnswered).has(key)) return;
  store.get(beingAnswered).add(key);
  // Asked again at each timer, because the order may end or one side may block the other during
  // the four seconds.
  const mayWrite = () =>
    isRunning(consultation) && interactionState(store, customer.id, master.userId) === 'none';
  store.clock.after(READING_MS, () => mayWrite() && typeIn(store, consultation, personId));
  store.clock.after(READING_MS + TYPING_MS, () => {
    // Freed before the check below; otherwise an answer that was called off would keep this person
    // silent in the session for good.
    store.get(beingAnswered).delete(key);
    if (!mayWrite()) return;
    writeIn(store, consultation, personId, words());
    afterwards?.(consultation);
  });
}

/**
 * The number of stored visits is the turn: with 3 stored and two items, 3 % 2 gives the second.
 * The list must not be empty.
 */
const inTurn = <Item>(store: Store, items: readonly Item[]) =>
  items[store.get(visitors).size % items.length] as Item;

function nextCustomer(store: Store) {
  const seeded = inTurn(store, CUSTOMERS);
  return personById(store, seeded.id) ?? seeded;
}

/**
 * Looks at the same customer whom visitChen would pick next, and changes nothing.
 */
export function mayVisitChen(store: Store) {
  const chen = knownMaster(store, 'chen');
  const customer = nextCustomer(store);
  const isOpen = chen.isAvailable && chen.isTextChatEnabled;
  return (
    isOpen &&
    interactionState(store, customer.id, chen.userId) === 'none' &&
    !runningBetween(store, customer, chen)
  );
}

/** A seeded customer asks Master Chen, answers his replies, thanks him and ends. Gives the session's id. */
export function visitChen(store: Store): string {
  // Script and customer are both chosen before the new visit is stored, so they read the same
  // count and stay paired.
  const visit = inTurn(store, VISITS);
  for (const phrase of visit) learnPhrase(store, phrase);
  // The first English line is the question; a visit of three phrases leaves two to say later.
  const [question = '', ...lines] = visit.map(([english]) => english);
  const consultation = ask(store, nextCustomer(store), knownMaster(store, 'chen'), question);
  store.get(visitors).set(consultation, lines);
  return consultation.sessionId;
}
