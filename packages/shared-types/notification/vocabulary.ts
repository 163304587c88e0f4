/*
 * Defines the words that notifications are described with: category, type, the action on opening
 * and the business object concerned. Actions and resources are separate unions, each told apart by
 * its own "type" field. Their members are strict, so a key that belongs to another member is
 * refused. Pushes reuse the type list without its "legacy" entry.
 */
import { z } from 'zod';
import { trimmedText } from '../common';

export const notificationCategorySchema = z.enum(['account', 'social', 'system']);
export type NotificationCategory = z.infer<typeof notificationCategorySchema>;

export const notificationTypeSchema = z.enum([
  'master_review_rejected',
  'realtime_call_invitation',
  'text_consultation_order',
  'withdrawal_succeeded',
  'withdrawal_failed',
  'community_interaction',
  'content_subscription',
  'content_recommendation',
  'marketing',
  'legacy',
]);
export type NotificationType = z.infer<typeof notificationTypeSchema>;

/**
 * Derived by exclusion, so a type added to the list above is accepted in pushes at once.
 */
export const businessPushNotificationTypeSchema = notificationTypeSchema.exclude(['legacy']);
export type BusinessPushNotificationType = z.infer<typeof businessPushNotificationTypeSchema>;

// What opening a notification does.

const noActionSchema = z.strictObject({ type: z.literal('none') });
export const openNotificationsActionSchema = z.strictObject({ type: z.literal('open_notifications') });
export const openMasterReviewActionSchema = z.strictObject({
  type: z.literal('open_master_review'),
  masterId: trimmedText(),
  reviewId: trimmedText(),
});
export const openRealtimeCallInvitationActionSchema = z.strictObject({
  type: z.literal('open_realtime_call_invitation'),
  invitationId: trimmedText(),
});
/**
 * Needs both ids: the session must be a UUID, while the order id is any text that trimmedText
 * accepts.
 */
export const openMasterChatSessionActionSchema = z.strictObject({
  type: z.literal('open_master_chat_session'),
  sessionId: z.uuid(),
  orderId: trimmedText(),
});
/**
 * Carries no id, since it opens a list; the withdrawal itself is named by the resource.
 */
export const openWithdrawHistoryActionSchema = z.strictObject({ type: z.literal('open_withdraw_history') });
/** Of a master who can be reached again. */
const openMasterActionSchema = z.strictObject({ type: z.literal('open_master'), masterId: trimmedText() });

/**
 * The value of "type" picks one member, and the rest of the object is checked against that member
 * alone. An action schema that isn't listed here is refused as an unknown type, so a new one has
 * to be added to this union as well.
 */
export const notificationActionSchema = z.discriminatedUnion('type', [
  noActionSchema,
  openNotificationsActionSchema,
  openMasterReviewActionSchema,
  openRealtimeCallInvitationActionSchema,
  openMasterChatSessionActionSchema,
  openWithdrawHistoryActionSchema,
  openMasterActionSchema,
]);
export type NotificationAction = z.infer<typeof notificationActionSchema>;

// The business object that a notification is about.

export const masterReviewResourceSchema = z.strictObject({
  type: z.literal('master_review'),
  masterId: trimmedText(),
  reviewId: trimmedText(),
});
export const realtimeCallInvitationResourceSchema = z.strictObject({
  type: z.literal('realtime_call_invitation'),
  invitationId: trimmedText(),
});
/**
 * Uses the same names, orderId and sessionId, as the action that opens the chat session, so the
 * two can be compared field by field.
 */
export const textConsultationOrderResourceSchema = z.strictObject({
  type: z.literal('text_consultation_order'),
  orderId: trimmedText(),
  sessionId: z.uuid(),
});
/**
 * The status repeats what the notification type says: "withdrawal_failed" goes with "failed". This
 * schema sees the resource alone and can't check that pairing.
 */
export const withdrawalResourceSchema = z.strictObject({
  type: z.literal('withdrawal'),
  withdrawalId: trimmedText(),
  status: z.enum(['succeeded', 'failed']),
});

export const notificationResourceSchema = z.discriminatedUnion('type', [
  masterReviewResourceSchema,
  realtimeCallInvitationResourceSchema,
  textConsultationOrderResourceSchema,
  withdrawalResourceSchema,
]);
export type NotificationResource = z.infer<typeof notificationResourceSchema>;
