import type { MarketingContentChannel } from '@orlavo/shared-types/marketing';

type UserId = string | undefined;

/**
 * Keys run from general to specific, so filtering by a shorter one, such as contentRoot, reaches
 * each channel and locale cached under that user.
 */
export const marketingKeys = {
  root: ['marketing'] as const,
  user: (userId: UserId) => ['marketing', userId] as const,
  preferences: (userId: UserId) => ['marketing', userId, 'preferences'] as const,
  contentRoot: (userId: UserId) => ['marketing', userId, 'content'] as const,
  content: (userId: UserId, channel: MarketingContentChannel, locale: string) =>
    ['marketing', userId, 'content', channel, locale] as const,
};
