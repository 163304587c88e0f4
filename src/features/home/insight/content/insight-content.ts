/*
 * Prepares the request for the generated insight content, sends it and cleans the answer. The
 * fortune record and the business date built here go into that request, and both schemas throw on
 * data that doesn't fit.
 */
import {
  type FortuneInsightAiRequest,
  type FortuneInsightAiResponse,
  fortuneInsightAiRequestSchema,
  fortuneInsightAiResponseSchema,
} from '@orlavo/shared-types/chat';
import { z } from 'zod';
import { getServerTime } from '@/core/time/server-time';
import { apiPost, buildApiUrl } from '@/services/api';

const GENERATION_TIMEOUT_MS = 305_000;
/**
 * Eight hours are 28,800,000 ms.
 */
const KUALA_LUMPUR_OFFSET_MS = 8 * 3_600_000;
// As much as the characters take of a set of questions.
const MAX_QUESTIONS = 3;
/**
 * Trims before it measures, so a question of spaces alone fails.
 */
const questionSchema = z.string().trim().min(1).max(160);

export type FortuneInsightContentFortune = FortuneInsightAiRequest['fortune'];

/**
 * A malformed generation id becomes undefined and a bad question is dropped, so neither costs the
 * user the whole answer. Questions are filtered before the cut, so bad ones don't use up a place.
 */
export async function loadFortuneInsightContent(
  request: FortuneInsightAiRequest,
): Promise<FortuneInsightAiResponse> {
  const body = fortuneInsightAiRequestSchema.parse(request);
  const url = buildApiUrl('/chat/fortune-insight-content');
  const answer = fortuneInsightAiResponseSchema.parse(
    await apiPost(url, body, { timeout: GENERATION_TIMEOUT_MS }),
  );
  return {
    ...answer,
    generationId: z.uuid().safeParse(answer.generationId).data,
    questions: answer.questions
      .flatMap((each) => questionSchema.safeParse(each).data ?? [])
      .slice(0, MAX_QUESTIONS),
  };
}

/**
 * A status that isn't blank wins over the score. Otherwise 80 gives positive, 79 and 60 balanced,
 * 59 challenging.
 */
function resolveFortuneInsightOverallStatus(status: string, score: number) {
  if (status.trim()) return status.trim();
  if (score >= 80) return 'positive';
  return score >= 60 ? 'balanced' : 'challenging';
}

/** The order of the fields counts: this record is part of a cache key. */
export function buildFortuneInsightContentFortune(
  base: FortuneInsightContentFortune,
  adjusted?: Pick<FortuneInsightContentFortune, 'overallScore' | 'metrics'> | null,
): FortuneInsightContentFortune {
  const { overallScore, metrics } = adjusted ?? base;
  const { career, wealth, love, health } = metrics;
  return {
    overallScore,
    overallStatus: resolveFortuneInsightOverallStatus(base.overallStatus, overallScore),
    summary: base.summary,
    metrics: { career, wealth, love, health },
  };
}

/**
 * Shifts the instant by the offset and reads the UTC date of the result, so the device's time zone
 * plays no part.
 */
export const resolveFortuneInsightBusinessDate = (now = new Date(getServerTime())): string =>
  new Date(now.getTime() + KUALA_LUMPUR_OFFSET_MS).toISOString().slice(0, 10);
