/*
 * Serves the message center: a summary of followers, notifications and direct conversations, a
 * read mark for followers and a clear for everything. Notifications and conversations carry their
 * own unread state, whereas a follow has only the time it began, so two maps of timestamps per
 * person stand in for it. The maps live in this registration's closure and are not part of the
 * store.
 */
import { directConversationPageQuerySchema } from '@orlavo/shared-types/direct-message';
import {
  clearMessageCenterRequestSchema,
  clearMessageCenterResponseSchema,
  markFollowersReadResponseSchema,
  messageCenterSummaryResponseSchema,
} from '@orlavo/shared-types/message-center';
import type { NotificationType } from '@orlavo/shared-types/notification';
import { read, readQuery, reply } from '../contract';
import { hideAll } from '../direct-messages/conversations';
import { listOf, pageOf } from '../direct-messages/records';
import type { Sandbox } from '../domain';
import { followersOf } from '../follows/follows';
import { notifications, notificationsOf } from '../notifications/notifications';
import { readBy } from '../notifications/words';
import { personById } from '../people/people';

/**
 * Notifications of these types count as 'service'; a type missing here lands in 'system', so the
 * two together cover the whole list.
 */
const SERVICE_TYPES: NotificationType[] = [
  'realtime_call_invitation',
  'text_consultation_order',
  'withdrawal_succeeded',
  'withdrawal_failed',
];

export default function messageCenter({ api, store, clock, signedIn }: Sandbox) {
  // The seeded followers are old news.
  const startedAt = clock.iso();
  // ISO times of one format sort as text, so they are compared as strings. A follow at the very
  // moment of the mark counts as read.
  const followersReadAt = new Map<string, string>();
  const clearedAt = new Map<string, string>();

  function summarizeFollowers(personId: string) {
    const follows = followersOf(store, personId).filter(
      ({ since }) => since > (clearedAt.get(personId) ?? ''),
    );
    // Taking the first as the latest relies on followersOf returning the newest first.
    const [latest] = follows;
    return {
      category: 'new_followers' as const,
      unreadCount: follows.filter(({ since }) => since > (followersReadAt.get(personId) ?? startedAt)).length,
      latestPreview: (latest && personById(store, latest.followerId)?.name) ?? null,
      latestAt: latest?.since ?? null,
    };
  }

  function summarize(personId: string, category: 'system' | 'service') {
    const items = notificationsOf(store, personId).filter(
      ({ type }) => SERVICE_TYPES.includes(type) === (category === 'service'),
    );
    return {
      category,
      unreadCount: items.filter(({ isRead }) => !isRead).length,
      latestPreview: (items[0] && readBy(store, personId, items[0]).body.slice(0, 500)) ?? null,
      latestAt: items[0]?.createdAt ?? null,
    };
  }

  api.get('/message-center/summary', (c) => {
    const { id } = signedIn(c);
    const categories = [summarizeFollowers(id), summarize(id, 'system'), summarize(id, 'service')];
    // The unread total runs over this full list, not just the page that is returned, so it doesn't
    // change with the page asked for.
    const conversations = listOf(store, id);
    return reply(c, messageCenterSummaryResponseSchema, {
      categories,
      directConversations: pageOf(conversations, readQuery(c, directConversationPageQuerySchema)),
      totalUnreadCount: [...categories, ...conversations].reduce(
        (total, { unreadCount }) => total + unreadCount,
        0,
      ),
    });
  });

  api.post('/message-center/categories/new_followers/read', (c) => {
    const readAt = clock.iso();
    followersReadAt.set(signedIn(c).id, readAt);
    return reply(c, markFollowersReadResponseSchema, { category: 'new_followers', readAt });
  });

  api.post('/message-center/clear', async (c) => {
    const { id } = signedIn(c);
    await read(c, clearMessageCenterRequestSchema);
    const clearCursorAt = clock.iso();
    // The follows themselves stay; only those later than this time are summarized again, while
    // notifications are deleted and conversations hidden.
    clearedAt.set(id, clearCursorAt);
    store.get(notifications).delete(id);
    hideAll(store, id);
    return reply(c, clearMessageCenterResponseSchema, { cleared: true, clearCursorAt });
  });
}
