/*
 * Defines a notification item in three shapes: a basic one, a strictly tied version 3, and one
 * between them with optional newer fields. Version 3 first picks a variant by type, which fixes
 * the allowed action and resource, and then runs refinements that compare fields with each other.
 * The compatible schema tries the shapes from newest to oldest, so that an item failing the newest
 * one can still be read.
 */
import { z } from 'zod';
import { nonEmptyTextSchema, trimmedText, utcDateTimeSchema } from '../common';
import { notificationContentMetadataSchema, notificationContentSchema } from './content';
import {
  masterReviewResourceSchema,
  notificationActionSchema,
  notificationCategorySchema,
  notificationResourceSchema,
  notificationTypeSchema,
  openMasterChatSessionActionSchema,
  openMasterReviewActionSchema,
  openNotificationsActionSchema,
  openRealtimeCallInvitationActionSchema,
  openWithdrawHistoryActionSchema,
  realtimeCallInvitationResourceSchema,
  textConsultationOrderResourceSchema,
  withdrawalResourceSchema,
} from './vocabulary';

export const notificationItemSchema = z.object({
  id: nonEmptyTextSchema,
  title: trimmedText(),
  body: trimmedText(),
  category: notificationCategorySchema,
  isRead: z.boolean(),
  readAt: utcDateTimeSchema.nullable(),
  createdAt: utcDateTimeSchema,
});
export type NotificationItem = z.infer<typeof notificationItemSchema>;

/**
 * Version 3 keeps title and body beside content, so the same text is sent twice; the refinements
 * further down hold the copies equal.
 */
const itemV3BaseSchema = notificationItemSchema.extend({
  schemaVersion: z.literal(3),
  content: notificationContentSchema,
  contentMetadata: notificationContentMetadataSchema,
  expiresAt: utcDateTimeSchema.nullable(),
});

/**
 * The type selects the variant, and with it the category, action and resource that may go
 * together. The "legacy" variant sets no category of its own, so it takes whatever the basic item
 * allows.
 */
const itemV3VariantSchema = z.discriminatedUnion('type', [
  itemV3BaseSchema.extend({
    category: z.literal('account'),
    type: z.literal('master_review_rejected'),
    action: openMasterReviewActionSchema,
    resource: masterReviewResourceSchema.nullable(),
  }),
  itemV3BaseSchema.extend({
    category: z.literal('social'),
    type: z.literal('realtime_call_invitation'),
    action: openRealtimeCallInvitationActionSchema,
    resource: realtimeCallInvitationResourceSchema.nullable(),
  }),
  itemV3BaseSchema.extend({
    category: z.literal('social'),
    type: z.literal('text_consultation_order'),
    action: openMasterChatSessionActionSchema,
    resource: textConsultationOrderResourceSchema.nullable(),
  }),
  itemV3BaseSchema.extend({
    category: z.literal('account'),
    type: z.enum(['withdrawal_succeeded', 'withdrawal_failed']),
    action: openWithdrawHistoryActionSchema,
    resource: withdrawalResourceSchema.nullable(),
  }),
  itemV3BaseSchema.extend({
    category: z.literal('social'),
    type: z.literal('community_interaction'),
    action: openNotificationsActionSchema,
    resource: z.null(),
  }),
  itemV3BaseSchema.extend({
    category: z.literal('system'),
    type: z.enum(['content_subscription', 'content_recommendation', 'marketing']),
    action: openNotificationsActionSchema,
    resource: z.null(),
  }),
  itemV3BaseSchema.extend({
    type: z.literal('legacy'),
    action: openNotificationsActionSchema,
    resource: z.null(),
  }),
]);
type ItemV3Variant = z.infer<typeof itemV3VariantSchema>;

/**
 * Tells whether the action opens the very thing that the resource describes. A review action with
 * the right masterId but another reviewId gives false, since both ids must agree.
 */
function actionMatchesResource(item: ItemV3Variant): boolean {
  // Without a resource there is nothing to compare. Variants whose resource is always null end
  // here as well.
  if (!item.resource) return true;
  switch (item.type) {
    case 'master_review_rejected':
      return (
        item.action.masterId === item.resource.masterId && item.action.reviewId === item.resource.reviewId
      );
    case 'realtime_call_invitation':
      return item.action.invitationId === item.resource.invitationId;
    case 'text_consultation_order':
      return (
        item.action.orderId === item.resource.orderId && item.action.sessionId === item.resource.sessionId
      );
    // Withdrawals with a resource arrive here; their status is checked by the next function
    // instead.
    default:
      return true;
  }
}

/**
 * The two withdrawal types share one variant, so the schema alone would let "withdrawal_succeeded"
 * carry a resource with status "failed". A missing resource passes, as do the other types.
 */
function withdrawalStatusMatchesType(item: ItemV3Variant): boolean {
  if (item.type === 'withdrawal_succeeded') return !item.resource || item.resource.status === 'succeeded';
  if (item.type === 'withdrawal_failed') return !item.resource || item.resource.status === 'failed';
  return true;
}

/**
 * The refinements need the parsed variant, so they run after the union. An item with isRead true
 * and readAt null compares true with false and is refused at readAt. Each path names the field at
 * fault, so an issue can be traced to it.
 */
export const notificationItemV3Schema = itemV3VariantSchema
  .refine((item) => item.isRead === (item.readAt !== null), {
    path: ['readAt'],
    message: 'Read state must be derived from readAt',
  })
  .refine((item) => item.title === item.content.title, {
    path: ['content', 'title'],
    message: 'Content title must match the legacy title field',
  })
  .refine((item) => item.body === item.content.body, {
    path: ['content', 'body'],
    message: 'Content body must match the legacy body field',
  })
  .refine(actionMatchesResource, {
    path: ['resource'],
    message: 'Action and resource identifiers must match',
  })
  .refine(withdrawalStatusMatchesType, {
    path: ['resource', 'status'],
    message: 'Withdrawal notification type and status must match',
  });
export type NotificationItemV3 = z.infer<typeof notificationItemV3Schema>;

/** Some of the newer fields, without the ties between them. */
const transitionalNotificationItemSchema = notificationItemSchema.extend({
  schemaVersion: z.literal(3).optional(),
  type: notificationTypeSchema.optional(),
  content: notificationContentSchema.optional(),
  contentMetadata: notificationContentMetadataSchema.optional(),
  action: notificationActionSchema.optional(),
  resource: notificationResourceSchema.nullish(),
  expiresAt: utcDateTimeSchema.nullish(),
});

/** An item in the newest shape that it fits. */
export const compatibleNotificationItemSchema = z.union([
  notificationItemV3Schema,
  transitionalNotificationItemSchema,
  notificationItemSchema,
]);
/**
 * A union returns the first shape that fits, so the order matters: the basic shape would also
 * accept a version 3 item, but would drop its newer fields. An item whose title differs from
 * content.title fails version 3 and, if its fields are valid one by one, comes back in the middle
 * shape. One with an unknown type falls through to the basic shape and loses that type.
 */
export type CompatibleNotificationItem = z.infer<typeof compatibleNotificationItemSchema>;
