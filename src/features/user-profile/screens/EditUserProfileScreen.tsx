/*
 * Opens the profile editor for the purpose that the route asks for: editing, adding, completing or
 * onboarding. The purpose is found from the route parameters and the stored profiles; if those
 * can't settle it, the list is synced and the question asked once more. Until then the page shows
 * a loading state, or a retry if the sync brought no decision. The editor is mounted only when the
 * purpose is known, so it never starts with a wrong or missing profile.
 */
import { useLocalSearchParams } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { firstParam } from '@/core/route-params';
import { useSkipOnboarding } from '@/features/onboarding/public/skip';
import { useTranslation } from '@/i18n';
import { AppBackground } from '@/ui/AppBackground';
import { InsetPageHeader } from '@/ui/headers';
import { LoadFailed } from '@/ui/LoadFailed';
import { Loading } from '@/ui/Loading';
import { OnboardingStepHeader } from '@/ui/OnboardingStepHeader';
import { ProfileEditor } from '../components/ProfileEditor';
import { findProfileEditing, type ProfileEditing } from '../services/profile-editing';
import { useUserProfileStore } from '../store/user-profile.store';
import { leavePage } from '../utils/leave-page';

export function EditUserProfileScreen() {
  const { t } = useTranslation('profile');
  const { editing, retry } = useEditing();
  // Being the own profile goes before the kind, so editing oneself shows the own title and not the
  // general one.
  const title = editing?.isOwn ? 'ownTitle' : editing?.kind === 'edit' ? 'editTitle' : 'addTitle';

  return (
    <AppBackground>
      {editing?.kind === 'onboarding' ? (
        <OnboardingHeader />
      ) : (
        <InsetPageHeader
          accessibilityLabel={t('editProfile.actions.back')}
          backButtonAnalytics="user-profile.edit_user_profile.round_icon_action"
          onBackPress={leavePage}
          title={editing && t(`editProfile.${title}`)}
        />
      )}
      {editing && <ProfileEditor editing={editing} />}
      {!editing && retry && <LoadFailed analytics="user-profile.edit_user_profile.retry" onRetry={retry} />}
      {!editing && !retry && <Loading />}
    </AppBackground>
  );
}

// The second step of two; the first one lies behind it.
function OnboardingHeader() {
  const { t } = useTranslation(['profile', 'onboarding']);
  const { top } = useSafeAreaInsets();
  // The skipping state is passed to the header along with the action, so that it can show a skip
  // under way.
  const { skip, isSkipping } = useSkipOnboarding();
  return (
    <OnboardingStepHeader
      analyticsScope="onboarding.profile"
      backLabel={t('editProfile.actions.back')}
      currentStep={2}
      onBack={leavePage}
      onSkip={skip}
      isSkipping={isSkipping}
      progressLabel="2 / 2"
      skipLabel={t('onboarding:interest.actions.skip')}
      style={[styles.steps, { paddingTop: top + 4 }]}
      testIDPrefix="onboarding-profile"
    />
  );
}

// Decided once, for saving changes the list that it is decided by.
function useEditing(): { editing: ProfileEditing | null; retry: (() => void) | null } {
  const params = useLocalSearchParams();
  const profileId = firstParam(params.profileId);
  const flow = firstParam(params.flow);
  // The function form runs the search on the first render only. The state holds either a purpose
  // or a word such as 'unknown'.
  const [editing, setEditing] = useState(() => findProfileEditing({ profileId, flow }));
  const [hasFailed, setFailed] = useState(false);

  useEffect(() => {
    // Only an open question needs a sync. After a failure the effect rests until a retry clears
    // the flag.
    if (editing !== 'unknown' || hasFailed) return;
    let isOpen = true;
    void useUserProfileStore
      .getState()
      .syncFromRemote()
      .then(() => {
        // The page may have closed during the sync; without this check a late 'gone' would leave
        // whichever page is open by then.
        if (!isOpen) return;
        // A sync that failed proves nothing about a missing profile, so the second search is told
        // whether the server's list can be relied on.
        const hasServerTold = useUserProfileStore.getState().syncError === null;
        const found = findProfileEditing({ profileId, flow }, hasServerTold);
        // Still undecided after the sync, so the user is offered a retry instead of endless
        // loading.
        if (found === 'unknown') setFailed(true);
        else if (found === 'gone') leavePage();
        else setEditing(found);
      });
    // Also runs when a parameter changes, so the answer to an older question is ignored.
    return () => {
      isOpen = false;
    };
  }, [editing, hasFailed, profileId, flow]);

  // Words are hidden from the screen, which sees null for them. Retrying only clears the flag;
  // that runs the effect again, since the flag is among its dependencies.
  return {
    editing: typeof editing === 'string' ? null : editing,
    retry: hasFailed ? () => setFailed(false) : null,
  };
}

const styles = StyleSheet.create({
  steps: { paddingHorizontal: 16, paddingBottom: 4 },
});
