import { actAs } from '../cast/actor';
import { hasRealMember, unprompted } from '../cast/lively';
import { goOnAir, say } from '../cast/speech';
import type { Master } from '../masters/master';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import type { Store } from '../store';
import { grantCoins, walletOf } from '../wallet/ledger';
import { type Call, callEnded, type Side } from './calls';
import { baseLanguage } from './captions';
import { hangUp } from './ending';
import { answer, ring } from './invitations';
import { enterRoom } from './presence';
import { CUSTOMERS_LINES, type Line, MASTERS_LINES } from './words';

const GREETS_AFTER_MS = 2500;
const SPEAKS_EVERY_MS = 15_000;
const STEPS_IN_POCKET = 5;

export function enterAsCast(store: Store, call: Call, side: Side) {
  goOnAir(actAs(store, side.person), call.sessionId);
  enterRoom(store, call, side);
}

/** The sandbox answers for the master, and plays them from then on. */
export function pickUp(store: Store, call: Call) {
  call.callee.isCast = true;
  answer(store, call);
}

export function ringAsCast(store: Store, customer: Person, master: Master): Call {
  const coins = STEPS_IN_POCKET * master.callPrice - walletOf(store, customer).availableCoins;
  if (coins > 0) grantCoins(store, customer, { key: `cast-call:${newId()}`, reason: 'recharge', coins });
  return ring(store, customer, master, { isCast: true });
}

/** A seeded person greets, and goes on talking where the cast is lively. A customer hangs up when all is said. */
export function talk(store: Store, call: Call, side: Side) {
  const isCustomer = side === call.caller;
  const [greeting, ...lines] = isCustomer ? CUSTOMERS_LINES : MASTERS_LINES;
  const speak = (line: Line | undefined) => {
    if (!line || call.endedAt) return;
    const { [baseLanguage(side.captionLanguage)]: text = '', ...translations } = line;
    say(store, side.person, { text, translations, language: side.captionLanguage });
  };
  store.clock.after(GREETS_AFTER_MS, () => speak(greeting));
  const habit = { everyMs: SPEAKS_EVERY_MS, isWatched: () => hasRealMember(store, call.sessionId) };
  const stop = unprompted(store, habit, (turn) => {
    if (isCustomer && turn >= lines.length) hangUp(store, call, side.person);
    else speak(lines[turn % lines.length]);
  });
  callEnded.on(store, (ended) => ended === call && stop());
}
