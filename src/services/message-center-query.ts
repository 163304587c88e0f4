/*
 * Builds the message center's query keys with the user ahead of the locale, so that invalidating
 * by prefix reaches a user's summaries in every locale.
 */
import type { QueryClient } from '@tanstack/react-query';

export const MESSAGE_CENTER_QUERY_KEY = ['message-center'] as const;

export const messageCenterQueryKey = (userId: string | undefined, locale: string) =>
  [...MESSAGE_CENTER_QUERY_KEY, userId, locale, 'summary'] as const;

/** Without a user, everybody's. */
export const invalidateMessageCenter = (queryClient: QueryClient, userId?: string) =>
  queryClient.invalidateQueries({
    queryKey: userId ? [...MESSAGE_CENTER_QUERY_KEY, userId] : MESSAGE_CENTER_QUERY_KEY,
  });
