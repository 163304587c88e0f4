/*
 * Checks the query for a page of notifications and the answers to listing, opening, marking and
 * clearing them. The page and detail answers take compatibleNotificationItemSchema, which also
 * lets older and partly unknown items through, while the plain list demands
 * notificationItemSchema. The static types are inferred from the schemas, so a field is changed in
 * one place.
 */
import { z } from 'zod';
import { countSchema, nonEmptyTextSchema, trimmedText } from '../common';
import { compatibleNotificationItemSchema, notificationItemSchema } from './item';

/**
 * Letters, digits, "_" and "-" form the URL-safe base64 alphabet without padding, so "a+b" or a
 * trailing "=" is refused.
 */
export const notificationCursorSchema = trimmedText().regex(
  /^[A-Za-z0-9_-]+$/,
  'Invalid notification cursor encoding',
);

/**
 * A query string carries text, hence the coercion: "20" becomes 20, a missing limit becomes 50,
 * and "" becomes 0 and is refused by min(1).
 */
export const notificationPageQuerySchema = z.object({
  cursor: notificationCursorSchema.optional(),
  limit: z.coerce.number().int().min(1).max(100).default(50),
});
export type NotificationPageQuery = z.infer<typeof notificationPageQuerySchema>;

export const notificationPageResponseSchema = z.object({
  unreadCount: countSchema,
  items: z.array(compatibleNotificationItemSchema),
  nextCursor: nonEmptyTextSchema.optional(),
  hasMore: z.boolean().optional(),
});
export type NotificationPageResponse = z.infer<typeof notificationPageResponseSchema>;

export const notificationDetailResponseSchema = compatibleNotificationItemSchema;

export const notificationListResponseSchema = z.object({
  unreadCount: countSchema,
  items: z.array(notificationItemSchema),
});
export type NotificationListResponse = z.infer<typeof notificationListResponseSchema>;

export const markNotificationReadResponseSchema = z.object({
  notificationId: nonEmptyTextSchema,
  updated: z.boolean(),
  unreadCount: countSchema,
});
export type MarkNotificationReadResponse = z.infer<typeof markNotificationReadResponseSchema>;

/**
 * Nothing may remain unread after this command, so a count other than 0 is refused.
 */
export const markAllNotificationsReadResponseSchema = z.object({
  updatedCount: countSchema,
  unreadCount: z.literal(0),
});
export type MarkAllNotificationsReadResponse = z.infer<typeof markAllNotificationsReadResponseSchema>;

export const clearAllNotificationsResponseSchema = z.object({
  deletedCount: countSchema,
  unreadCount: z.literal(0),
});
export type ClearAllNotificationsResponse = z.infer<typeof clearAllNotificationsResponseSchema>;

export const notificationNotFoundErrorSchema = z.object({
  code: z.literal('NOTIFICATION_NOT_FOUND'),
  businessStatus: z.literal('not_found'),
  message: nonEmptyTextSchema,
});
export type NotificationNotFoundError = z.infer<typeof notificationNotFoundErrorSchema>;
