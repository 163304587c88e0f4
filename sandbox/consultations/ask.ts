/*
 * Places a complete consultation order on a customer's behalf, in one call. It first makes sure of
 * a birth profile and enough coins, then opens the consultation, writes the question with the
 * profiles attached, and activates it.
 */
import {
  MASTER_CHAT_MESSAGE_CONTEXT_ATTRIBUTE_KEY,
  type MasterChatMessageContext,
} from '@orlavo/shared-types/master-chat';
import type { Master } from '../masters/master';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import { addProfile, profilesOf } from '../profiles/profiles';
import { PROFILES } from '../profiles/seed';
import type { Store } from '../store';
import { grantCoins, walletOf } from '../wallet/ledger';
import { writeIn } from './messages';
import { activate } from './orders';
import { openConsultation } from './sessions';

/**
 * The default profile wins; otherwise one is copied from the first seeded profile under the
 * person's own name. It is undefined only when there is no seeded profile either.
 */
function ownProfileOf(store: Store, person: Person) {
  const own = profilesOf(store, person).find(({ defaultUserProfile }) => defaultUserProfile);
  const [model] = PROFILES;
  if (own || !model) return own;
  return addProfile(store, person, { ...model, name: person.name, birthTime: '1993-11-07T14:20+08:00' });
}

/** A customer orders a consultation without a window. Whoever lacks a birth profile or the coins is given them. */
export function ask(store: Store, customer: Person, master: Master, question: string, language = 'en') {
  // A missing profile becomes an empty list here.
  const profiles = [ownProfileOf(store, customer) ?? []].flat();
  // Only the shortfall is granted: with a price of 50 and 20 coins at hand it is 30, and with 50
  // or more nothing.
  const coins = master.chatPrice - walletOf(store, customer).availableCoins;
  if (coins > 0) grantCoins(store, customer, { key: newId(), reason: 'recharge', coins });
  const context: MasterChatMessageContext = {
    version: 1,
    analysisMode: 'birth-cal',
    profileIds: profiles.map(({ id }) => id),
    profiles,
    sentAt: store.clock.iso(),
  };
  // The question goes in before the activation, while the consultation still accepts its first
  // message from the customer.
  const consultation = openConsultation(store, customer, master, language);
  writeIn(store, consultation, customer.id, question, {
    [MASTER_CHAT_MESSAGE_CONTEXT_ATTRIBUTE_KEY]: JSON.stringify(context),
  });
  return activate(store, consultation);
}
