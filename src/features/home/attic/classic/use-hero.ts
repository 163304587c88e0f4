/*
 * Turns the selected profile, its daily fortune and its tasks into the props of the hero card. The
 * profile decides what is asked for, the tasks adjust the scores that come back, and the template
 * fills whatever is still absent.
 */
import { getUserProfileDisplayName } from '@/features/user-profile/public/labels';
import { hasOwnedDefaultSelfProfile } from '@/features/user-profile/public/requirement';
import { useUserProfileStore } from '@/features/user-profile/public/store';
import { useUserId } from '@/store/auth.store';
import type { FortuneMode } from '@/store/fortune-mode.store';
import { isConfirmedProfileOf } from '../../fortune/fortune-profile';
import { deriveFortuneTaskAdjustedScores } from '../../fortune/scores';
import { useFortune } from '../../fortune/use-fortune';
import { isOwnFortuneTaskProfile } from '../../tasks/own-profile';
import { useFortuneTasks } from '../../tasks/use-fortune-tasks';
import type { HomeFortuneData } from './home-fortune-data';

/**
 * Matches the least bar of 6% that MetricRow draws.
 */
const LEAST_PROGRESS = 0.06;

/** Lays the selected profile's fortune over the template. The calendar's mode shows none, and asks for none. */
export function useHero(template: HomeFortuneData['hero'], mode: FortuneMode, locale: string) {
  const userId = useUserId();
  // Hands back the stored object itself and not a copy, so the component renders again only when
  // that profile changes.
  const profile = useUserProfileStore(({ profiles, selectedProfileId }) =>
    mode !== 'islamic-calendar' && hasOwnedDefaultSelfProfile(profiles, userId)
      ? profiles.find((each) => each.id === selectedProfileId && isConfirmedProfileOf(each, userId))
      : undefined,
  );
  const { payload, retry } = useFortune('daily', profile);
  const hasTasks = isOwnFortuneTaskProfile(profile, userId);
  const tasks = useFortuneTasks(mode, locale, hasTasks);
  // Nothing until the payload is there; task results count only for the user's own profile.
  const scores =
    payload &&
    deriveFortuneTaskAdjustedScores(payload.metrics, payload.overallScore, hasTasks ? tasks.data : undefined);

  // fortuneScore gets no template value, unlike overallScore, so that the card falls back to the
  // neutral picture.
  return {
    ensureFortune: retry,
    heroProps: {
      isProfileRequired: !profile,
      isEmpty: !payload,
      greeting: template.greeting,
      userName: getUserProfileDisplayName(profile) || template.userName,
      overallScore: scores?.overallScore ?? template.overallScore,
      fortuneScore: scores?.overallScore,
      illustrationFallbackSource: template.illustrationSource,
      summary: payload?.summary ?? template.summary,
      metrics: template.metrics.map((metric) => {
        // A real score of 0 is kept, as only a missing one takes the placeholder.
        const score = scores?.metrics[metric.key] ?? metric.score;
        // A score of 88 gives 0.88, 3 is lifted to 0.06 and 120 is cut to 1.
        return { ...metric, score, progress: Math.min(1, Math.max(LEAST_PROGRESS, score / 100)) };
      }),
    },
  };
}
