/*
 * Decides whether the chart screen may show charts to the signed-in user and renders what stands
 * in their place. Coming into view starts a profile sync, and its clean end marks the server's
 * answer as known. That answer lets the hook ask for a missing profile, while the stored list
 * alone decides whether the gate is passed. The fallback view reads the same store and uses the
 * hook's sync for retry and its check for the button.
 */
import { useIsFocused } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';
import {
  hasOwnedDefaultSelfProfile,
  requireCurrentPersonalProfile,
} from '@/features/user-profile/public/requirement';
import { getListState, useUserProfileStore } from '@/features/user-profile/public/store';
import { useTranslation } from '@/i18n';
import { useUserId } from '@/store/auth.store';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';

/**
 * Charts are for users with a profile of their own. Whoever has none is asked, once the server has said so. A
 * consultation's chart is another person's: a master reads it without a profile.
 */
export function useProfileGate(isActive: boolean, isConsultation: boolean) {
  const owner = useUserId();
  const hasOwn = useUserProfileStore(({ profiles }) => hasOwnedDefaultSelfProfile(profiles, owner));
  // A consultation still needs somebody signed in, though no profile.
  const hasPassed = hasOwn || (isConsultation && owner !== undefined);
  const isInView = useIsFocused() && isActive;
  const [isKnown, setKnown] = useState(false);
  const sync = useCallback(async () => {
    await useUserProfileStore
      .getState()
      .syncFromRemote()
      .catch(() => {});
    // The rejection is swallowed above, so the outcome is read afresh from the store. A sync still
    // running or a recorded error leaves isKnown as it was, and nobody is asked on the strength of
    // an unloaded list.
    const { isSyncing, syncError } = useUserProfileStore.getState();
    if (!isSyncing && syncError === null) setKnown(true);
  }, []);

  useEffect(() => {
    if (isInView) void sync();
  }, [isInView, sync]);

  useEffect(() => {
    if (isKnown && !isConsultation) requireCurrentPersonalProfile({ showDialog: isActive });
  }, [isKnown, isActive, isConsultation]);

  return {
    hasPassed,
    sync,
    /** For a press: asks whoever has no profile. */
    check: () => isConsultation || requireCurrentPersonalProfile(),
  };
}

export function WithoutProfile({ gate }: { gate: ReturnType<typeof useProfileGate> }) {
  const { t } = useTranslation('home');
  const list = useUserProfileStore(getListState);
  const syncError = useUserProfileStore((store) => store.syncError);
  if (list === 'awaited') return <Loading />;
  if (list === 'failed')
    return <LoadFailed error={syncError} analytics="bazi.bazi_screen.retry" onRetry={gate.sync} />;
  return (
    <Empty
      title={t('astrologyHome.profileNeeded.title')}
      action={{
        analytics: 'bazi.bazi_screen.complete_profile',
        label: t('astrologyHome.profileNeeded.action'),
        onPress: gate.check,
      }}
    />
  );
}
