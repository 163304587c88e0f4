import type {
  FortuneTaskCompletion,
  FortuneTaskDimension,
  FortuneTaskItem,
  FortuneTaskMode,
} from '@orlavo/shared-types/fortune-task';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { trackAnalyticsEvent } from '@/core/analytics';
import { getErrorCode, getErrorStatus } from '@/core/failure';
import { useTranslation } from '@/i18n';
import { successFeedback } from '@/platform/haptics';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { informationCircleOutline } from '@/ui/pictures/glyphs/information-circle-outline';
import { homeAssets } from '@/ui/pictures/images/home';
import { Pressable } from '@/ui/press/Pressable';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Text } from '@/ui/text/Text';
import { Section } from '../../insight/Section';
import type { FortuneTasksQuery } from '../use-fortune-tasks';
import { FortuneTaskRow } from './FortuneTaskRow';
import { FortuneTasksInfoModal } from './FortuneTasksInfoModal';
import { FortuneTasksSkeleton, TaskCard } from './TaskCard';

export interface CompletedTask {
  completionKey: string;
  dimension: FortuneTaskDimension;
  mode: FortuneTaskMode;
  result: FortuneTaskCompletion;
}

interface FortuneTasksSectionProps {
  query: FortuneTasksQuery;
  mode: FortuneTaskMode;
  onCompleteSuccess?: (completed: CompletedTask) => void;
}

const reportedViews = new Set<string>();

export function FortuneTasksSection(props: FortuneTasksSectionProps) {
  const { t } = useTranslation('home');
  const [isInfoVisible, setInfoVisible] = useState(false);
  const { mode, query } = props;
  const { userId } = query;
  const businessDate = query.data?.businessDate;

  useEffect(() => {
    const viewKey = [userId, mode, businessDate].join(':');
    if (!userId || !businessDate || reportedViews.has(viewKey)) return;
    reportedViews.add(viewKey);
    void trackAnalyticsEvent('fortune_task_view', { mode, business_date: businessDate });
  }, [userId, mode, businessDate]);

  const info = (
    <Pressable
      analytics={{ name: 'home.fortune_insight.open_fortune_tasks_info', params: { mode } }}
      accessibilityRole="button"
      accessibilityLabel={t('fortuneInsight.luckyTasks.infoAccessibilityLabel')}
      hitSlop={12}
      onPress={() => setInfoVisible(true)}
    >
      <Glyph of={informationCircleOutline} size={20} color={PALETTE.greyDark} />
    </Pressable>
  );
  return (
    <Section icon={homeAssets.luckyTaskIcon} title={t('fortuneInsight.luckyTasks.title')} control={info}>
      <Tasks {...props} />
      <Text variant="caption2" weight="regular" style={styles.disclaimer}>
        {t('fortuneInsight.luckyTasks.disclaimer')}
      </Text>
      <FortuneTasksInfoModal mode={mode} visible={isInfoVisible} onClose={() => setInfoVisible(false)} />
    </Section>
  );
}

const isInventoryUnavailable = (error: unknown) =>
  getErrorStatus(error) === 503 || getErrorCode(error) === 'FORTUNE_TASK_INVENTORY_UNAVAILABLE';

function Tasks({ query, mode, onCompleteSuccess }: FortuneTasksSectionProps) {
  const { t } = useTranslation('home');
  const celebrated = useRef(new Set<string>()).current;
  const today = query.data;

  async function handleComplete({ dailyTaskId, dimension }: FortuneTaskItem) {
    const outcome = await query.completeTask(dailyTaskId);
    if (outcome.status !== 'completed') return;
    const { result } = outcome;
    const completionKey = [result.businessDate, result.dailyTaskId, result.completedAt].join(':');
    if (celebrated.has(completionKey)) return;
    celebrated.add(completionKey);
    successFeedback();
    onCompleteSuccess?.({ completionKey, dimension, mode, result });
  }

  if (query.isError && !query.isFetching) {
    const cause = isInventoryUnavailable(query.error) ? 'inventoryUnavailable' : 'loadError';
    return (
      <TaskCard>
        <LoadFailed
          compact
          analytics={{ name: 'home.fortune_insight.retry_fortune_tasks', params: { mode } }}
          message={t(`fortuneInsight.luckyTasks.${cause}`)}
          retryLabel={t('fortuneInsight.luckyTasks.retry')}
          onRetry={() => query.retry().catch(() => {})}
        />
      </TaskCard>
    );
  }
  if (!today || query.isError) return <FortuneTasksSkeleton />;
  return (
    <TaskCard>
      {today.tasks.map((task) => (
        <FortuneTaskRow
          key={task.dailyTaskId}
          task={task}
          isPending={query.pendingTaskIds.has(task.dailyTaskId)}
          businessDate={today.businessDate}
          mode={mode}
          onComplete={handleComplete}
        />
      ))}
    </TaskCard>
  );
}

const styles = StyleSheet.create({ disclaimer: { color: PALETTE.inkMuted, textAlign: 'center' } });
