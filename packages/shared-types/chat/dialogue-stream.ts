/*
 * Defines the events of a streamed answer as one union told apart by `event`. Each event's data
 * carries the conversation id and the `sid`, so a client can match it to its request. Plain events
 * come from `streamEvent`; completion and error are written out because their data has rules
 * across fields or on the code. An answer cut at the output limit is reported as a completion, not
 * as an error.
 */
import { z } from 'zod';
import { countSchema, nonEmptyTextSchema, utcDateTimeSchema } from '../common';
import { chatAnalysisStatusStageSchema } from './analysis-status';
import { chatDialogueConversationSchema } from './dialogue-conversation';
import { chatDialogueErrorResponseSchema } from './dialogue-errors';
import { chatFinishReasonSchema } from './dialogue-execution';
import { chatRoleRecommendationSchema } from './handoff';
import { chatRoleIdSchema } from './roles';
import { chatSourcesSchema } from './talk-timeline';

const answerShape = { conversationId: z.uuid(), sid: z.uuid() };

/**
 * `Kind` is inferred as the literal text, which lets the union narrow `data` by `event`. Both
 * levels are strict, so an additional key in either is refused. A key in `shape` would replace one
 * of the same name in `answerShape`.
 */
function streamEvent<const Kind extends string, Shape extends z.core.$ZodLooseShape>(
  event: Kind,
  shape: Shape,
) {
  return z.strictObject({ event: z.literal(event), data: z.strictObject({ ...answerShape, ...shape }) });
}

/**
 * For `incomplete`, the reason must be `length` and the code present; for `completed`, the reason
 * must be `stop` and the code absent.
 */
const completionEventSchema = z.strictObject({
  event: z.literal('completion'),
  data: z
    .strictObject({
      ...answerShape,
      fullText: z.string(),
      fullThinking: z.string().nullish(),
      status: z.enum(['completed', 'incomplete']),
      finishReason: chatFinishReasonSchema,
      errorCode: z.literal('OUTPUT_LIMIT_REACHED').optional(),
    })
    .refine(({ status, finishReason, errorCode }) => {
      const isCut = status === 'incomplete';
      // Each comparison must equal `isCut`. With `incomplete` and `length` but no code, the first
      // gives true and the second false, so the event is refused.
      return (finishReason === 'length') === isCut && (errorCode !== undefined) === isCut;
    }, 'Completion status must match model finish reason'),
});

const errorEventSchema = z.strictObject({
  event: z.literal('error'),
  data: chatDialogueErrorResponseSchema
    .extend(answerShape)
    .refine(({ errorCode }) => errorCode !== 'OUTPUT_LIMIT_REACHED', {
      path: ['errorCode'],
      message: 'Output limit must be reported as a partial completion',
    }),
});

/** One event of a streamed answer. */
export const chatDialogueSseEventSchema = z.discriminatedUnion('event', [
  streamEvent('conversation', {
    conversation: chatDialogueConversationSchema,
    messageId: nonEmptyTextSchema,
    analysisId: z.uuid().nullable(),
    authorRoleId: chatRoleIdSchema,
    turnSequence: countSchema,
  }),
  streamEvent('status', { stage: chatAnalysisStatusStageSchema }),
  streamEvent('text', { content: z.string() }),
  streamEvent('thinking', { content: z.string() }),
  streamEvent('sources', { sources: chatSourcesSchema }),
  streamEvent('recommendations', { recommendation: chatRoleRecommendationSchema }),
  completionEventSchema,
  streamEvent('heartbeat', { at: utcDateTimeSchema }),
  streamEvent('done', {}),
  errorEventSchema,
]);
/**
 * Checking `event` narrows `data` to that event's fields.
 */
export type ChatDialogueSseEvent = z.infer<typeof chatDialogueSseEventSchema>;
