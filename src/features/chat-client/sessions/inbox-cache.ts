/*
 * Keeps one inbox of chat sessions and previews per user in a stored record. The setters hand a
 * function to change, which merges its result over what is held and drops the write if nothing
 * differs; a real change goes through write, which stores the map of users and tells the
 * listeners. Reading is synchronous underneath, so a store hook can use it, and the async
 * functions wrap the same record.
 */
import type { MasterChatSessionListItem } from '@orlavo/shared-types/master-chat';
import { z } from 'zod';
import { createListeners } from '@/core/listeners';
import { areSemanticValuesEqual } from '@/core/semantic-equality';
import { mapOf } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';
import type { ConversationPreview } from '../client/conversation-key';
import { paidMasterChatSessionsSchema } from './paid-session';

export interface CachedMasterChatInbox {
  /** By conversation key. */
  previews: Record<string, ConversationPreview>;
  sessions: MasterChatSessionListItem[];
  updatedAt: number;
}

const EMPTY: CachedMasterChatInbox = { previews: {}, sessions: [], updatedAt: 0 };

/**
 * A stored text or timestamp of the wrong type becomes null, and a wrong count 0. Only
 * conversationId has no such fallback.
 */
const readPreviews = mapOf(
  z.object({
    conversationId: z.string(),
    text: z.string().nullable().catch(null),
    timestamp: z.number().nullable().catch(null),
    unreadCount: z.number().catch(0),
  }),
);

const inboxes = storedRecord<Record<string, CachedMasterChatInbox>>({
  key: 'master-chat.inbox-cache.v1',
  lifetime: 'session',
  read: mapOf(
    paidMasterChatSessionsSchema.extend({
      previews: z.unknown().optional().transform(readPreviews),
      updatedAt: z.number().catch(0),
    }),
  ),
});

const listeners = createListeners();
// Passes on the changes that the record itself reports; write tells the listeners on its own.
inboxes.subscribe(() => listeners.tell());

function write(all: Record<string, CachedMasterChatInbox>) {
  inboxes.set(all);
  listeners.tell();
}

/** Writes only what makes a difference. */
function change(
  appUserId: string,
  makeChanges: (inbox: CachedMasterChatInbox) => Partial<CachedMasterChatInbox> | undefined,
) {
  const all = inboxes.get();
  const held = all[appUserId];
  const changes = makeChanges(held ?? EMPTY);
  const changed = { ...(held ?? EMPTY), ...changes };
  // Compared before updatedAt is renewed, so the time tells of the last real change, not of the
  // last attempt.
  if (!changes || areSemanticValuesEqual(held, changed)) return;
  write({ ...all, [appUserId]: { ...changed, updatedAt: Date.now() } });
}

/** Tells of every write, also another window's. */
export const subscribeToMasterChatInboxCache = listeners.add;

export const readCachedMasterChatInbox = (appUserId?: string | null): CachedMasterChatInbox | null =>
  (appUserId && inboxes.get()[appUserId]) || null;

export const getCachedMasterChatInbox = async (appUserId?: string | null) =>
  readCachedMasterChatInbox(appUserId);

export async function setCachedMasterChatSessions(input: {
  appUserId: string;
  sessions: MasterChatSessionListItem[];
}) {
  // A list that doesn't fit the schema rejects here, before the cache is touched.
  const { sessions } = paidMasterChatSessionsSchema.parse(input);
  change(input.appUserId, () => ({ sessions }));
}

/** Previews that aren't in the list stay. */
export async function setCachedMasterChatPreviews(input: {
  appUserId: string;
  previews: ConversationPreview[];
}) {
  // If one conversation comes twice, the later preview wins.
  const arrived = Object.fromEntries(input.previews.map((preview) => [preview.conversationId, preview]));
  change(input.appUserId, ({ previews }) => ({ previews: { ...previews, ...arrived } }));
}

export async function updateCachedMasterChatPreview(input: {
  appUserId: string;
  conversationId: string;
  /** Gives nothing to leave it as it is. */
  update(current: ConversationPreview | undefined): ConversationPreview | undefined;
}) {
  const { appUserId, conversationId, update } = input;
  change(appUserId, ({ previews }) => {
    const preview = update(previews[conversationId]);
    return preview && { previews: { ...previews, [conversationId]: preview } };
  });
}

/** Without a user, everybody's. */
export async function clearCachedMasterChatInbox(appUserId?: string | null) {
  // With users a and b, clearing a writes back b alone. Without an id the source is an empty
  // object, so nobody is left.
  const others = Object.entries(appUserId ? inboxes.get() : {}).filter(([id]) => id !== appUserId);
  write(Object.fromEntries(others));
}
