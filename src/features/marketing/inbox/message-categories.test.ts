import { expect, test } from 'vitest';
import { itemOf } from '../testing/items';
import { mergeMarketingMessageCategories } from './message-categories';

test("counts the inbox's unread items among the system's, and previews the newest", () => {
  const row = { unreadCount: 3, latestPreview: 'Old', latestAt: '2026-01-01T12:00:00Z' };
  const items = [
    itemOf('twice'),
    itemOf('twice'),
    itemOf('earlier', { createdAt: '2026-01-02T07:00:00+08:00' }),
    itemOf('newest', { createdAt: '2026-01-02T00:00:00Z', isRead: true }),
    itemOf('expired', { createdAt: '2026-02-01T00:00:00Z', expiresAt: '2020-01-01T00:00:00Z' }),
  ];
  const rows = mergeMarketingMessageCategories(
    [
      { ...row, category: 'service' },
      { ...row, category: 'system' },
    ],
    items,
  );
  expect(rows).toMatchObject([row, { unreadCount: 5, latestPreview: 'newest' }]);
});
