/*
 * Plays either side of a call for the sandbox: it rings or answers, talks from a script and, as
 * the master, replies to what the customer writes. talk runs the script on the store's clock, and
 * answerChat takes over from it at the customer's first written message. Both hold on to the Call
 * and check endedAt before speaking, as it may end between two lines.
 */
import { languageOf } from '@orlavo/shared-types/locales';
import { actAs } from '../cast/actor';
import { sayNext } from '../cast/floor';
import { hasRealMember, unprompted } from '../cast/lively';
import { goOnAir, say, spokenIn } from '../cast/speech';
import { answerByChart } from '../cast/talk/answer-by-chart';
import { converse } from '../cast/talk/conversation';
import { castMemory } from '../cast/talk/memory';
import { messageSent, sendMessage } from '../im/messages';
import { readIn } from '../languages';
import type { Master } from '../masters/master';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import type { Store } from '../store';
import { languageOfLetters } from '../translation/letters';
import { learnPhrase } from '../translation/phrase-book';
import { grantCoins, walletOf } from '../wallet/ledger';
import { type Call, callEnded, otherSide, type Side } from './calls';
import { hangUp } from './ending';
import { answer, ring } from './invitations';
import { CUSTOMERS_LINES, IN_PRIVATE, type Line, MASTERS_LINES } from './words';

const GREETS_AFTER_MS = 2500;
const ANSWERS_AFTER_MS = 3000;
const SPEAKS_EVERY_MS = 15_000;
const STEPS_IN_POCKET = 5;

export const enterAsCast = (store: Store, call: Call, { person }: Side) =>
  goOnAir(actAs(store, person), call.sessionId);

/** The sandbox answers for the master, and plays them from then on. */
export function pickUp(store: Store, call: Call) {
  // Set before answer, which announces the call, so that whoever listens already sees a cast
  // callee.
  call.callee.isCast = true;
  answer(store, call);
}

export function ringAsCast(store: Store, customer: Person, master: Master): Call {
  // Tops the customer up to five times the call's price: at 20 a step the goal is 100, so 30 coins
  // in the wallet bring a grant of 70, and 120 bring none.
  const coins = STEPS_IN_POCKET * master.callPrice - walletOf(store, customer).availableCoins;
  if (coins > 0) grantCoins(store, customer, { key: `cast-call:${newId()}`, reason: 'recharge', coins });
  return ring(store, customer, master, { isCast: true });
}

/** A master answers what the customer writes, as the hosts of the rooms do, in the chat and aloud. Gives back its own end. */
function answerChat(store: Store, call: Call, side: Side, onAsked: () => void) {
  const own = { host: [], guests: [], chat: [], answers: [], courtesies: IN_PRIVATE };
  const { reply } = converse(own, store.get(castMemory));
  const customer = otherSide(call, side);
  const { person } = customer;
  return messageSent.on(store, ({ from, to, text = '' }) => {
    // Only the customer's messages in this call's chat count, and only with a letter, digit or
    // symbol in them: "ok" is answered, "..." isn't.
    if (to !== call.sessionId || from !== person.id || !/[\p{L}\p{N}\p{S}]/u.test(text)) return;
    onAsked();
    const written = languageOfLetters(text);
    store.clock.after(ANSWERS_AFTER_MS, () => {
      const line = reply([text], person.name, (message) => answerByChart(store, person, message));
      if (!line || call.endedAt) return;
      learnPhrase(store, line);
      // The reply is in the language the customer wrote in, except that English gives way to their
      // caption language: "hello" from somebody with Chinese captions is answered in Chinese.
      sendMessage(store, side.person.id, {
        conversationId: call.sessionId,
        conversationType: 'group',
        text: readIn(line, written === 'en' ? customer.captionLanguage : written),
      });
      sayNext(store, call.sessionId, side.person, spokenIn(side.captionLanguage, line));
    });
  });
}

/** A seeded person greets, and goes on talking where the cast is lively. A customer hangs up when all is said. */
export function talk(store: Store, call: Call, side: Side) {
  const isCustomer = side === call.caller;
  const [greeting, ...lines] = isCustomer ? CUSTOMERS_LINES : MASTERS_LINES;
  const speak = (line: Line | undefined) => {
    if (!line || call.endedAt) return;
    // The speaker's language is taken out as the spoken text, and what is left over becomes the
    // translations.
    const { [languageOf(side.captionLanguage) ?? 'en']: text, ...translations } = line;
    say(store, side.person, { text, translations, language: side.captionLanguage });
  };
  store.clock.after(GREETS_AFTER_MS, () => speak(greeting));
  const habit = { everyMs: SPEAKS_EVERY_MS, isWatched: () => hasRealMember(store, call.sessionId) };
  // A customer has two lines after the greeting, so turn 2 hangs up. A master has four and starts
  // over: turn 5 gives the line at index 1.
  const stop = unprompted(store, habit, (turn) => {
    if (isCustomer && turn >= lines.length) hangUp(store, call, side.person);
    else speak(lines[turn % lines.length]);
  });
  // For a customer both names hold the same function, which then runs twice when the call ends.
  const stopAnswering = isCustomer ? stop : answerChat(store, call, side, stop);
  callEnded.on(store, (ended) => {
    if (ended !== call) return;
    stop();
    stopAnswering();
  });
}
