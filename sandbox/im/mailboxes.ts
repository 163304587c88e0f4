/*
 * Keeps a list of messages for each person, pushes new ones to that person's windows, and works
 * out what a window has missed. A message's number is its place in the list, counted from 1, and
 * the counts of handed-over messages refer to these numbers, so the list may only grow at its end.
 */
import { IM_DELIVERIES, type ImDelivery, type ImMissedMessages } from '@orlavo/shared-types/im';
import { newId } from '../people/people';
import { isLoggedIn, pushTo } from '../relay/logins';
import { type Store, shelf } from '../store';
import { asSeenBy, type Message } from './message';

interface Mailbox {
  messages: Message[];
  /** How many have gone out to a window: so far, and before the current login. */
  handedOver: number;
  handedOverBeforeLogin: number;
}

const mailboxes = shelf(() => new Map<string, Mailbox>());
const epoch = shelf(newId);

function mailboxOf(store: Store, personId: string): Mailbox {
  const mailbox = store.get(mailboxes).get(personId) ?? {
    messages: [],
    handedOver: 0,
    handedOverBeforeLogin: 0,
  };
  store.get(mailboxes).set(personId, mailbox);
  return mailbox;
}

export function deliver(store: Store, personId: string, message: Message) {
  const mailbox = mailboxOf(store, personId);
  const number = mailbox.messages.push(message);
  // The count moves only when nothing before this message is outstanding. With 3 handed over and
  // number 5 arriving it stays at 3, or message 4 would pass for seen.
  if (isLoggedIn(store, personId) && mailbox.handedOver === number - 1) mailbox.handedOver = number;
  pushTo(store, personId, IM_DELIVERIES, {
    number,
    message: asSeenBy(personId, message),
  } satisfies ImDelivery);
}

export function noteLogin(store: Store, personId: string) {
  const mailbox = mailboxOf(store, personId);
  // Frozen here because deliveries during the login move the running count.
  mailbox.handedOverBeforeLogin = mailbox.handedOver;
}

export function missedBy(store: Store, personId: string, after?: number): ImMissedMessages {
  const mailbox = mailboxOf(store, personId);
  // With 5 messages and `after` 3, this gives numbers 4 and 5.
  const missed = mailbox.messages.slice(after ?? mailbox.handedOverBeforeLogin);
  mailbox.handedOver = mailbox.messages.length;
  return {
    epoch: store.get(epoch),
    messages: missed.map((message) => asSeenBy(personId, message)),
    latest: mailbox.messages.length,
  };
}
