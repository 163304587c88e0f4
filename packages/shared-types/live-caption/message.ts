/*
 * Defines the messages that carry captions and their control signals, and joins them into one
 * envelope schema. Parsing picks the message by its kind, and a control message further by its
 * action. The objects are strict, so a field that belongs to another message is refused and not
 * silently dropped.
 */
import { z } from 'zod';
import { countSchema, trimmedText } from '../common';
import { liveCaptionLanguageSchema } from './language';

/** The business id of the custom messages in which a live room's captions travel. */
export const TENCENT_LIVE_CAPTION_BUSINESS_ID = 'orlavo.live-caption';

/**
 * Blank text fails, because the length is counted after trimming.
 */
const idSchema = trimmedText(1, 128);
const sourceTextSchema = trimmedText(1, 2000);
/**
 * Spread into each message below, so a change of version or of liveId reaches them all at once.
 */
const envelope = { v: z.literal(1), liveId: idSchema };
/** In milliseconds. */
const sentAt = countSchema;

export const tencentLiveCaptionLanguageMessageSchema = z.strictObject({
  ...envelope,
  kind: z.literal('language'),
  userId: idSchema,
  language: liveCaptionLanguageSchema,
  sentAt,
});
export type TencentLiveCaptionLanguageMessage = z.infer<typeof tencentLiveCaptionLanguageMessageSchema>;

export const tencentLiveCaptionDemandMessageSchema = z.strictObject({
  ...envelope,
  kind: z.literal('demand'),
  userId: idSchema,
  language: liveCaptionLanguageSchema,
  enabled: z.boolean(),
  sentAt,
});
export type TencentLiveCaptionDemandMessage = z.infer<typeof tencentLiveCaptionDemandMessageSchema>;

/**
 * translations is a partial record: languages may be missing, but a key outside the caption
 * languages is refused.
 */
export const tencentLiveCaptionSegmentSchema = z.strictObject({
  ...envelope,
  kind: z.literal('segment'),
  taskId: idSchema,
  /** The sentence within its task; it arrives again whenever more of it is known. */
  segmentId: idSchema,
  speakerUserId: idSchema,
  speakerName: trimmedText(1, 100),
  sourceLanguage: liveCaptionLanguageSchema,
  sourceText: sourceTextSchema,
  translations: z.partialRecord(liveCaptionLanguageSchema, sourceTextSchema),
  timestamp: countSchema,
  isCompleted: z.boolean(),
});
export type TencentLiveCaptionSegment = z.infer<typeof tencentLiveCaptionSegmentSchema>;

/**
 * Only 'state' carries enabled and revision, and only 'request-state' names a user; a state with a
 * userId therefore fails.
 */
export const tencentLiveCaptionControlMessageSchema = z.discriminatedUnion('action', [
  z.strictObject({
    ...envelope,
    kind: z.literal('control'),
    action: z.literal('state'),
    enabled: z.boolean(),
    revision: countSchema,
    sentAt,
  }),
  z.strictObject({
    ...envelope,
    kind: z.literal('control'),
    action: z.literal('request-state'),
    userId: idSchema,
    sentAt,
  }),
]);
export type TencentLiveCaptionControlMessage = z.infer<typeof tencentLiveCaptionControlMessageSchema>;

/**
 * The control schema is itself a union, which can be nested here because both of its options share
 * the kind 'control'.
 */
export const tencentLiveCaptionEnvelopeSchema = z.discriminatedUnion('kind', [
  tencentLiveCaptionLanguageMessageSchema,
  tencentLiveCaptionDemandMessageSchema,
  tencentLiveCaptionSegmentSchema,
  tencentLiveCaptionControlMessageSchema,
]);
export type TencentLiveCaptionEnvelope = z.infer<typeof tencentLiveCaptionEnvelopeSchema>;
