import type { MarketingContentItem } from '@orlavo/shared-types/marketing';
import type { MessageCenterCategorySummary } from '@orlavo/shared-types/message-center';
import { activeMarketingItems } from '../content/marketing-rules';

const PREVIEW_LENGTH = 500;

const isLater = (time: string, other: string | null) => !other || Date.parse(time) > Date.parse(other);

/** The inbox's items count among the system's messages. */
export function mergeMarketingMessageCategories(
  categories: MessageCenterCategorySummary[],
  items: readonly MarketingContentItem[],
): MessageCenterCategorySummary[] {
  const inbox = activeMarketingItems(items).filter(({ channel }) => channel === 'in_app');
  if (inbox.length === 0) return categories;
  const unread = inbox.filter(({ isRead }) => !isRead).length;
  const newest = inbox.reduce((best, item) => (isLater(item.createdAt, best.createdAt) ? item : best));
  const latest = { latestPreview: newest.content.body.slice(0, PREVIEW_LENGTH), latestAt: newest.createdAt };
  return categories.map((row) =>
    row.category === 'system'
      ? {
          ...row,
          unreadCount: row.unreadCount + unread,
          ...(isLater(newest.createdAt, row.latestAt) && latest),
        }
      : row,
  );
}
