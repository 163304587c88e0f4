/*
 * Takes a text between two people from permission to delivery. A grant checks the rules and keeps
 * a letter; when the messaging service is offered the message, it is compared with that letter,
 * and once sent the letter gets the service's id; the reader's receipt then marks it delivered.
 * The letters of the conversation are the shared state, and one without a provider id is granted
 * but not sent. superviseLetters has to be called for a store before letters are written there, or
 * they would not be marked as sent.
 */
import { createHash, randomUUID } from 'node:crypto';
import { isDeepStrictEqual } from 'node:util';
import type {
  AcknowledgeDirectMessageReceiptRequest,
  CreateDirectMessageSendIntentRequest,
  DirectMessageProviderAttributes,
} from '@orlavo/shared-types/direct-message';
import { DAY_MS, MINUTE_MS } from '../clock';
import { isFollowing } from '../follows/follows';
import { admitPair } from '../im/admission';
import type { Message } from '../im/message';
import { messageOffered, messageSent, sendMessage } from '../im/messages';
import { personById } from '../people/people';
import { forbidden } from '../relay/refusal';
import { interactionState } from '../safety/blocks';
import type { Store } from '../store';
import { topic } from '../topic';
import {
  approvedMasterOf,
  type Conversation,
  conversationsOf,
  conversationWith,
  GENERATION,
  type Letter,
  otherIn,
  refusal,
} from './conversations';

/**
 * Counted from the letter's own time, both in the check below and in the expiry told to the app.
 */
export const PERMIT_MS = MINUTE_MS;
const MAX_CHARACTERS = 500;
const NEW_CONTACTS_A_DAY = 20;

/**
 * Raised after the letter has its provider id, so a listener already finds it in sentIn.
 */
export const letterSent = topic<{ conversation: Conversation; letter: Letter }>();

export const sentIn = ({ letters }: Conversation) =>
  letters.filter(({ providerMessageId }) => providerMessageId);

/**
 * Has to give the same result each time for the same letter, because grantedFor builds it again
 * and compares every field. A field that changed between calls, such as the current time, would
 * make granted messages fail.
 */
export const attributesOf = (
  conversation: Conversation,
  letter: Letter,
): DirectMessageProviderAttributes => ({
  directMessageVersion: 1,
  conversationId: conversation.id,
  clientMessageId: letter.clientMessageId,
  sendOperationId: letter.operationId,
  serverSequence: letter.sequence,
  textHash: createHash('sha256').update(letter.text).digest('hex'),
  provider: 'tencent',
  generation: GENERATION,
});

/** Whether the other person has written to this one, or follows them. */
export function isWelcome(store: Store, conversation: Conversation, personId: string) {
  const otherId = otherIn(conversation, personId);
  return isFollowing(store, otherId, personId) || sentIn(conversation).some(({ from }) => from === otherId);
}

/**
 * Returns the refusal instead of throwing it, so a record can turn it into canSend and the cast
 * can keep silent. checkText is the one that throws it.
 */
export function whyNotWrite(store: Store, conversation: Conversation, personId: string) {
  const otherId = otherIn(conversation, personId);
  if (approvedMasterOf(store, personId))
    return refusal(403, 'CHAT_MASTER_SENDER_FORBIDDEN', 'Masters write in consultations.');
  if (interactionState(store, personId, otherId) !== 'none' || personById(store, otherId)?.disabledAt) {
    return refusal(403, 'CHAT_INTERACTION_NOT_ALLOWED', 'This person cannot receive your messages.');
  }
}

export function checkText(store: Store, conversation: Conversation, personId: string, text: string) {
  const reason = whyNotWrite(store, conversation, personId);
  if (reason) throw reason;
  if (!text.trim()) throw refusal(400, 'CHAT_MESSAGE_EMPTY', 'The message is empty.');
  // The segmenter splits by what a reader sees as one character, so an emoji made of several code
  // points counts once, where text.length would count more.
  if ([...new Intl.Segmenter().segment(text)].length > MAX_CHARACTERS)
    throw refusal(400, 'CHAT_MESSAGE_TOO_LONG', 'The message is too long.');
}

/**
 * If the other person had written, this one would be welcome, so a sent letter found here is their
 * own unanswered one.
 */
const isWaitingForReply = (store: Store, conversation: Conversation, personId: string) =>
  !isWelcome(store, conversation, personId) && sentIn(conversation).length > 0;

function checkStrangerLimits(store: Store, conversation: Conversation, personId: string) {
  // Answers and letters to followers leave here, before the daily count.
  if (isWelcome(store, conversation, personId)) return;
  if (isWaitingForReply(store, conversation, personId)) {
    throw refusal(409, 'CHAT_STRANGER_MESSAGE_LIMIT_REACHED', 'Wait for a reply or a follow.');
  }
  // Counts conversations this person began within the last 24 hours, not since midnight. A reply
  // doesn't free a place, but a follow from the other person does. The present conversation has no
  // sent letter at this point, so it isn't in the count and the twentieth contact still passes.
  const begunToday = conversationsOf(store, personId).filter((own) => {
    const [first] = sentIn(own);
    return (
      first?.from === personId &&
      first.at > store.clock.now() - DAY_MS &&
      !isFollowing(store, otherIn(own, personId), personId)
    );
  });
  if (begunToday.length >= NEW_CONTACTS_A_DAY)
    throw refusal(429, 'CHAT_DAILY_STRANGER_LIMIT_REACHED', 'Too many new contacts today.');
}

export function addLetter(
  conversation: Conversation,
  from: string,
  text: string,
  at: number,
  clientMessageId: string = randomUUID(),
) {
  // Granted letters that are never sent take a number as well, so the sent ones may have gaps: if
  // 2 was not sent, the reader sees 1 and 3.
  const sequence = conversation.letters.length + 1;
  const letter: Letter = {
    operationId: randomUUID(),
    clientMessageId,
    from,
    text,
    sequence,
    at,
    isDelivered: false,
  };
  conversation.letters.push(letter);
  return letter;
}

/** Whoever repeats a request gets its first grant. */
export function grant(
  store: Store,
  conversation: Conversation,
  from: string,
  { clientMessageId, text }: CreateDirectMessageSendIntentRequest,
) {
  // Looked up before the checks, so a repeat isn't refused by limits that its own first letter has
  // used up. The same id with another text or writer is a conflict. The letter keeps its time, so
  // repeating an unsent one doesn't extend the permit.
  const earlier = conversation.letters.find((letter) => letter.clientMessageId === clientMessageId);
  if (earlier?.from === from && earlier.text === text) return earlier;
  if (earlier) throw refusal(409, 'CHAT_MESSAGE_ID_CONFLICT', 'This id belongs to another message.');
  checkText(store, conversation, from, text);
  checkStrangerLimits(store, conversation, from);
  // Comes after the checks, so a refused text doesn't get this far.
  admitPair(store, ...conversation.memberIds);
  return addLetter(conversation, from, text, store.clock.now(), clientMessageId);
}

/**
 * The messaging service addresses a chat by the other person's id. The conversation's own id
 * travels in the attributes.
 */
export const draftOf = (conversation: Conversation, letter: Letter) => ({
  conversationId: otherIn(conversation, letter.from),
  conversationType: 'chat' as const,
  text: letter.text,
  attributes: attributesOf(conversation, letter),
});

/** For those without a window, by everybody's rules. */
export function write(store: Store, from: string, to: string, text: string) {
  const conversation = conversationWith(store, from, to);
  // A fresh id makes each call a new letter, even with the same text.
  const letter = grant(store, conversation, from, { clientMessageId: randomUUID(), text });
  sendMessage(store, from, { ...draftOf(conversation, letter), suppressPush: true });
}

/** The letter that has just this text and these attributes. */
function grantedFor(
  store: Store,
  personId: string,
  { text, attributes }: Pick<Message, 'text' | 'attributes'>,
) {
  const conversation = conversationsOf(store, personId).find(({ id }) => id === attributes.conversationId);
  const letter = conversation?.letters.find(({ operationId }) => operationId === attributes.sendOperationId);
  // The text is compared by itself, because the attributes hold only a hash and would match the
  // letter whatever text came with them.
  if (!conversation || !letter || letter.text !== text) return undefined;
  return isDeepStrictEqual(attributesOf(conversation, letter), attributes)
    ? { conversation, letter }
    : undefined;
}

export function takeReceipt(store: Store, readerId: string, receipt: AcknowledgeDirectMessageReceiptRequest) {
  const letter = grantedFor(store, readerId, receipt)?.letter;
  // The reader must be the other of the two, and the id must be the one the letter got when sent.
  // Repeating a good receipt changes nothing.
  if (!letter || letter.from === readerId || letter.providerMessageId !== receipt.providerMessageId) {
    throw refusal(409, 'CHAT_MESSAGE_ID_CONFLICT', 'No such message was sent to you.');
  }
  letter.isDelivered = true;
}

/** The messaging service passes a direct message once, and only as it was granted. */
export function superviseLetters(store: Store) {
  messageOffered.on(store, (message) => {
    if (!('directMessageVersion' in message.attributes)) return;
    const { from, to, timestamp } = message;
    // When no letter fits, both are undefined, isOwn is falsy and the message is refused before
    // the letter is looked at.
    const { conversation, letter } = grantedFor(store, from, message) ?? {};
    const isOwn = conversation && letter?.from === from && otherIn(conversation, from) === to;
    // A letter granted at 12:00:00 passes until 12:01:00 inclusive. Waiting is asked again here
    // because two letters to a stranger can be granted before either is sent; once the first has
    // gone, the second is refused.
    if (
      !isOwn ||
      letter.providerMessageId ||
      timestamp > letter.at + PERMIT_MS ||
      isWaitingForReply(store, conversation, from)
    ) {
      throw forbidden('This message was not granted');
    }
  });

  messageSent.on(store, (message) => {
    const granted = grantedFor(store, message.from, message);
    if (!granted) return;
    // The time moves from the grant to the sending, so the daily count and the latest activity go
    // by when it was sent.
    Object.assign(granted.letter, { providerMessageId: message.id, at: message.timestamp });
    letterSent.emit(store, granted);
  });
}
