import type { QueryClient } from '@tanstack/react-query';

/** Without a user, everybody's. */
export const invalidateMessageCenter = (queryClient: QueryClient, userId?: string) =>
  queryClient.invalidateQueries({ queryKey: userId ? ['message-center', userId] : ['message-center'] });
