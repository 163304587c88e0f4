/*
 * Lays out one period of a fortune and, for the daily period, its tasks. A cached entry feeds the
 * sections; without one the request state takes their place, while the tasks can still show. Task
 * data from the query may adjust the scores, which then drive the mood bars, the detail card and
 * the request for generated content. That content fills the question and sign sections once it
 * arrives. Taps leave through callbacks, so navigation stays with the owner.
 */
import type { FortuneTaskMode } from '@orlavo/shared-types/fortune-task';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FortuneAnalysisLaunch } from '@/features/ai-talk/public/launch';
import { mapLocaleToTranslationLanguage, useTranslation } from '@/i18n';
import { hasDisplayValue, sanitizeDynamicText } from '@/i18n/khmer-text';
import type { FortuneCacheEntry, FortuneRequestState } from '../../fortune/fortune-cache';
import type { FortunePayload, FortunePeriod } from '../../fortune/fortune-payload';
import { deriveFortuneTaskAdjustedScores } from '../../fortune/scores';
import { type CompletedTask, FortuneTasksSection } from '../../tasks/section/FortuneTasksSection';
import type { FortuneTasksQuery } from '../../tasks/use-fortune-tasks';
import { HeldRoom } from '../content/HeldRoom';
import {
  buildFortuneInsightContentFortune,
  resolveFortuneInsightBusinessDate,
} from '../content/insight-content';
import { PicksForYouSection } from '../content/PicksForYouSection';
import { TodaysOrlavoSignSection } from '../content/TodaysOrlavoSignSection';
import { useFortuneInsightContent } from '../content/use-insight-content';
import { LuckyBoostSection } from '../lucky-boost/LuckyBoostSection';
import { PAGE_INSET } from '../Section';
import { FortuneInsightRequestState } from './FortuneInsightRequestState';
import { MetricDetails } from './MetricDetails';
import { MoodWidget } from './MoodWidget';
import type { MetricKey } from './metric-cards';
import { OverallFortuneCard } from './OverallFortuneCard';
import { TodaysGuidanceSection } from './TodaysGuidanceSection';

/**
 * Tells the details which score a finished task belongs to. The key identifies one completion, so
 * a second task for the same dimension needs a new key to turn the details again.
 */
export interface TaskCompletionRecord {
  completionKey: string;
  dimension: MetricKey;
}

/**
 * The profile and task mode are left out because useTalkLaunch adds them when it hands the
 * analysis over.
 */
export type FortuneAnalysis = Omit<FortuneAnalysisLaunch, 'profileId' | 'fortuneMode'>;

export interface PeriodContentProps {
  currentLocale: string;
  entry: Pick<FortuneCacheEntry, 'payload'> | null;
  requestState: FortuneRequestState;
  period: FortunePeriod;
  profileId: string;
  fortuneTaskMode: FortuneTaskMode;
  fortuneTasksQuery: FortuneTasksQuery;
  fortuneTaskCompletion: TaskCompletionRecord | null;
  showTodayGuidance?: boolean;
  showFortuneTasks?: boolean;
  onAiChatPress: (analysis: FortuneAnalysis) => void;
  onAiQuestionPress: (question: string, index: number, generationId: string) => void;
  onFortuneTaskCompleteSuccess: (completed: CompletedTask) => void;
  onRetry: () => void;
  onOverallFortuneLayout?: (y: number) => void;
  onQuickInsightsTouchStart?: () => void;
  onQuickInsightsTouchEnd?: () => void;
}

export function FortuneInsightPeriodContent({ showFortuneTasks = true, ...props }: PeriodContentProps) {
  const { entry, fortuneTasksQuery } = props;
  // The flag alone does not show tasks outside the daily period. The same value tells Fortune
  // whether to adjust the scores and wait for the query, so the list and the scores agree on
  // whether tasks count.
  const hasTasks = showFortuneTasks && props.period === 'daily';
  return (
    <View style={styles.page}>
      {entry ? (
        <Fortune {...props} payload={entry.payload} hasTasks={hasTasks} />
      ) : (
        <FortuneInsightRequestState {...props.requestState} onRetry={props.onRetry} />
      )}
      {hasTasks && (
        <FortuneTasksSection
          mode={fortuneTasksQuery.data?.mode ?? props.fortuneTaskMode}
          query={fortuneTasksQuery}
          onCompleteSuccess={props.onFortuneTaskCompleteSuccess}
        />
      )}
    </View>
  );
}

function Fortune({
  payload,
  hasTasks,
  period,
  currentLocale,
  fortuneTasksQuery: tasks,
  showTodayGuidance = false,
  ...props
}: PeriodContentProps & { payload: FortunePayload; hasTasks: boolean }) {
  const { t } = useTranslation('home');
  const [dimension, setDimension] = useDimension(props.fortuneTaskCompletion);
  // Without tasks the payload serves as its own set of scores, since it has the same two fields.
  // With tasks the query data may still be undefined, and the derivation receives it as it is.
  const scores = hasTasks
    ? deriveFortuneTaskAdjustedScores(payload.metrics, payload.overallScore, tasks.data)
    : payload;
  const { overallScore, metrics } = scores;
  const readable = (text: string) => sanitizeDynamicText(text, currentLocale);
  const summary = readable(payload.summary);

  // The request gets the adjusted scores next to the payload, the same numbers that the page
  // shows. The business date of the task data comes first, and the computed one stands in when
  // there is none.
  const content = useFortuneInsightContent({
    // The tasks may change the scores, and each set of scores costs a generation.
    enabled: !hasTasks || !tasks.isPending,
    profileId: props.profileId,
    fortuneMode: props.fortuneTaskMode,
    period,
    locale: mapLocaleToTranslationLanguage(currentLocale),
    businessDate: tasks.data?.businessDate ?? resolveFortuneInsightBusinessDate(),
    fortune: buildFortuneInsightContentFortune(payload, scores),
  });
  // Before data arrives the defaults give an empty list and an empty sign, so the sections below
  // need no checks for undefined. The generation id has no default, and without it a press on a
  // question does nothing.
  const { questions = [], dailySign = '', generationId } = content.data ?? {};
  // The characters take a question only with its generation.
  const isUnaskable = questions.length > 0 && !generationId;

  // Questions without a generation give way to an empty list and the unavailable label, which a
  // content error shows too. The catch on the refresh keeps a rejected promise from going
  // unhandled.
  return (
    <>
      <MoodWidget
        metricValues={metrics}
        overallLabel={t('fortuneInsight.overall')}
        overallScore={overallScore}
        period={period}
      />
      <OverallFortuneCard
        summary={summary}
        onAiChatPress={() =>
          props.onAiChatPress({ period, overallStatus: payload.overallStatus, overallScore, summary })
        }
        onLayout={props.onOverallFortuneLayout}
      />
      <MetricDetails
        selected={dimension}
        score={metrics[dimension]}
        describe={(key) => readable(payload.descriptions[key])}
        onSelect={setDimension}
      />
      {showTodayGuidance && (
        <TodaysGuidanceSection advice={readable(payload.advice)} avoid={readable(payload.avoid)} />
      )}
      <HeldRoom isWaiting={content.isPending}>
        <PicksForYouSection
          title={t('fortuneInsight.picksForYouTitle')}
          refreshLabel={t('fortuneInsight.refreshQuestions')}
          errorLabel={content.error || isUnaskable ? t('fortuneInsight.aiContentUnavailable') : undefined}
          isRefreshing={content.isRefreshing}
          questions={isUnaskable ? [] : questions}
          onRefresh={() => content.refreshQuestions().catch(() => {})}
          onQuestionPress={(question, index) =>
            generationId && props.onAiQuestionPress(question, index, generationId)
          }
        />
      </HeldRoom>
      <LuckyBoostSection
        payload={payload}
        locale={currentLocale}
        hasGuidance={showTodayGuidance}
        onTouchStart={props.onQuickInsightsTouchStart}
        onTouchEnd={props.onQuickInsightsTouchEnd}
      />
      <HeldRoom isWaiting={content.isPending}>
        {period === 'daily' && hasDisplayValue(dailySign) && (
          <TodaysOrlavoSignSection dailySign={dailySign} title={t('fortuneInsight.todaysOrlavoSignTitle')} />
        )}
      </HeldRoom>
    </>
  );
}

/** The reader's choice, which each completed task turns once to the score that it has raised. */
function useDimension(completion: TaskCompletionRecord | null) {
  const [dimension, setDimension] = useState<MetricKey>('love');
  const [handledKey, setHandledKey] = useState<string>();
  // State is set during render, which React allows for a component's own state and answers with a
  // new render before the children draw. The stored key stops that from looping. A completion "a"
  // for wealth selects wealth once; a later tap on love then stays until a key other than "a"
  // arrives. An unmount forgets the key, so the same record would apply again on the next mount.
  if (completion && completion.completionKey !== handledKey) {
    setHandledKey(completion.completionKey);
    setDimension(completion.dimension);
  }
  return [dimension, setDimension] as const;
}

const styles = StyleSheet.create({ page: { gap: 20, paddingHorizontal: PAGE_INSET, paddingTop: 16 } });
