import { randomUUID } from 'node:crypto';
import type {
  DirectConversationKind,
  DirectMessage,
  DirectMessageBusinessCode,
} from '@orlavo/shared-types/direct-message';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { masterOfPerson } from '../masters/masters';
import { personById } from '../people/people';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';

export const GENERATION = 1;

/** A text between two people. It is granted, then sent over the messaging service, then delivered by a receipt. */
export interface Letter {
  operationId: string;
  clientMessageId: string;
  from: string;
  text: string;
  sequence: number;
  at: number;
  providerMessageId?: string;
  isDelivered: boolean;
}

interface Side {
  lastReadSequence: number;
  /** When they opened the conversation themselves. */
  openedAt: number | null;
  /** What came before is no longer in their list. */
  hiddenAt: number | null;
}

export interface Conversation {
  id: string;
  kind: DirectConversationKind;
  /** Who began it, and with whom. A master's side of automatic replies is nobody's. */
  memberIds: [string, string];
  sides: Map<string, Side>;
  letters: Letter[];
  /** With a master, the server keeps the messages. */
  stored: DirectMessage[];
}

export const conversations = shelf((): Conversation[] => []);

export const refusal = (status: ContentfulStatusCode, code: DirectMessageBusinessCode, message: string) =>
  new Refusal(status, code, message, {
    statusCode: status,
    businessStatus: 'rejected',
    details: { retryable: code === 'CHAT_RATE_LIMITED' },
  });

export const approvedMasterOf = (store: Store, personId: string) =>
  personById(store, personId)?.masterStatus === 'approved' ? masterOfPerson(store, personId) : undefined;

export const otherIn = ({ memberIds: [one, other] }: Conversation, personId: string) =>
  personId === one ? other : one;

export const conversationsOf = (store: Store, personId: string) =>
  store.get(conversations).filter(({ sides }) => sides.has(personId));

export const sideOf = ({ sides }: Conversation, personId: string) => sides.get(personId) as Side;

export function ownConversation(store: Store, personId: string, id: string | undefined): Conversation {
  const conversation = conversationsOf(store, personId).find((own) => own.id === id);
  if (conversation) return conversation;
  throw refusal(404, 'CHAT_TARGET_NOT_FOUND', 'There is no such conversation.');
}

/** Two people have one conversation, whoever begins it. */
export function conversationWith(store: Store, personId: string, targetId: string): Conversation {
  if (personId === targetId)
    throw refusal(400, 'CHAT_SELF_MESSAGE_FORBIDDEN', 'You cannot write to yourself.');
  if (!personById(store, targetId)) throw refusal(404, 'CHAT_TARGET_NOT_FOUND', 'Nobody has this id.');
  const kind = approvedMasterOf(store, targetId) ? 'master_auto_reply' : 'direct_user';
  const known = conversationsOf(store, personId).find(
    (own) => own.kind === kind && otherIn(own, personId) === targetId,
  );
  if (known) return known;
  const readers = kind === 'direct_user' ? [personId, targetId] : [personId];
  const conversation: Conversation = {
    id: randomUUID(),
    kind,
    memberIds: [personId, targetId],
    sides: new Map(readers.map((id) => [id, { lastReadSequence: 0, openedAt: null, hiddenAt: null }])),
    letters: [],
    stored: [],
  };
  store.get(conversations).push(conversation);
  return conversation;
}

/** It leaves the list, with what was unread, until something new happens in it. */
export function hide(store: Store, conversation: Conversation, personId: string) {
  const side = sideOf(conversation, personId);
  const delivered = conversation.letters.filter(({ isDelivered }) => isDelivered);
  side.hiddenAt = store.clock.now();
  side.lastReadSequence = Math.max(side.lastReadSequence, ...delivered.map(({ sequence }) => sequence));
}

export function hideAll(store: Store, personId: string) {
  for (const conversation of conversationsOf(store, personId)) hide(store, conversation, personId);
}
