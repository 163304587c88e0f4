/*
 * Builds marketing items and preferences for tests.
 */
import { MARKETING_CHANNELS, type MarketingContentItem } from '@orlavo/shared-types/marketing';

/**
 * The changes are spread last and win: itemOf('a', { isRead: true }) keeps 'a' as its ids, title
 * and body but is read.
 */
export const itemOf = (
  deliveryId: string,
  changes?: Partial<MarketingContentItem>,
): MarketingContentItem => ({
  deliveryId,
  taskId: deliveryId,
  channel: 'in_app',
  content: { title: deliveryId, body: deliveryId },
  jump: { page: 'recharge', fallbackPage: 'home' },
  createdAt: '2026-01-01T00:00:00Z',
  expiresAt: null,
  isRead: false,
  ...changes,
});

export const ALL_ON = {
  preferences: MARKETING_CHANNELS.map((channel) => ({ channel, enabled: true, version: 3, updatedAt: null })),
};
