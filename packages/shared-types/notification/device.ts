/*
 * Describes how a device is registered for Expo push notifications and removed again, with
 * deviceId as the link between the two. Requests are strict, while responses drop keys they do not
 * know.
 */
import { z } from 'zod';
import { trimmedText } from '../common';

export const notificationDevicePlatformSchema = z.enum(['ios', 'android']);
export type NotificationDevicePlatform = z.infer<typeof notificationDevicePlatformSchema>;

/**
 * The token needs one of the two Expo prefixes and at least one character in the brackets:
 * ExpoPushToken[abc] passes, ExpoPushToken[] does not.
 */
export const registerNotificationDeviceRequestSchema = z.strictObject({
  deviceId: trimmedText(1, 128),
  provider: z.literal('expo'),
  pushToken: trimmedText().regex(/^(?:ExponentPushToken|ExpoPushToken)\[[^\]]+\]$/),
  platform: notificationDevicePlatformSchema,
  projectId: trimmedText(1, 128),
  appVersion: trimmedText(1, 64),
});
export type RegisterNotificationDeviceRequest = z.infer<typeof registerNotificationDeviceRequestSchema>;

/**
 * A registration reply can only say true, whereas the reply to a removal may also say false.
 */
export const registerNotificationDeviceResponseSchema = z.object({
  deviceId: trimmedText(),
  registered: z.literal(true),
});
export type RegisterNotificationDeviceResponse = z.infer<typeof registerNotificationDeviceResponseSchema>;

export const unregisterNotificationDeviceRequestSchema = z.strictObject({ deviceId: trimmedText(1, 128) });
export type UnregisterNotificationDeviceRequest = z.infer<typeof unregisterNotificationDeviceRequestSchema>;

export const unregisterNotificationDeviceResponseSchema = z.object({
  deviceId: trimmedText(),
  unregistered: z.boolean(),
});
export type UnregisterNotificationDeviceResponse = z.infer<typeof unregisterNotificationDeviceResponseSchema>;
