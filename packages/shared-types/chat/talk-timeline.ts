/*
 * Defines what a conversation's timeline can hold: messages, recommendations and the two hand-off
 * events. All share an id, a sequence and a creation time, and `kind` tells them apart. The event
 * schemas are kept as a list of their own so that the dialogue timeline can join them to its wider
 * message.
 */
import { z } from 'zod';
import { countSchema, nonEmptyTextSchema, utcDateTimeSchema } from '../common';
import { chatHandoffSchema, chatRoleRecommendationSchema } from './handoff';
import { chatRoleIdSchema } from './roles';
import { tarotReadingSchema } from './tarot-reading';

const timelineItemSchema = z.strictObject({
  id: nonEmptyTextSchema,
  sequence: countSchema,
  createdAt: utcDateTimeSchema,
});

/** What a message was drawn from; each source has fields of its own. */
export const chatSourcesSchema = z.array(z.record(z.string(), z.unknown()));

/**
 * Has no refinement, so the dialogue message can replace `status` with a plain `extend`.
 */
export const chatTalkMessageSchema = timelineItemSchema.extend({
  kind: z.literal('message'),
  role: z.enum(['user', 'assistant']),
  authorRoleId: chatRoleIdSchema,
  content: z.string(),
  status: z.enum(['streaming', 'completed', 'failed', 'cancelled']),
  sid: z.uuid().optional(),
  thinking: z.string().optional(),
  sources: chatSourcesSchema.optional(),
  reading: tarotReadingSchema.optional(),
});
export type ChatTalkMessage = z.infer<typeof chatTalkMessageSchema>;

/** The items that aren't messages. */
export const chatTalkTimelineEventSchemas = [
  timelineItemSchema.extend({
    kind: z.literal('recommendation'),
    recommendation: chatRoleRecommendationSchema,
  }),
  timelineItemSchema.extend({ kind: z.literal('handoff_selection'), handoff: chatHandoffSchema }),
  timelineItemSchema.extend({ kind: z.literal('handoff_joined'), handoff: chatHandoffSchema }),
] as const;

/**
 * The event list is a constant tuple, so spreading it keeps each member's type and `kind` narrows
 * the item.
 */
export const chatTalkTimelineItemSchema = z.discriminatedUnion('kind', [
  chatTalkMessageSchema,
  ...chatTalkTimelineEventSchemas,
]);
export type ChatTalkTimelineItem = z.infer<typeof chatTalkTimelineItemSchema>;

export const chatTalkTimelineResponseSchema = z.strictObject({ items: z.array(chatTalkTimelineItemSchema) });
export type ChatTalkTimelineResponse = z.infer<typeof chatTalkTimelineResponseSchema>;
