import { z } from 'zod';
import { countSchema, positiveIntSchema } from '../common';
import { liveCaptionLanguageSchema } from './language';

export const liveCaptionTaskStatusSchema = z.enum(['idle', 'starting', 'active', 'failed']);
export type LiveCaptionTaskStatus = z.infer<typeof liveCaptionTaskStatusSchema>;

export const liveCaptionSpeakerSchema = z.object({
  speakerRtcUid: positiveIntSchema,
  /** The speaker's captions come from the media user "ct_" and this number. */
  streamUid: positiveIntSchema.nullable(),
  sourceLanguage: liveCaptionLanguageSchema,
  status: liveCaptionTaskStatusSchema,
});
export type LiveCaptionSpeaker = z.infer<typeof liveCaptionSpeakerSchema>;

export const liveCaptionRoomStateSchema = z.object({
  enabled: z.boolean(),
  /** Rises with every change: of two states the one with more is newer. */
  revision: countSchema,
  targetLanguages: z.array(liveCaptionLanguageSchema).max(liveCaptionLanguageSchema.options.length),
  speakers: z
    .array(liveCaptionSpeakerSchema)
    .refine(
      (speakers) => new Set(speakers.map(({ speakerRtcUid }) => speakerRtcUid)).size === speakers.length,
      'Caption speaker identities must be unique',
    ),
});
export type LiveCaptionRoomState = z.infer<typeof liveCaptionRoomStateSchema>;
