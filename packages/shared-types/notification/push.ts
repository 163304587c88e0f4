/*
 * Checks the data that travels with a push message. Both schemas share one header and are strict,
 * so an unknown key refuses the whole message instead of being dropped.
 */
import { z } from 'zod';
import { trimmedText } from '../common';
import { businessPushNotificationTypeSchema } from './vocabulary';

/** Push services carry texts only, so the version is one here. */
const pushHeader = {
  kind: z.literal('business'),
  schemaVersion: z.literal('3'),
  notificationId: trimmedText(),
};

/**
 * Only the header and type are required; the schema doesn't tie the optional ids to a type. The
 * route is limited to three fixed paths, so a push with "/wallet" is refused.
 */
export const businessPushDataSchema = z.strictObject({
  ...pushHeader,
  type: businessPushNotificationTypeSchema,
  title: trimmedText().optional(),
  body: trimmedText().optional(),
  route: z.enum(['/notifications', '/master-withdraw-history', '/become-a-master']).optional(),
  invitationId: trimmedText().optional(),
  orderId: trimmedText().optional(),
  withdrawalId: trimmedText().optional(),
  masterChatSessionId: z.uuid().optional(),
  alertKey: trimmedText().optional(),
  masterId: trimmedText().optional(),
  reviewId: trimmedText().optional(),
});
export type BusinessPushData = z.infer<typeof businessPushDataSchema>;

/**
 * Adds the recipient, and unlike the schema above lets the type be missing.
 */
export const tencentBusinessPushExtSchema = z.strictObject({
  ...pushHeader,
  recipientUserId: trimmedText(),
  type: businessPushNotificationTypeSchema.optional(),
});
export type TencentBusinessPushExt = z.infer<typeof tencentBusinessPushExtSchema>;
