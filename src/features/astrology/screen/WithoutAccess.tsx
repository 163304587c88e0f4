import { getListState, useUserProfileStore } from '@/features/user-profile/public/store';
import { useTranslation } from '@/i18n';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { AstrologyContentSkeleton } from '../layout/AstrologyContentSkeleton';
import { type Screen, syncProfiles } from './use-screen-controller';

// The page while the user's own profile isn't known: it may be on its way, out of reach, or not made yet.
export function WithoutAccess({ screen: { state, requestAstrologyAccess } }: { screen: Screen }) {
  const { t } = useTranslation('home');
  const list = useUserProfileStore(getListState);
  const syncError = useUserProfileStore((store) => store.syncError);

  if (!state.access || list === 'awaited') return <AstrologyContentSkeleton mode={state.activeMode} />;
  if (list === 'failed')
    return (
      <LoadFailed error={syncError} analytics="astrology.astrology_screen.retry" onRetry={syncProfiles} />
    );
  return (
    <Empty
      title={t('astrologyHome.profileNeeded.title')}
      action={{
        analytics: 'astrology.astrology_screen.complete_profile',
        label: t('astrologyHome.profileNeeded.action'),
        onPress: requestAstrologyAccess,
      }}
    />
  );
}
