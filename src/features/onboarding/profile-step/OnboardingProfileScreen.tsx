/*
 * Shows the profile editor as onboarding's second step and decides where a saved profile leads.
 * The newcomer's profile, account kind and report are worked out once on mount, and that same
 * snapshot is handed to goOn after the save. Skipping is left to the shared hook, whose running
 * flag goes to the header.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ProfileEditor } from '@/features/user-profile/public/editor';
import { useTranslation } from '@/i18n';
import { getUserId } from '@/store/auth.store';
import { AppBackground } from '@/ui/look/AppBackground';
import { goBackOr } from '@/ui/page/go-back';
import { OnboardingStepHeader } from '@/ui/page/OnboardingStepHeader';
import { useOnboardingDraftStore } from '../state/onboarding-draft.store';
import { useSkipOnboarding } from '../state/use-skip-onboarding';
import { findNewcomersProfile, type NewcomersProfile } from './newcomers-profile';

const leavePage = () => goBackOr('/(tabs)');

// The second step of two; the first one lies behind it.
export function OnboardingProfileScreen() {
  const { t } = useTranslation(['profile', 'onboarding']);
  const { top } = useSafeAreaInsets();
  const { skip, isSkipping } = useSkipOnboarding();
  // Decided once, for saving changes the list that it is decided by.
  const [newcomers] = useState(findNewcomersProfile);
  return (
    <AppBackground>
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
      <ProfileEditor editing={newcomers.editing} onSaved={() => goOn(newcomers)} />
    </AppBackground>
  );
}

/**
 * Picks the first exit that applies: the report preview, the tabs for a new account, or the way
 * back. The user is read at save time, and without one the report is passed over.
 */
function goOn({ editing, reportType }: NewcomersProfile): void {
  const userId = getUserId();
  if (reportType && userId) {
    // The resume is stored before navigating, and an invalid report type throws here, before the
    // page changes.
    useOnboardingDraftStore.getState().setReportPreviewResume(userId, reportType);
    router.replace({ pathname: '/report-preview', params: { flow: 'onboarding', reportType } });
  } else if (editing.isNewAccount) router.replace('/(tabs)');
  else leavePage();
}

const styles = StyleSheet.create({
  steps: { paddingHorizontal: 16, paddingBottom: 4 },
});
