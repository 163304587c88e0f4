/*
 * Keeps a list of notifications per person in the store and serves it in pages, with routes to
 * mark them read or clear them. `notify` lets other code add to a list. The routes reach items
 * through `itemsOf`, which starts from the signed-in person, and mark them in place, so it matters
 * whether a count is taken before or after a change.
 */
import {
  clearAllNotificationsResponseSchema,
  markAllNotificationsReadResponseSchema,
  markNotificationReadResponseSchema,
  type NotificationItemV3,
  notificationDetailResponseSchema,
  notificationPageQuerySchema,
  notificationPageResponseSchema,
} from '@orlavo/shared-types/notification';
import type { Context } from 'hono';
import { readQuery, reply } from '../contract';
import { LIN } from '../people/seed';
import { Refusal } from '../refusal';
import type { Sandbox } from '../server';
import { type Store, shelf } from '../store';

const message = (id: string, createdAt: string, title: string, body: string): NotificationItemV3 => ({
  id,
  title,
  body,
  category: 'system',
  isRead: false,
  readAt: null,
  createdAt,
  schemaVersion: 3,
  content: { title, body, imageUrl: null },
  contentMetadata: { source: 'human_authored' },
  expiresAt: null,
  type: 'content_recommendation',
  action: { type: 'open_notifications' },
  resource: null,
});

/** Everybody's notifications, the newest first. */
const notifications = shelf(
  () =>
    new Map<string, NotificationItemV3[]>([
      [
        LIN.id,
        [
          message(
            'n-2',
            '2026-03-02T01:00:00Z',
            'A new moon tonight',
            'A good evening to begin something small.',
          ),
          message(
            'n-1',
            '2026-01-05T08:20:00Z',
            'Welcome to ORLAVO',
            'Your first reading is ready when you are.',
          ),
        ],
      ],
    ]),
);

/**
 * Somebody without a list gets a fresh empty array that is not stored, so anything pushed to it
 * would be lost; `notify` is the way to add.
 */
export const notificationsOf = (store: Store, personId: string) =>
  store.get(notifications).get(personId) ?? [];

/**
 * Puts the item in front without comparing dates, so the order holds only if callers add items as
 * they occur.
 */
export function notify(store: Store, personId: string, item: NotificationItemV3) {
  store.get(notifications).set(personId, [item, ...notificationsOf(store, personId)]);
}

export default function notificationRoutes({ api, store, signedIn }: Sandbox) {
  const itemsOf = (c: Context) => notificationsOf(store, signedIn(c).id);
  const unread = (items: NotificationItemV3[]) => items.filter(({ isRead }) => !isRead);
  const markRead = (item: NotificationItemV3) =>
    Object.assign(item, { isRead: true, readAt: new Date().toISOString() });

  // Looks among the caller's own items only: the id of somebody else's notification gives the same
  // 404 as an unknown one.
  function itemOf(c: Context) {
    const item = itemsOf(c).find(({ id }) => id === c.req.param('id'));
    if (item) return item;
    throw new Refusal(404, 'NOTIFICATION_NOT_FOUND', 'This notification is gone.', {
      businessStatus: 'not_found',
    });
  }

  api.get('/notifications', (c) => {
    const { cursor, limit } = readQuery(c, notificationPageQuerySchema);
    const items = itemsOf(c);
    // The cursor is a position in the list. With five items and a limit of 2, cursor "2" gives the
    // third and fourth and `nextCursor` "4"; from there 4 + 2 < 5 fails, so no cursor follows.
    const from = Number(cursor ?? 0);
    const hasMore = from + limit < items.length;
    return reply(c, notificationPageResponseSchema, {
      unreadCount: unread(items).length,
      items: items.slice(from, from + limit),
      hasMore,
      ...(hasMore && { nextCursor: String(from + limit) }),
    });
  });

  api.get('/notifications/:id', (c) => reply(c, notificationDetailResponseSchema, itemOf(c)));

  api.post('/notifications/read-all', (c) => {
    // `unread` makes a new array, so its length still counts these items after they are marked.
    const items = unread(itemsOf(c));
    for (const item of items) markRead(item);
    return reply(c, markAllNotificationsReadResponseSchema, { updatedCount: items.length, unreadCount: 0 });
  });

  api.post('/notifications/clear-all', (c) => {
    // Counted before the deletion, after which the list would be empty.
    const deletedCount = itemsOf(c).length;
    store.get(notifications).delete(signedIn(c).id);
    return reply(c, clearAllNotificationsResponseSchema, { deletedCount, unreadCount: 0 });
  });

  api.post('/notifications/:id/read', (c) => {
    const item = itemOf(c);
    // Taken before `markRead`, which would turn it false. A second call keeps the first `readAt`
    // and answers `updated: false`.
    const updated = !item.isRead;
    if (updated) markRead(item);
    return reply(c, markNotificationReadResponseSchema, {
      notificationId: item.id,
      updated,
      unreadCount: unread(itemsOf(c)).length,
    });
  });
}
