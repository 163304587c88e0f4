/*
 * Keeps the threads of pairs and groups, and does what people do in them: write, signal typing,
 * read back and mark as read. A message to be sent passes the admission check, gets its timestamp,
 * is offered to listeners that may refuse it, and only then enters the thread and the mailboxes.
 * Threads are ordered by time, oldest first, and both the timestamps of new messages and the
 * paging of the history rely on that order.
 */
import {
  COMMUNICATION_EVENTS,
  type ImConversation,
  type ImHistoryPage,
  type ImTypingEvent,
} from '@orlavo/shared-types/im';
import { RELAY_CODE } from '@orlavo/shared-types/relay';
import { newId } from '../people/people';
import { pushTo } from '../relay/logins';
import { RelayRefusal } from '../relay/refusal';
import { type Store, shelf } from '../store';
import { topic } from '../topic';
import { checkMayRead, checkMayWrite, membersOf, pairKey } from './admission';
import { deliver } from './mailboxes';
import { asSeenBy, type Message } from './message';

export type Draft = ImConversation & Partial<Pick<Message, 'text' | 'image' | 'attributes' | 'suppressPush'>>;

/** Before a message is kept. A domain with a rule of its own, such as a consultation that has ended, refuses by throwing. */
export const messageOffered = topic<Message>();
export const messageSent = topic<Message>();
const messagesRead = topic<{ readerId: string; messages: Message[] }>();

const threads = shelf(() => new Map<string, Message[]>());

/** Oldest first. Two people have one thread, whatever they write about. */
function threadOf(store: Store, personId: string, { conversationId, conversationType }: ImConversation) {
  // The type leads the key, so a group and a pair can't share a thread. `clearGroup` spells out
  // the same "group " form and has to change along with this.
  const key = `${conversationType} ${conversationType === 'group' ? conversationId : pairKey(personId, conversationId)}`;
  const thread = store.get(threads).get(key) ?? [];
  store.get(threads).set(key, thread);
  return thread;
}

/**
 * Leaves the person out, so that a sender who also is a member of the group isn't served twice.
 */
const othersIn = (store: Store, personId: string, { conversationId, conversationType }: ImConversation) =>
  (conversationType === 'group' ? membersOf(store, conversationId) : [conversationId]).filter(
    (id) => id !== personId,
  );

function compose(from: string, draft: Draft, timestamp: number): Message {
  // What the draft calls its conversation is the receiver here: the other person's id, or the
  // group's.
  const { conversationId: to, conversationType, text, image, attributes = {}, suppressPush = false } = draft;
  return {
    id: newId(),
    conversationType,
    from,
    to,
    text,
    image,
    attributes,
    suppressPush,
    timestamp,
    readBy: new Set(),
  };
}

/** By everybody's rules, also for the cast and for routes. The sender gets it back too. */
export function sendMessage(store: Store, from: string, draft: Draft): Message {
  checkMayWrite(store, from, draft);
  // Fetched before composing, since the new timestamp depends on the last entry: with that at 1000
  // and the clock at 990, the message gets 1001.
  const thread = threadOf(store, from, draft);
  // No two of a thread share a time: the app sorts by it.
  const message = compose(from, draft, Math.max(store.clock.now(), (thread.at(-1)?.timestamp ?? 0) + 1));
  // Has to come before the push: when a listener throws, neither the thread nor a mailbox has the
  // message yet.
  messageOffered.emit(store, message);
  thread.push(message);
  for (const personId of [from, ...othersIn(store, from, draft)]) deliver(store, personId, message);
  messageSent.emit(store, message);
  return message;
}

/** Takes back all that a group has written. */
export function clearGroup(store: Store, groupId: string) {
  // Only the thread goes. Mailboxes are lists of their own and keep what was delivered.
  store.get(threads).delete(`group ${groupId}`);
}

/** For seeds: it is in the history, and nobody is told. */
export function addPastMessage(
  store: Store,
  from: string,
  draft: Draft,
  { timestamp, isRead = true }: { timestamp: number; isRead?: boolean },
): Message {
  const message = compose(from, draft, timestamp);
  // The sender isn't among the readers, and needn't be: `asSeenBy` counts one's own messages as
  // read.
  if (isRead) message.readBy = new Set(othersIn(store, from, draft));
  const thread = threadOf(store, from, draft);
  thread.push(message);
  // Past messages may be added in any order, but `sendMessage` takes the last entry for the
  // newest.
  thread.sort((one, other) => one.timestamp - other.timestamp);
  return message;
}

export function sendTyping(
  store: Store,
  from: string,
  signal: ImConversation & Partial<Pick<ImTypingEvent, 'typing' | 'attributes'>>,
) {
  checkMayWrite(store, from, signal);
  const { conversationType, typing = true, attributes = {} } = signal;
  // In a chat, the receiver knows the conversation by the id of the person who types, not by their
  // own.
  const conversationId = conversationType === 'group' ? signal.conversationId : from;
  const event: ImTypingEvent = { type: 'typing', typing, conversationId, conversationType, from, attributes };
  for (const personId of othersIn(store, from, signal)) pushTo(store, personId, COMMUNICATION_EVENTS, event);
}

export function readHistory(
  store: Store,
  readerId: string,
  { cursor, limit, ...conversation }: ImConversation & { cursor?: string | null; limit: number },
): ImHistoryPage {
  checkMayRead(store, readerId, conversation);
  const thread = threadOf(store, readerId, conversation);
  // The cursor is the id of the oldest message already given, and the page ends just before it. In
  // a thread of 5 with a limit of 2, the pages are 5 and 4, then 3 and 2, then 1 with a null
  // cursor.
  const end = cursor ? thread.findIndex(({ id }) => id === cursor) : thread.length;
  if (end < 0)
    throw new RelayRefusal(RELAY_CODE.notFound, 'The cursor names no message of this conversation');
  const page = thread.slice(Math.max(0, end - limit), end).reverse();
  return {
    messages: page.map((message) => asSeenBy(readerId, message)),
    cursor: end > limit ? (page.at(-1)?.id ?? null) : null,
  };
}

/** Without ids, the whole conversation. */
export function markRead(
  store: Store,
  readerId: string,
  request: ImConversation & { messageIds?: string[] },
) {
  checkMayRead(store, readerId, request);
  // Own messages and those read before are left out, so that listeners hear only of what is newly
  // read. An empty list of ids marks nothing, unlike a missing one.
  const messages = threadOf(store, readerId, request).filter(
    ({ id, from, readBy }) =>
      from !== readerId && !readBy.has(readerId) && (request.messageIds?.includes(id) ?? true),
  );
  for (const { readBy } of messages) readBy.add(readerId);
  if (messages.length > 0) messagesRead.emit(store, { readerId, messages });
}
