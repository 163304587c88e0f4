/*
 * Describes marketing messages as delivered to a user, the events reported back, and the requests
 * that claim a popup or an in-app notice. An item joins its content with a jump, which says where
 * a tap leads and what to open instead. Single fields are bounded first; refinements on the jump
 * then make sure that a page which needs a target has one. Lookups and claims share one reply
 * shape, an item or null.
 */
import { z } from 'zod';
import { offsetDateTimeSchema, trimmedText } from '../common';
import { identifierSchema } from './identifier';
import { marketingChannelSchema } from './preferences';

/**
 * The prefix is compared letter by letter, so a scheme written in capitals is refused even though
 * it names the same protocol.
 */
const secureUrlSchema = z.url().startsWith('https://', 'HTTPS required');
const ONE_LINE = /^[^\r\n]*$/;
/**
 * Finds an @ in the part before the first slash, question mark or hash, where a user name or
 * password would stand. An @ further on, in a path or query, does not match.
 */
const WITH_CREDENTIALS = /^https:\/\/[^/?#]*@/;

export const marketingContentChannelSchema = z.enum(['in_app', 'banner', 'popup']);
export type MarketingContentChannel = z.infer<typeof marketingContentChannelSchema>;

export const marketingPopupFrequencySchema = z.enum(['once', 'daily', 'every_open']);

/**
 * Optional fields differ in how they may be missing: the image and the email HTML may be null or
 * absent, while the button text may only be absent. Title and button text must stay on one line;
 * the body may have breaks.
 */
export const marketingContentSchema = z.object({
  title: trimmedText(1, 200).regex(ONE_LINE, 'Invalid title'),
  body: trimmedText(1, 20_000),
  buttonText: trimmedText(1, 20).regex(ONE_LINE, 'Invalid button text').optional(),
  imageUrl: secureUrlSchema.nullish(),
  emailHtml: z.string().max(100_000).nullish(),
});

/**
 * The fallback list leaves out `live_room` and `activity`, the two pages that need a target from
 * `params`, so a fallback can be opened with nothing but its name. `destinationPage` goes only
 * with `home`, so a reader that knows just `page` still has somewhere to go. A live room needs a
 * room ID or a host ID, either being enough; an activity needs its own ID. Empty `params` count as
 * no target.
 */
export const marketingJumpSchema = z
  .object({
    page: z.enum(['home', 'recharge', 'live_list', 'live_room', 'activity']),
    destinationPage: z.enum(['ai', 'invite']).optional(),
    h5Url: trimmedText(1, 2048)
      .pipe(secureUrlSchema)
      .refine((url) => !WITH_CREDENTIALS.test(url), 'URL credentials are not allowed')
      .optional(),
    params: z
      .object({ roomId: identifierSchema, hostUserId: identifierSchema, activityId: identifierSchema })
      .partial()
      .optional(),
    fallbackPage: z.enum(['home', 'recharge', 'live_list']),
  })
  .refine(({ page, destinationPage }) => !destinationPage || page === 'home', {
    message: 'Extended destination requires home as the legacy page',
    path: ['destinationPage'],
  })
  .refine(({ page, params }) => page !== 'live_room' || params?.roomId || params?.hostUserId, {
    message: 'Live room target required',
    path: ['params'],
  })
  .refine(({ page, params }) => page !== 'activity' || params?.activityId, {
    message: 'Activity target required',
    path: ['params', 'activityId'],
  });
export type MarketingJump = z.infer<typeof marketingJumpSchema>;

/** One delivery of a task to one user, on one channel. */
export const marketingContentItemSchema = z.object({
  deliveryId: identifierSchema,
  taskId: identifierSchema,
  channel: marketingChannelSchema,
  scenario: trimmedText(1, 100).nullish(),
  popupFrequency: marketingPopupFrequencySchema.optional(),
  popupPresentationId: identifierSchema.optional(),
  inAppNoticeEligible: z.boolean().optional(),
  content: marketingContentSchema,
  jump: marketingJumpSchema,
  createdAt: offsetDateTimeSchema,
  expiresAt: offsetDateTimeSchema.nullable(),
  isRead: z.boolean(),
});
export type MarketingContentItem = z.infer<typeof marketingContentItemSchema>;

export const marketingContentListResponseSchema = z.object({ items: z.array(marketingContentItemSchema) });

/**
 * Names only the event and its kind; the delivery it concerns is not part of this body.
 */
export const marketingContentEventSchema = z.object({
  eventId: identifierSchema,
  type: z.enum(['impression', 'click', 'read', 'dismiss']),
});
export type MarketingContentEvent = z.infer<typeof marketingContentEventSchema>;

export const marketingContentEventResponseSchema = z.object({ recorded: z.boolean() });

export const marketingContentLookupResponseSchema = z.object({ item: marketingContentItemSchema.nullable() });

/**
 * The body itself may be absent, and so may `openId` inside it, so both no body and an empty
 * object are valid. Null is not.
 */
export const marketingPopupClaimRequestSchema = z.object({ openId: identifierSchema.optional() }).optional();
/**
 * The same schema object as the lookup reply, so a change to that shape changes both claim replies
 * too. A null item is a normal answer, not an error.
 */
export const marketingPopupClaimResponseSchema = marketingContentLookupResponseSchema;

/**
 * Both IDs are required here, unlike the popup claim: the caller names the delivery it wants as
 * well as its own request.
 */
export const marketingInAppClaimRequestSchema = z.object({
  deliveryId: identifierSchema,
  requestId: identifierSchema,
});
export type MarketingInAppClaimRequest = z.infer<typeof marketingInAppClaimRequestSchema>;
export const marketingInAppClaimResponseSchema = marketingContentLookupResponseSchema;

export const marketingErrorCodeSchema = z.enum([
  'MARKETING_VERSION_CONFLICT',
  'MARKETING_INVALID_REQUEST',
  'MARKETING_NOT_FOUND',
  'MARKETING_FORBIDDEN',
  'MARKETING_TOKEN_INVALID',
  'MARKETING_TOKEN_EXPIRED',
  'MARKETING_REQUEST_CONFLICT',
  'MARKETING_UNAVAILABLE',
]);
/**
 * Carries a code and no message, so any text shown to a user has to be chosen from the code. A
 * code outside the list fails to parse.
 */
export const marketingErrorResponseSchema = z.object({ code: marketingErrorCodeSchema });
