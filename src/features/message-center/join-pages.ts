/*
 * Folds the loaded summary pages into one response of the same shape, so that readers needn't know
 * about paging.
 */
import type {
  MessageCenterCategorySummary,
  MessageCenterSummaryResponse,
} from '@orlavo/shared-types/message-center';

type Categories = MessageCenterCategorySummary[];

const unreadIn = (categories: Categories) =>
  categories.reduce((sum, { unreadCount }) => sum + unreadCount, 0);

/** The first page's counts with what the device adds to them, and the conversations of all pages, each once. */
export function joinPages(
  pages: MessageCenterSummaryResponse[],
  addOwn: (categories: Categories) => Categories,
): MessageCenterSummaryResponse | undefined {
  const [first] = pages;
  if (!first) return undefined;
  // addOwn has to return new summaries and leave its input alone: first.categories is summed again
  // below, and if it had been changed in place the difference would be lost.
  const categories = addOwn(first.categories);
  const conversations = pages.flatMap((page) => page.directConversations.items);
  // The total is adjusted by the difference and not summed afresh, because it can count more than
  // the categories do: 7 with a category raised from 3 to 5 gives 9. The Map keeps a repeated id
  // in its first place with its latest data.
  return {
    categories,
    totalUnreadCount: first.totalUnreadCount + unreadIn(categories) - unreadIn(first.categories),
    directConversations: {
      items: [...new Map(conversations.map((item) => [item.id, item])).values()],
      nextCursor: pages.at(-1)?.directConversations.nextCursor ?? null,
    },
  };
}
