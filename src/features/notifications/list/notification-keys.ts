/**
 * Query keys that run from the general to the particular, so that invalidating a shorter one also
 * reaches the longer ones that begin with it.
 */
export const notificationKeys = {
  root: ['notifications'] as const,
  user: (userId: string) => ['notifications', userId] as const,
  all: (userId: string, locale: string) => ['notifications', userId, locale] as const,
  list: (userId: string, locale: string) => ['notifications', userId, locale, 'list'] as const,
  detail: (userId: string, locale: string, id: string) =>
    ['notifications', userId, locale, 'detail', id] as const,
};
