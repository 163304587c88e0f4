/*
 * Calls the notification endpoints and parses every answer with a shared schema, so that callers
 * get checked data or a rejection. The page of the list is parsed through `lenient`, the other
 * answers by their schemas as they stand. Nothing here touches a cache.
 */
import {
  clearAllNotificationsResponseSchema,
  markAllNotificationsReadResponseSchema,
  markNotificationReadResponseSchema,
  notificationDetailResponseSchema,
  notificationPageQuerySchema,
  notificationPageResponseSchema,
} from '@orlavo/shared-types/notification';
import { apiGet, apiPath, apiPost, buildApiUrl } from '@/services/api';
import { lenient } from '@/services/api/lenient';

// These paths feed the page "/notification-list". The page "/notifications" is the message center.

export async function loadNotificationPage(asked: { cursor?: string; limit?: number } = {}) {
  // Parsed before anything is sent, so a bad cursor or limit rejects without a request.
  const { cursor, limit } = notificationPageQuerySchema.parse(asked);
  // The first page has no cursor: spreading undefined adds nothing, and the parameter is left out.
  const query = new URLSearchParams({ limit: String(limit), ...(cursor && { cursor }) });
  const page = lenient(notificationPageResponseSchema).parse(
    await apiGet(buildApiUrl(`/notifications?${query}`)),
  );
  // A missing `hasMore` counts as the end of the list, so that paging stops.
  return { ...page, hasMore: page.hasMore ?? false };
}

export const loadNotificationDetail = async (id: string) =>
  notificationDetailResponseSchema.parse(await apiGet(buildApiUrl(apiPath`/notifications/${id}`)));

export const markNotificationRead = async (id: string) =>
  markNotificationReadResponseSchema.parse(await apiPost(buildApiUrl(apiPath`/notifications/${id}/read`)));

export const markAllNotificationsRead = async () =>
  markAllNotificationsReadResponseSchema.parse(await apiPost(buildApiUrl('/notifications/read-all')));

export const clearAllNotifications = async () =>
  clearAllNotificationsResponseSchema.parse(await apiPost(buildApiUrl('/notifications/clear-all')));
