/*
 * Checks the joining of two pages that share a conversation, with a device count that differs from
 * the server's.
 */
import type { MessageCenterSummaryResponse } from '@orlavo/shared-types/message-center';
import { expect, test } from 'vitest';
import { joinPages } from './join-pages';

const page = (items: object[], nextCursor: string | null) =>
  ({
    categories: [{ category: 'system', unreadCount: 3 }],
    totalUnreadCount: 7,
    directConversations: { items, nextCursor },
  }) as MessageCenterSummaryResponse;

test('adds to the total what the device counts, and keeps a repeated conversation in its first place', () => {
  // 'a' is on both pages: it keeps the first position but takes version 2 from the later page.
  const pages = [page([{ id: 'a', version: 1 }, { id: 'b' }], '2'), page([{ id: 'a', version: 2 }], null)];
  // The category goes from 3 to 5, so the total of 7 becomes 7 + 5 - 3 = 9. The cursor is the last
  // page's null.
  expect(
    joinPages(pages, (categories) => categories.map((one) => ({ ...one, unreadCount: 5 }))),
  ).toMatchObject({
    totalUnreadCount: 9,
    directConversations: { items: [{ id: 'a', version: 2 }, { id: 'b' }], nextCursor: null },
  });
});
