/*
 * Carries a scroll position and an optional request for an analysis from the fortune insight to
 * the chat, in two module variables. One setter writes both, while each has its own peek, which
 * leaves it in place, and its own consume, which empties it. Signing out clears both. The message
 * builder stands apart and touches neither.
 */
import type { ChatFortuneMode } from '@orlavo/shared-types/chat';
import type { FortunePeriod } from '@orlavo/shared-types/fortune';
import { onSignOut } from '@/store/sign-out-steps';

const MAX_MESSAGE_LENGTH = 5000;

/** Asks a character to explain the fortune of a period. */
export interface FortuneAnalysisLaunch {
  profileId: string;
  fortuneMode: ChatFortuneMode;
  period: FortunePeriod;
  overallScore: number;
  overallStatus: string;
  summary: string;
}

/** Where the reader left the fortune insight. */
interface FortuneInsightReturn {
  scrollY: number;
}

let returnTarget: FortuneInsightReturn | null = null;
let analysisLaunch: FortuneAnalysisLaunch | null = null;

export function setFortuneInsightChatHandoff({
  scrollY,
  analysis,
}: {
  scrollY: number;
  analysis?: FortuneAnalysisLaunch;
}): void {
  returnTarget = { scrollY: Math.max(0, scrollY) };
  const summary = analysis?.summary.trim();
  // A summary of nothing but spaces counts as no analysis. Both variables are written on each
  // call, so an analysis left earlier is gone too.
  analysisLaunch =
    analysis && summary ? { ...analysis, overallStatus: analysis.overallStatus.trim(), summary } : null;
}

export const peekFortuneInsightChatReturn = () => returnTarget;
export const peekFortuneInsightAnalysisLaunch = () => analysisLaunch;

export function consumeFortuneInsightChatReturn(): FortuneInsightReturn | null {
  const target = returnTarget;
  returnTarget = null;
  return target;
}

export function consumeFortuneInsightAnalysisLaunch(): FortuneAnalysisLaunch | null {
  const launch = analysisLaunch;
  analysisLaunch = null;
  return launch;
}

export function clearFortuneInsightChatHandoff(): void {
  returnTarget = null;
  analysisLaunch = null;
}

onSignOut(clearFortuneInsightChatHandoff);

/** The question as it is sent, cut to what a message may hold. */
export function buildFortuneInsightAnalysisMessage({
  intro,
  summary,
}: {
  intro: string;
  summary: string;
}): string | null {
  if (!summary.trim()) return null;
  const message = `${intro.trim()} ${summary.trim()}`.trim();
  // The cut can fall right after a space, hence the second trim: the result may be shorter than
  // the limit.
  return message.slice(0, MAX_MESSAGE_LENGTH).trim() || null;
}
