/*
 * Checks what a device asks of the messaging service: reading history, sending texts and pictures,
 * typing, read marks, translation, groups and missed messages. Most requests extend one
 * conversation schema and so name their conversation alike. Free attributes are bounded in depth
 * and length, and come out as an object even when none were sent.
 */
import { z } from 'zod';
import { countSchema, nonEmptyTextSchema, positiveIntSchema } from '../common';

export const IM_CODE = { notInGroup: 10_010, alreadyInGroup: 10_013, blocked: 20_007 } as const;

const LONGEST_TEXT = 12_000;
const LONGEST_ATTRIBUTES = 32_000;
const DEEPEST_ATTRIBUTES = 16;

/**
 * Each object or array uses up one level, the outermost included, so 16 nested ones pass and a
 * 17th is refused, even an empty one. Other values pass at any depth.
 */
const isShallow = (value: unknown, levels: number): boolean =>
  typeof value !== 'object' ||
  value === null ||
  (levels > 0 && Object.values(value).every((member) => isShallow(member, levels - 1)));

const idSchema = nonEmptyTextSchema.max(200);
const textSchema = nonEmptyTextSchema.max(LONGEST_TEXT);

/**
 * Depth is checked before JSON.stringify, which would throw on an object that contains itself;
 * such an object runs out of levels and is refused first. Length is counted in characters of the
 * JSON text, not bytes.
 */
const attributesSchema = z
  .record(z.string(), z.unknown())
  .refine(
    (attributes) =>
      isShallow(attributes, DEEPEST_ATTRIBUTES) && JSON.stringify(attributes).length <= LONGEST_ATTRIBUTES,
    'Too large',
  )
  .nullish()
  .transform((attributes) => attributes ?? {});

/**
 * The two types repeat ImConversationType from the messages; a new one has to be added in both
 * places.
 */
export const imConversationSchema = z.object({
  conversationId: idSchema,
  conversationType: z.enum(['chat', 'group']),
});
export type ImConversation = z.infer<typeof imConversationSchema>;

export const imHistorySchema = imConversationSchema.extend({
  cursor: z.string().nullish(),
  limit: positiveIntSchema.max(100).default(20),
  /** Only what the device has. */
  local: z.boolean().optional(),
});

export const imSendTextSchema = imConversationSchema.extend({
  text: textSchema,
  attributes: attributesSchema,
  suppressPush: z.boolean().default(false),
});

/**
 * Takes any text, even one that is empty or longer than a send allows.
 */
export const imInsertFailedSchema = imConversationSchema.extend({
  text: z.string(),
  clientMessageId: idSchema,
  timestamp: z.number().nullish(),
  attributes: attributesSchema,
});

/** A picture is too large for a frame: it goes to an address that is given out for it, and is then sent by its name. */
export const imPrepareImageSchema = imConversationSchema.extend({
  contentType: z.enum(['image/jpeg', 'image/png', 'image/gif', 'image/webp']),
});
export const imSendImageSchema = imConversationSchema.extend({ name: idSchema });

export const imTypingSchema = imConversationSchema.extend({
  typing: z.boolean(),
  attributes: attributesSchema,
});

export const imMarkMessagesReadSchema = imConversationSchema.extend({ messageIds: z.array(idSchema) });

export const imTranslateSchema = z.object({ text: textSchema, targetLanguage: nonEmptyTextSchema.max(20) });

export const imGroupSchema = z.object({ groupId: idSchema });

/** Without a number: what arrived while no window was logged in. */
export const imMissedSchema = z.object({ after: countSchema.optional() });
