/*
 * Defines what a notification shows and where its text came from, either written by hand or
 * rendered from a template.
 */
import { z } from 'zod';
import { trimmedText } from '../common';

/** Notifications show pictures from this host only. */
const imageHost = process.env.EXPO_PUBLIC_NOTIFICATION_IMAGE_HOST || 'notification-images.orlavo.tech';

/**
 * Dots are escaped and both ends anchored, so the host must match as a whole: a subdomain or a
 * longer name is refused, as is plain http.
 */
const notificationImageUrlSchema = z.url({
  protocol: /^https$/,
  hostname: new RegExp(`^${imageHost.replaceAll('.', '\\.')}$`),
});

export const notificationContentSchema = z.strictObject({
  title: trimmedText(),
  body: trimmedText(),
  imageUrl: notificationImageUrlSchema.nullable(),
});
export type NotificationContent = z.infer<typeof notificationContentSchema>;

export const notificationContentMetadataSchema = z.discriminatedUnion('source', [
  z.strictObject({ source: z.literal('human_authored') }),
  z.strictObject({
    source: z.literal('template'),
    renderedLocale: trimmedText(),
    templateKey: trimmedText(),
    templateVersion: z.int().positive(),
  }),
]);
export type NotificationContentMetadata = z.infer<typeof notificationContentMetadataSchema>;
