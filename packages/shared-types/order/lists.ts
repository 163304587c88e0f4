/*
 * Checks the queries and answers for the order lists of masters and of users. Both kinds of row
 * extend one base and add the name of the other side. Masters get pages with a cursor, users a
 * single list. The objects aren't strict, so unknown keys are dropped.
 */
import { z } from 'zod';
import { countSchema, numberLikeSchema, positiveIntSchema, trimmedText } from '../common';

export const orderStatusSchema = z.enum(['pending', 'paid', 'completed', 'cancelled']);
export type OrderStatus = z.infer<typeof orderStatusSchema>;

export const orderTypeSchema = z.enum(['voice_consultation', 'text_consultation']);
export const orderListButtonTypeSchema = z.enum(['enter', 'rate', 'review', 'none']);
export const orderCustomerOnlineStatusSchema = z.enum(['online', 'offline']);
export const orderProgramTypeSchema = z.enum(['standard', 'newcomer_benefit']);

export const masterOrderListModeSchema = z.enum(['all', 'textOrders', 'voiceOrders', 'voiceHistory']);
export type MasterOrderListMode = z.infer<typeof masterOrderListModeSchema>;

export const masterOrderStatusFilterSchema = z.enum(['all', 'inProcess', 'completed', 'cancelled']);
export type OrderStatusFilter = z.infer<typeof masterOrderStatusFilterSchema>;

/**
 * Exactly 24 hexadecimal digits in either case, once the surrounding spaces are trimmed.
 */
export const masterOrderCursorSchema = z
  .string()
  .trim()
  .regex(/^[0-9a-f]{24}$/i);

/**
 * The creation time goes through a union before the coercion because coercing alone would turn
 * null into 1970-01-01; here null is refused. The result is a Date whichever form came in. The
 * session id is trimmed first, since z.uuid() would refuse surrounding spaces.
 */
const orderListItemSchema = z.object({
  orderId: trimmedText(),
  status: orderStatusSchema,
  /** Of the other side. */
  avatarUrl: trimmedText().nullable(),
  /** A name to show, by which a call is also known. */
  consultationType: trimmedText(),
  amount: z.number().nonnegative(),
  createdAt: z.union([z.string(), z.number(), z.date()]).pipe(z.coerce.date()),
  buttonType: orderListButtonTypeSchema,
  hasReviewed: z.boolean().default(false),
  masterChatSessionId: z.string().trim().pipe(z.uuid()).nullable(),
  customerOnlineStatus: orderCustomerOnlineStatusSchema.optional(),
  programType: orderProgramTypeSchema.optional(),
  benefitLabel: trimmedText().optional(),
  freeDurationSeconds: positiveIntSchema.optional(),
  masterSubsidyCoins: countSchema.optional(),
});
export type OrderListItem = z.infer<typeof orderListItemSchema>;

export const masterOrderListItemSchema = orderListItemSchema.extend({ customerName: trimmedText() });
export type MasterOrderListItem = z.infer<typeof masterOrderListItemSchema>;

/**
 * The order number is optional, but when present it must be "OV" followed by 16 to 38 digits.
 */
export const userOrderListItemSchema = orderListItemSchema.extend({
  displayOrderNo: z
    .string()
    .trim()
    .regex(/^OV\d{16,38}$/)
    .optional(),
  masterName: trimmedText(),
});
export type UserOrderListItem = z.infer<typeof userOrderListItemSchema>;

/**
 * An empty query means the first 20 orders of every mode and status; a limit of 51 is refused, not
 * cut to 50.
 */
export const listMasterOrdersQuerySchema = z.object({
  mode: masterOrderListModeSchema.default('all'),
  statusFilter: masterOrderStatusFilterSchema.default('all'),
  limit: numberLikeSchema.int().min(1).max(50).default(20),
  cursor: masterOrderCursorSchema.optional(),
});
/**
 * Taken from the input side, so callers may leave out the fields that have defaults.
 */
export type ListMasterOrdersQuery = z.input<typeof listMasterOrdersQuerySchema>;

/**
 * An answer without paging fields still parses, and reads as the last page.
 */
export const listMasterOrdersResponseSchema = z.object({
  orders: z.array(masterOrderListItemSchema),
  nextCursor: masterOrderCursorSchema.nullable().default(null),
  hasMore: z.boolean().default(false),
});

/**
 * A flag by presence: the text "true" is accepted, while "false" or a boolean true is refused, so
 * leave it out to say no.
 */
export const listUserOrdersQuerySchema = z.object({
  statusFilter: masterOrderStatusFilterSchema.default('all'),
  includeDisplayOrderNo: z.literal('true').optional(),
});

export const listUserOrdersResponseSchema = z.object({ orders: z.array(userOrderListItemSchema) });
