/*
 * Works out what one person sees of a conversation: the preview, the unread count, whether it is
 * hidden and whether they may write. Nothing is kept here; each record is computed from the
 * letters, the stored messages and that person's side, so the two may get different records of the
 * same conversation. The list filters and sorts by those finished records, and paging cuts it
 * afterwards.
 */
import type { DirectConversation, DirectConversationPageQuery } from '@orlavo/shared-types/direct-message';
import { pairKey } from '../im/admission';
import { personById } from '../people/people';
import { SDK_APP_ID } from '../relay/signatures';
import { interactionState } from '../safety/blocks';
import type { Store } from '../store';
import { stageOf } from './auto-replies';
import {
  approvedMasterOf,
  type Conversation,
  conversationsOf,
  GENERATION,
  otherIn,
  sideOf,
} from './conversations';
import { isWelcome, sentIn, whyNotWrite } from './letters';

const PREVIEW_LENGTH = 500;
/**
 * For ordinary dates these strings have one width and one time zone, so listOf can sort them as
 * text.
 */
const iso = (time: number) => new Date(time).toISOString();

/** A conversation as one of its two sees it. Of the other's letters, only those with a receipt count. */
export function recordOf(store: Store, conversation: Conversation, personId: string): DirectConversation {
  const { id, kind, stored } = conversation;
  // Needs a person with a side here. A master has none in a conversation of automatic replies, and
  // this line would throw.
  const { lastReadSequence, openedAt, hiddenAt } = sideOf(conversation, personId);
  const peerUserId = otherIn(conversation, personId);
  const peer = personById(store, peerUserId);
  const master = approvedMasterOf(store, peerUserId);
  const isDirect = kind === 'direct_user';
  // Stored texts get the same from and at as letters, so what follows works for both kinds. The
  // card and the guidance are left out and so don't show in the preview.
  const messages = isDirect
    ? sentIn(conversation).filter(({ from, isDelivered }) => from === personId || isDelivered)
    : stored.flatMap((message) =>
        message.kind === 'user_text' ? { ...message, from: personId, at: Date.parse(message.createdAt) } : [],
      );
  const last = messages.at(-1);
  // With letters 2 and 4 from the other person and 2 as the last read, one is unread.
  const unreadCount = messages.filter(
    ({ from, sequence }) => from !== personId && sequence > lastReadSequence,
  ).length;
  // Zero marks a conversation neither opened nor written in, which listOf leaves out.
  const lastActivityAt = last?.at ?? openedAt ?? 0;
  // Hidden at 10:00, it comes back with an own letter of 10:05. A letter sent at 9:59 but received
  // at 10:01 brings it back too, being unread although older.
  const isHidden = hiddenAt !== null && unreadCount === 0 && lastActivityAt <= hiddenAt;
  const blocks = interactionState(store, personId, peerUserId);
  return {
    id,
    kind,
    transport: isDirect
      ? {
          provider: 'tencent',
          sdkAppId: SDK_APP_ID,
          environment: 'dev',
          conversationId: pairKey(personId, peerUserId),
          peerUserId,
          generation: GENERATION,
        }
      : { provider: 'server_only' },
    target: {
      userId: peerUserId,
      masterId: master?.id ?? null,
      name: master?.displayName ?? peer?.name ?? '?',
      avatarUrl: peer?.avatarUrl ?? null,
    },
    lastMessagePreview: last?.text.slice(0, PREVIEW_LENGTH) ?? null,
    lastMessageSequence: (isDirect ? sentIn(conversation) : stored).at(-1)?.sequence ?? 0,
    lastActivityAt: iso(lastActivityAt),
    unreadCount,
    hiddenAt: isHidden ? iso(hiddenAt) : null,
    contactEstablished: isDirect && isWelcome(store, conversation, personId),
    autoReplyStage: isDirect ? null : stageOf(conversation),
    canSend: !whyNotWrite(store, conversation, personId),
    blockedByMe: blocks === 'blocked_by_me' || blocks === 'mutual_block',
    blockedByTarget: blocks === 'blocked_by_master' || blocks === 'mutual_block',
    version: messages.length,
  };
}

/** What somebody has opened or been written in, and hasn't hidden since. The latest first. */
export const listOf = (store: Store, personId: string) =>
  conversationsOf(store, personId)
    .map((conversation) => recordOf(store, conversation, personId))
    .filter(({ hiddenAt, lastActivityAt }) => !hiddenAt && lastActivityAt !== iso(0))
    .sort((one, other) => other.lastActivityAt.localeCompare(one.lastActivityAt));

export function pageOf<Item>(items: Item[], { cursor, limit }: DirectConversationPageQuery) {
  // The cursor is an offset written as text; a missing or unreadable one starts from 0. For 25
  // items by 10 the next cursors are "10", "20" and null.
  const from = Number(cursor) || 0;
  return {
    items: items.slice(from, from + limit),
    nextCursor: from + limit < items.length ? String(from + limit) : null,
  };
}
