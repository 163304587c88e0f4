/*
 * Shows a placeholder in place of the report, with a button that leads to the app. Leaving clears
 * the user's report resume.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { getUserId } from '@/store/auth.store';
import { GradientActionButton } from '@/ui/GradientActionButton';
import { PlaceholderScreen } from '@/ui/PlaceholderScreen';
import { useOnboardingDraftStore } from '../store/onboarding-draft.store';

// Until reports are there, a newcomer whom onboarding brings here can go on to the app.
export function ReportPreviewRoute() {
  const { t } = useTranslation('common');

  // The user is read on press. The resume is cleared before the route is replaced, so the stored
  // state no longer points at this preview; without a signed-in user only the navigation happens.
  function goHome() {
    const userId = getUserId();
    if (userId) useOnboardingDraftStore.getState().clearReportPreviewResume(userId);
    router.replace('/(tabs)');
  }

  return (
    <>
      <PlaceholderScreen />
      <View style={styles.footer}>
        <GradientActionButton
          analytics="onboarding.preview.leave"
          label={t('notFound.cta')}
          onPress={goHome}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ footer: { position: 'absolute', left: 24, right: 24, bottom: 48 } });
