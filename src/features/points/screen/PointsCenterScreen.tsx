import { router, Stack, useIsFocused } from 'expo-router';
import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { AppBackground } from '@/ui/look/AppBackground';
import { goBackOr } from '@/ui/page/go-back';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { usePointsCenterData } from '../server/use-points-center-data';
import { CheckInSection } from './CheckInSection';
import { PointsCenterHeader } from './PointsCenterHeader';
import { PointsRewardModal } from './PointsRewardModal';
import { TaskCenterCard } from './TaskCenterCard';
import { usePointsCenterPresses } from './use-points-center-presses';

export function PointsCenterScreen() {
  const { t } = useTranslation('home');
  const center = usePointsCenterData();
  const presses = usePointsCenterPresses(center);
  const { data: view, error } = center;
  const isFocused = useIsFocused();

  return (
    <AppBackground>
      <Stack.Screen options={{ title: t('pointsCenter.screenTitle') }} />
      <PointsCenterHeader
        title={t('pointsCenter.screenTitle')}
        backLabel={t('pointsCenter.back')}
        rulesLabel={t('pointsCenter.instructionsButton')}
        onBack={() => goBackOr('/')}
        onOpenRules={() => router.navigate('/points-center-instructions')}
      />
      {!view && !error && <Loading message={t('pointsCenter.loading')} />}
      {!view && error && (
        <LoadFailed analytics="home.points_center.retry" error={error} onRetry={center.refetch} />
      )}
      {view && (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.column}>
          <CheckInSection view={view} isSigningIn={center.isSigningIn} onCheckIn={presses.checkIn} />
          <TaskCenterCard
            title={t('pointsCenter.taskCenterTitle')}
            subtitle={t('pointsCenter.taskCenterSubtitle')}
            tasks={view.tasks}
            busyTasks={presses.busyTasks}
            claimLabel={t('pointsCenter.claimButton')}
            completedLabel={t('pointsCenter.completed')}
            onPressTask={presses.pressTask}
          />
        </ScrollView>
      )}
      <PointsRewardModal
        visible={presses.reward !== null && isFocused}
        rewardBeans={presses.reward ?? 0}
        title={t('pointsCenter.rewardModal.title')}
        rewardLabel={t('pointsCenter.rewardModal.rewardLabel')}
        buttonLabel={t('pointsCenter.rewardModal.ok')}
        onConfirm={presses.confirmReward}
        onRequestClose={presses.dismissReward}
      />
    </AppBackground>
  );
}

const styles = StyleSheet.create({
  column: { gap: 14, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 48 },
});
