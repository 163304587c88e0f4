/*
 * Defines the requests and records for preparing an analysis within a conversation. A create
 * request names the mode and its inputs, and is checked against what that mode needs. The
 * resulting operation carries a status, a revision and, once ready, the analysis itself; the draw
 * and confirm requests supply the ids for a Tarot reading's steps. Objects are strict, so unknown
 * keys are refused rather than dropped.
 */
import { z } from 'zod';
import { countSchema, offsetDateTimeSchema, trimmedText, utcDateTimeSchema } from '../common';
import { translationLanguageSchema } from '../translation';
import { type ChatAnalysisMode, chatAnalysisModeSchema, getChatAnalysisProfileCount } from './analysis-modes';
import { chatTimeZoneSchema } from './analysis-status';
import { chatDialogueErrorCodeSchema } from './dialogue-errors';
import { chatRoleIdSchema } from './roles';
import { chatTarotSpreadIdSchema, chatTarotTopicIdSchema, tarotReadingSchema } from './tarot-reading';

/**
 * Modes for which a create request may carry `targetDate`. A mode missing from this list has the
 * date refused, so a new dated mode has to be added here too.
 */
const MODES_WITH_TARGET_DATE: readonly ChatAnalysisMode[] = [
  'liupan',
  'transit',
  'progressed',
  'solar-arc',
  'solar-return',
  'lunar-return',
];

const tarotSelectionSchema = z.strictObject({
  spreadId: chatTarotSpreadIdSchema,
  topicId: chatTarotTopicIdSchema,
});

/**
 * The cross-field rules run on parsed values, so an omitted `profileIds` is already an empty
 * array, and that passes for a mode that needs no profiles.
 */
export const chatDialogueAnalysisCreateRequestSchema = z
  .strictObject({
    operationId: z.uuid(),
    expectedRevision: countSchema,
    mode: chatAnalysisModeSchema,
    timeZone: chatTimeZoneSchema,
    locale: translationLanguageSchema,
    profileIds: z.array(trimmedText()).max(2).default([]),
    /** The moment that the analysis is for. */
    targetDate: offsetDateTimeSchema.optional(),
    tarot: tarotSelectionSchema.optional(),
    question: trimmedText(1, 5000).optional(),
  })
  .superRefine(({ mode, profileIds, targetDate, tarot, question }, context) => {
    const refuse = (field: string, message: string) =>
      context.addIssue({ code: 'custom', path: [field], message });
    const profileCount = getChatAnalysisProfileCount(mode);
    // Both halves are needed: for a mode with two profiles, ['a', 'a'] has the right length but a
    // set of size 1, and is refused.
    if (profileIds.length !== profileCount || new Set(profileIds).size !== profileCount) {
      refuse('profileIds', 'Mode requires distinct ordered profiles');
    }
    if (mode === 'tarot-reading') {
      // A missing question is reported under `tarot` as well, so a form can't tell from the path
      // which of the two is absent.
      if (!tarot || !question) refuse('tarot', 'Tarot requires selection and question');
    } else if (tarot) {
      refuse('tarot', 'Tarot selection is only valid for Tarot');
    }
    // The check goes one way: a dated mode without `targetDate` still passes.
    if (targetDate && !MODES_WITH_TARGET_DATE.includes(mode)) refuse('targetDate', 'Mode has no target date');
  });
/**
 * What a caller may write: `profileIds` can be left out here, while the parsed request below
 * always has it.
 */
export type ChatDialogueAnalysisCreateInput = z.input<typeof chatDialogueAnalysisCreateRequestSchema>;
export type ChatDialogueAnalysisCreateRequest = z.infer<typeof chatDialogueAnalysisCreateRequestSchema>;

/** An analysis that a conversation can talk about. */
export const chatDialogueAnalysisSchema = z.strictObject({
  analysisId: z.uuid(),
  roleId: chatRoleIdSchema,
  mode: chatAnalysisModeSchema,
  profileIds: z.array(z.string()).max(2),
  profileNames: z.array(z.string()).max(2),
  timeZone: chatTimeZoneSchema,
  effectiveDate: offsetDateTimeSchema,
  expiresAt: utcDateTimeSchema,
  status: z.enum(['active', 'superseded', 'expired', 'deleted']),
  entitlementStatus: z.enum(['not_required', 'unpaid', 'settling', 'paid']),
  reading: tarotReadingSchema.optional(),
});
export type ChatDialogueAnalysis = z.infer<typeof chatDialogueAnalysisSchema>;

/** The work that prepares an analysis. */
export const chatDialogueAnalysisOperationSchema = z
  .strictObject({
    operationId: z.uuid(),
    mode: chatAnalysisModeSchema,
    question: z.string().optional(),
    tarot: tarotSelectionSchema.optional(),
    status: z.enum([
      'preparing',
      'awaiting_draw',
      'drawing',
      'awaiting_confirmation',
      'provider_unknown',
      'registering',
      'ready',
      'failed',
      'cancelled',
    ]),
    revision: countSchema,
    analysis: chatDialogueAnalysisSchema.nullable(),
    readingId: z.uuid().nullable(),
    reading: tarotReadingSchema.nullable(),
    errorCode: chatDialogueErrorCodeSchema.optional(),
    retryable: z.boolean(),
  })
  .refine(({ status, analysis }) => status !== 'ready' || analysis !== null, {
    path: ['analysis'],
    message: 'Ready operation requires an analysis',
  });
/**
 * The type can't express the refinement: `analysis` stays nullable even when `status` is 'ready',
 * so code that uses it still has to narrow it.
 */
export type ChatDialogueAnalysisOperation = z.infer<typeof chatDialogueAnalysisOperationSchema>;

export const chatDialogueAnalysisOperationResponseSchema = z.strictObject({
  operation: chatDialogueAnalysisOperationSchema,
});
export type ChatDialogueAnalysisOperationResponse = z.infer<
  typeof chatDialogueAnalysisOperationResponseSchema
>;

export const chatDialogueAnalysisDrawRequestSchema = z.strictObject({ drawId: z.uuid() });
export type ChatDialogueAnalysisDrawRequest = z.infer<typeof chatDialogueAnalysisDrawRequestSchema>;

/**
 * Confirming names both the reading and the revision the client last saw, and neither can be left
 * out.
 */
export const chatDialogueAnalysisConfirmRequestSchema = z.strictObject({
  readingId: z.uuid(),
  expectedRevision: countSchema,
});
export type ChatDialogueAnalysisConfirmRequest = z.infer<typeof chatDialogueAnalysisConfirmRequestSchema>;
