/*
 * Describes the device that accompanies auth requests. Unknown fields are dropped by default;
 * schemas that must refuse them call strict() on the context themselves.
 */
import { z } from 'zod';
import { appLocaleSchema, trimmedText } from '../common';

export const authPlatformSchema = z.enum(['ios', 'android']);
export type AuthPlatform = z.infer<typeof authPlatformSchema>;

/**
 * For regionCode the trim must precede the length check, or ' my ' would count four characters. A
 * push token may be null or absent, but not empty.
 */
export const authDeviceContextSchema = z.object({
  deviceId: trimmedText(1, 128),
  platform: authPlatformSchema,
  locale: appLocaleSchema.optional(),
  regionCode: z.string().trim().length(2).toUpperCase().optional(),
  appId: trimmedText(1, 255).optional(),
  appVersion: trimmedText(1, 64),
  buildVersion: trimmedText(1, 64),
  fcmToken: trimmedText(1, 4096).nullish(),
});
export type AuthDeviceContext = z.infer<typeof authDeviceContextSchema>;
