/*
 * Turns the cached daily fortune of the user's default profile into a snapshot for the today
 * widget. It starts from a pending snapshot and returns early at the first thing lacking: the
 * profile, then a fortune of the same day. Only past both checks are scores adjusted for tasks and
 * the state set to ready.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { buildPendingWidgetSnapshot, type TodayFortuneWidgetSnapshot } from '@/services/today-fortune-widget';
import { type FortuneMode, getDefaultFortuneModeForLocale } from '@/store/fortune-mode.store';
import type { FortuneCaches } from '../fortune/fortune-cache';
import { mapLocaleToFortuneLang } from '../fortune/fortune-payload';
import { deriveFortuneTaskAdjustedScores, type ScoredTasks } from '../fortune/scores';
import { resolveFortuneHeroStatusWord } from './classic/status-word';

/**
 * The calendar mode has no fortune for the widget, so the locale's default mode takes its place.
 */
export const resolveTodayFortuneWidgetMode = (mode: FortuneMode, locale?: string) =>
  mode === 'islamic-calendar' ? getDefaultFortuneModeForLocale(locale) : mode;

interface Inputs {
  authUserId: string | null;
  profiles: UserProfile[];
  fortuneState: Pick<FortuneCaches, 'baziDaily'>;
  selectedMode: FortuneMode;
  locale?: string;
  fortuneTaskPackage?: ScoredTasks | null;
  now?: Date;
}

export function buildTodayFortuneWidgetSnapshot({ locale, ...inputs }: Inputs): TodayFortuneWidgetSnapshot {
  const pending = {
    ...buildPendingWidgetSnapshot(locale, inputs.now),
    fortuneMode: resolveTodayFortuneWidgetMode(inputs.selectedMode, locale),
  };
  // Both conditions must hold: a default profile of another user id is passed over.
  const profileId = inputs.profiles.find(
    (each) => each.userId === inputs.authUserId && each.defaultUserProfile,
  )?.id;
  if (!profileId) return pending;
  const entry = inputs.fortuneState.baziDaily[profileId]?.[mapLocaleToFortuneLang(locale)];
  // A missing entry fails this comparison just as one from another day does, so yesterday's scores
  // are not shown as today's.
  if (entry?.dayKey !== pending.dayKey) return { ...pending, state: 'pendingFortune', profileId };
  const { payload } = entry;
  const { metrics, overallScore } = deriveFortuneTaskAdjustedScores(
    payload.metrics,
    payload.overallScore,
    inputs.fortuneTaskPackage,
  );
  // A blank status from the payload gives way to a word chosen by the adjusted overall score, not
  // the original one.
  const status = payload.overallStatus.trim() || resolveFortuneHeroStatusWord(overallScore, pending.locale);
  return {
    ...pending,
    state: 'ready',
    profileId,
    overallScore,
    loveScore: metrics.love,
    wealthScore: metrics.wealth,
    careerScore: metrics.career,
    healthScore: metrics.health,
    status,
    summary: payload.summary,
    updatedAt: entry.fetchedAt,
  };
}
