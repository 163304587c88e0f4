/*
 * Serves the signed-in person their own notifications, in pages or one at a time, and lets them
 * mark these as read or clear them. Everything starts from that person's list in the store, so an
 * id from somebody else's list is simply not found. Marking changes the stored items in place, and
 * the text is put into the reader's language only for the answer.
 */
import {
  clearAllNotificationsResponseSchema,
  markAllNotificationsReadResponseSchema,
  markNotificationReadResponseSchema,
  notificationDetailResponseSchema,
  notificationPageQuerySchema,
  notificationPageResponseSchema,
} from '@orlavo/shared-types/notification';
import type { Context } from 'hono';
import { readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { Refusal } from '../refusal';
import { notifications, notificationsOf, writtenFor } from './notifications';
import type { SentNotification } from './sent-notification';

export default function notificationRoutes({ api, store, clock, signedIn }: Sandbox) {
  const itemsOf = (c: Context) => notificationsOf(store, signedIn(c).id);
  const written = (c: Context, item: SentNotification) => writtenFor(store, signedIn(c).id, item);
  const unread = (items: SentNotification[]) => items.filter(({ isRead }) => !isRead);
  const markRead = (item: SentNotification) => Object.assign(item, { isRead: true, readAt: clock.iso() });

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
    // The cursor is a position in the list. With 45 items and a limit of 20 the pages start at 0,
    // 20 and 40; the last gives no cursor, as 60 is not below 45.
    const from = Number(cursor ?? 0);
    const hasMore = from + limit < items.length;
    // Unread ones are counted over the whole list, not just this page.
    return reply(c, notificationPageResponseSchema, {
      unreadCount: unread(items).length,
      items: items.slice(from, from + limit).map((item) => written(c, item)),
      hasMore,
      ...(hasMore && { nextCursor: String(from + limit) }),
    });
  });

  api.get('/notifications/:id', (c) => reply(c, notificationDetailResponseSchema, written(c, itemOf(c))));

  api.post('/notifications/read-all', (c) => {
    // The filter makes a new array, so its length still tells how many were changed after all have
    // been marked.
    const items = unread(itemsOf(c));
    for (const item of items) markRead(item);
    return reply(c, markAllNotificationsReadResponseSchema, { updatedCount: items.length, unreadCount: 0 });
  });

  api.post('/notifications/clear-all', (c) => {
    // Counted before the delete, after which the list reads as empty.
    const deletedCount = itemsOf(c).length;
    store.get(notifications).delete(signedIn(c).id);
    return reply(c, clearAllNotificationsResponseSchema, { deletedCount, unreadCount: 0 });
  });

  api.post('/notifications/:id/read', (c) => {
    const item = itemOf(c);
    // Noted before the marking changes it. A second request answers false and keeps the first
    // readAt.
    const updated = !item.isRead;
    if (updated) markRead(item);
    return reply(c, markNotificationReadResponseSchema, {
      notificationId: item.id,
      updated,
      unreadCount: unread(itemsOf(c)).length,
    });
  });
}
