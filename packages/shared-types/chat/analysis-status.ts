import { z } from 'zod';
import { trimmedText } from '../common';

/** What the server is doing while an answer is on its way. */
export const chatAnalysisStatusStageSchema = z.enum([
  'resolving_profiles',
  'fetching_chart',
  'generating_analysis',
  'drawing_cards',
  'deep_reasoning',
  'composing_answer',
]);
export type ChatAnalysisStatusStage = z.infer<typeof chatAnalysisStatusStageSchema>;

export const chatAnalysisBusinessErrorCodeSchema = z.enum([
  'CONTEXT_INVALID',
  'PROFILE_UNAVAILABLE',
  'CHART_UNAVAILABLE',
  'VEDIC_PROFILE_INCOMPLETE',
  'VEDIC_CHART_UNAVAILABLE',
  'VEDIC_RATE_LIMITED',
  'UPSTREAM_UNAVAILABLE',
  'LLM_FAILED',
  'GUARDRAIL_BLOCKED',
  'CANCELLED',
  'TAROT_DRAW_UNAVAILABLE',
  'TAROT_READING_EXPIRED',
  'TAROT_CONTEXT_CONFLICT',
  'TAROT_READING_UNAVAILABLE',
]);
export type ChatAnalysisBusinessErrorCode = z.infer<typeof chatAnalysisBusinessErrorCodeSchema>;

/** Callers decide by the error code; the status only has to look like one. */
export const chatAnalysisBusinessStatusSchema = z.string().regex(/^[a-z]+(?:_[a-z]+)*$/);

/** A time-zone name as devices report it, such as "Asia/Kuala_Lumpur", "GMT+08:00" or "UTC". */
export const chatTimeZoneSchema = trimmedText(1, 64);
