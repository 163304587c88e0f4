/*
 * Shows the day's fortune as a hero and, below it, a summary for a period the user picks. The hero
 * stays on the daily result whatever the period, while the summary switches between that result
 * and a second request. Both share one retry path and one guarded way to navigate. The hero's
 * score is adjusted by the fortune tasks only if the profile is the user's own.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { type Href, router } from 'expo-router';
import { memo, useCallback, useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { holdFirstPage } from '@/core/first-page-in-view';
import { useRequirePersonalProfile } from '@/features/user-profile/public/requirement';
import { useUserId } from '@/store/auth.store';
import { useFortuneModeStore } from '@/store/fortune-mode.store';
import { useLocaleStore } from '@/store/locale.store';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import type { FortunePeriod } from '../../fortune/fortune-payload';
import { deriveFortuneTaskAdjustedScores } from '../../fortune/scores';
import { useFortune } from '../../fortune/use-fortune';
import { isOwnFortuneTaskProfile } from '../../tasks/own-profile';
import { useFortuneTasks } from '../../tasks/use-fortune-tasks';
import { LuckyTodayHero } from '../hero/LuckyTodayHero';
import { useMissingPart } from '../missing-parts';
import { PAGE_MARGIN } from '../Strip';
import { FortunePeriodSummary } from './FortunePeriodSummary';

/** Without a profile, while the profiles are on their way, it shows as loading. */
export const TodaysFortune = memo(function TodaysFortune({
  profile,
  ...help
}: {
  profile?: UserProfile;
  helpOpen: boolean;
  onHelpToggle(): void;
}) {
  const [period, setPeriod] = useState<FortunePeriod>('daily');
  const { width } = useWindowDimensions();
  const mode = useFortuneModeStore((state) => state.selectedMode);
  const locale = useLocaleStore((state) => state.locale);
  const isOwn = isOwnFortuneTaskProfile(profile, useUserId());
  const tasks = useFortuneTasks(mode, locale, isOwn);
  const today = useFortune('daily', profile);
  // Hooks can't be skipped, so for the daily period this call runs without a profile and the line
  // below reads today's result instead.
  const longer = useFortune(period, period === 'daily' ? undefined : profile);
  const chosen = period === 'daily' ? today : longer;
  // Asks for both results, whichever failed. It depends on the two retry functions, not on the
  // result objects, so it stays the same while they do.
  const askAgain = useCallback(
    () => Promise.all([today.retry(), longer.retry()]),
    [today.retry, longer.retry],
  );
  // Follows the summary's result alone. A daily failure under a longer period is left to the hero,
  // which has its own retry.
  const { askForAll } = useMissingPart('fortune', Boolean(chosen.error), askAgain);
  const requireProfile = useRequirePersonalProfile();
  const guard = useNavigationSingleFlight();
  // Without the required profile it stops before the guard is entered.
  const open = (href: Href) => requireProfile() && guard(() => router.navigate(href));

  const { payload } = today;
  const isLoading = !profile || today.isLoading;
  // What holdFirstPage returns becomes the effect's cleanup, so the hold ends when loading does,
  // or when the component goes.
  useEffect(() => (isLoading ? holdFirstPage() : undefined), [isLoading]);
  // Stays undefined until there is a payload, and the hero then gets null for its score. Another
  // person's profile passes null for the tasks.
  const scores =
    payload &&
    deriveFortuneTaskAdjustedScores(payload.metrics, payload.overallScore, isOwn ? tasks.data : null);
  return (
    <>
      <LuckyTodayHero
        {...help}
        score={scores?.overallScore ?? null}
        payload={payload}
        isLoading={isLoading}
        // If the card below lacks its text, it says what went wrong, and has the one retry.
        error={!chosen.error && today.error}
        onRetry={today.retry}
        onBirthChart={() =>
          open(mode === 'eastern-fortune-telling' ? '/bazi?tab=chart' : '/zodiac?mode=natal')
        }
      />
      <FortunePeriodSummary
        width={width - 2 * PAGE_MARGIN}
        period={period}
        onPeriodChange={setPeriod}
        summary={chosen.payload?.summary}
        isLoading={!profile || chosen.isLoading}
        error={chosen.error && chosen.cause}
        onRetry={askForAll}
        onMore={() => open({ pathname: '/fortune-insight', params: { period, profileId: profile?.id } })}
      />
    </>
  );
});
