import { router, useNavigation } from 'expo-router';
import { useState } from 'react';
import { behaviorNavigation, sendBehaviorEvent } from '@/core/analytics';
import { type TextKey, useTranslation } from '@/i18n';
import { getUserId } from '@/store/auth.store';
import { showErrorToast } from '@/store/toast.store';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { useFailureText } from '@/ui/states/use-failure-text';
import type { PointsCenterTaskView } from '../server/points-center-view';
import type { usePointsCenterData } from '../server/use-points-center-data';

function openParty(forMaster: boolean) {
  const event = { pointId: forMaster ? 'sheet1.p16' : 'sheet1.p17' } as const;
  const cancel = behaviorNavigation.begin({ source: '/points-center', destination: '/party', event });
  try {
    router.dismissTo({ pathname: '/(tabs)/party', params: forMaster ? { surface: 'master' } : {} });
  } catch (error) {
    cancel();
    throw error;
  }
}

/** What the buttons do, and the reward that the last one brought. */
export function usePointsCenterPresses(center: ReturnType<typeof usePointsCenterData>) {
  const { t } = useTranslation('home');
  const describe = useFailureText();
  const navigation = useNavigation();
  const navigateOnce = useNavigationSingleFlight();
  const [reward, setReward] = useState<number | null>(null);
  const [busyTasks, setBusyTasks] = useState<string[]>([]);

  async function attempt<Answer>(request: Promise<Answer>, failure: TextKey<'home'>) {
    const userId = getUserId();
    try {
      return await request;
    } catch (error) {
      if (getUserId() !== userId) return undefined;
      if (navigation.isFocused()) showErrorToast(describe(error, t(failure)));
      // Only the answer may have been lost, or another device was first.
      void center.refetch();
      return undefined;
    }
  }

  async function checkIn() {
    const result = await attempt(center.signIn(), 'pointsCenter.errors.checkIn');
    if (!result) return;
    void sendBehaviorEvent({ pointId: 'sheet1.p18' });
    setReward(result.rewardBeans);
  }

  async function claim({ assignmentId }: PointsCenterTaskView) {
    const answer = await attempt(center.claimTask(assignmentId), 'pointsCenter.errors.claim');
    if (answer) setReward(answer.rewardBeans);
  }

  async function start({ assignmentId, taskCode, routeKey }: PointsCenterTaskView) {
    const answer = await attempt(center.activateTask(assignmentId), 'pointsCenter.errors.start');
    if (!answer || !navigation.isFocused()) return;
    const forMaster = taskCode === 'master_profile_visit';
    if (forMaster || routeKey === 'party') navigateOnce(() => openParty(forMaster));
    else router.dismissTo('/');
  }

  async function pressTask(task: PointsCenterTaskView) {
    setBusyTasks((ids) => [...ids, task.assignmentId]);
    try {
      await (task.status === 'claimable' ? claim(task) : start(task));
    } finally {
      setBusyTasks((ids) => ids.filter((id) => id !== task.assignmentId));
    }
  }

  function confirmReward() {
    if (reward !== null) void sendBehaviorEvent({ pointId: 'sheet1.p19' });
    setReward(null);
  }

  return { reward, busyTasks, checkIn, pressTask, confirmReward, dismissReward: () => setReward(null) };
}
