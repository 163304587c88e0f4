/**
 * Builds nested query keys, so that invalidating the root also reaches conversations and their
 * messages; a missing id becomes null in its place.
 */
type Id = string | null | undefined;

export const DIRECT_CONVERSATIONS_QUERY_KEY = ['direct-messaging'] as const;

export const buildDirectConversationQueryKey = (conversationId: Id, userId: Id) =>
  [...DIRECT_CONVERSATIONS_QUERY_KEY, userId ?? null, 'conversation', conversationId ?? null] as const;

export const buildDirectMessagesQueryKey = (conversationId: Id, userId: Id) =>
  [...buildDirectConversationQueryKey(conversationId, userId), 'messages'] as const;
