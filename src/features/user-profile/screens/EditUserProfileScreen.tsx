import { useLocalSearchParams } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { firstParam } from '@/core/route-params';
import { useSkipOnboarding } from '@/features/onboarding/public/skip';
import { useTranslation } from '@/i18n';
import { ActivityIndicator } from '@/ui/ActivityIndicator';
import { AppBackground } from '@/ui/AppBackground';
import { PALETTE } from '@/ui/colors';
import { InsetPageHeader } from '@/ui/headers';
import { LoadFailed } from '@/ui/LoadFailed';
import { OnboardingStepHeader } from '@/ui/OnboardingStepHeader';
import { ProfileEditor } from '../components/ProfileEditor';
import { findProfileEditorTarget, type ProfileEditorTarget } from '../services/profile-editor-target';
import { useUserProfileStore } from '../store/user-profile.store';
import { leavePage } from '../utils/leave-page';

export function EditUserProfileScreen() {
  const { t } = useTranslation('profile');
  const { target, retry } = useTarget();
  const title = target?.isOwnProfile ? 'ownTitle' : target?.profileId ? 'editTitle' : 'addTitle';

  return (
    <AppBackground>
      {target?.flow === 'onboarding' ? (
        <OnboardingHeader />
      ) : (
        <InsetPageHeader
          accessibilityLabel={t('editProfile.actions.back')}
          backButtonAnalytics="user-profile.edit_user_profile.round_icon_action"
          onBackPress={leavePage}
          title={target && t(`editProfile.${title}`)}
        />
      )}
      {target && <ProfileEditor target={target} />}
      {!target && retry && <LoadFailed analytics="user-profile.edit_user_profile.retry" onRetry={retry} />}
      {!target && !retry && (
        <ActivityIndicator size="large" color={PALETTE.brandBright} style={styles.loading} />
      )}
    </AppBackground>
  );
}

// The second step of two; the first one lies behind it.
function OnboardingHeader() {
  const { t } = useTranslation(['profile', 'onboarding']);
  const { top } = useSafeAreaInsets();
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

// Decided when the page opens, for saving changes the list that it is decided by. A device that holds no
// profile, or not this one, asks the server first.
function useTarget(): { target: ProfileEditorTarget | null; retry: (() => void) | null } {
  const params = useLocalSearchParams();
  const profileId = firstParam(params.profileId);
  const flow = firstParam(params.flow);
  const [target, setTarget] = useState(() => findProfileEditorTarget(profileId, flow));
  const [isCertain, setCertain] = useState(target !== null && !(target.isOwnProfile && target.isOwnIfFirst));

  const [hasFailed, setFailed] = useState(false);

  useEffect(() => {
    if (isCertain || hasFailed) return;
    let isOpen = true;
    void useUserProfileStore
      .getState()
      .syncFromRemote()
      .then(() => {
        if (!isOpen) return;
        const found = findProfileEditorTarget(profileId, flow);
        if (!found && useUserProfileStore.getState().syncError) return setFailed(true);
        setTarget(found);
        setCertain(true);
        if (!found) leavePage();
      });
    return () => {
      isOpen = false;
    };
  }, [isCertain, hasFailed, profileId, flow]);

  return { target, retry: hasFailed ? () => setFailed(false) : null };
}

const styles = StyleSheet.create({
  loading: { marginTop: 120 },
  steps: { paddingHorizontal: 16, paddingBottom: 4 },
});
