/*
 * Lays out the fortune periods as tabs above a horizontal pager, inside one vertical scroll view
 * that all periods share. The selected index drives the rest: the pager reports a new one through
 * onSelect, and the active period, the pager's height and the first visit of a page follow from
 * it. A visited page mounts PeriodPage, which asks for its own fortune, while tasks, talk launch
 * and celebration are held once and handed down. A completed task comes back up through celebrate,
 * which records it for the daily page and starts the animation.
 */
import type { FortuneTaskMode } from '@orlavo/shared-types/fortune-task';
import type { UserProfile } from '@orlavo/shared-types/profile';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { Pager } from '@/platform/pager';
import { useUserId } from '@/store/auth.store';
import { useLocaleStore } from '@/store/locale.store';
import { usePager } from '@/ui/page/use-pager';
import { FORTUNE_PERIODS, type FortunePeriod } from '../fortune/fortune-payload';
import { useFortune } from '../fortune/use-fortune';
import { FortuneTaskCompletionAnimation } from '../tasks/celebration/FortuneTaskCompletionAnimation';
import { isOwnFortuneTaskProfile } from '../tasks/own-profile';
import type { CompletedTask } from '../tasks/section/FortuneTasksSection';
import { useFortuneTasks } from '../tasks/use-fortune-tasks';
import { TabLabel } from './InsightHeader';
import {
  FortuneInsightPeriodContent,
  type PeriodContentProps,
  type TaskCompletionRecord,
} from './page/FortuneInsightPeriodContent';
import { PAGE_INSET } from './Section';
import { useTalkLaunch } from './use-talk-launch';

interface InsightPagesProps {
  profile: UserProfile;
  fortuneMode: FortuneTaskMode;
  firstPeriod: FortunePeriod;
}

/** The four periods side by side. A page is drawn, and its fortune asked for, from its first visit on. */
export function InsightPages({ profile, fortuneMode, firstPeriod }: InsightPagesProps) {
  const { t } = useTranslation('home');
  const locale = useLocaleStore((state) => state.locale);
  const insets = useSafeAreaInsets();
  const screen = useWindowDimensions();
  // Zero means not measured yet. A later layout of zero width keeps the last real width.
  const [measuredWidth, setMeasuredWidth] = useState(0);
  // The window width stands in until the first layout, and the floor of 1 keeps the page width
  // positive even if both are 0.
  const pageWidth = Math.max(1, measuredWidth || screen.width);

  const talk = useTalkLaunch(profile.id, fortuneMode);
  // The prop only seeds this state, so a later change of firstPeriod doesn't move the pager.
  const [selectedIndex, setSelectedIndex] = useState(FORTUNE_PERIODS.indexOf(firstPeriod));
  // A page that hasn't been measured has no entry, and the pager then gets no fixed height.
  const [heights, setHeights] = useState<Partial<Record<FortunePeriod, number>>>({});
  // Locks the pager while a finger is on the row inside a page, so that dragging the row doesn't
  // also turn the page.
  const [isRowTouched, setRowTouched] = useState(false);
  const pager = usePager({
    pageCount: FORTUNE_PERIODS.length,
    pageWidth,
    selectedIndex,
    isLocked: isRowTouched,
    onSelect(index) {
      setSelectedIndex(index);
      // The pages share one scroll position. Without this jump, a new page would open as far down
      // as the last one was left.
      talk.scrollProps.ref.current?.scrollTo({ y: 0, animated: false });
    },
  });

  // Pages that are only passed on the way to another aren't visited: each visit costs a generation.
  const [visited, setVisited] = useState([firstPeriod]);
  // A known period gives back the same array, so visiting it again adds nothing.
  const visit = (period: FortunePeriod) =>
    setVisited((known) => (known.includes(period) ? known : [...known, period]));
  // An index outside the list, such as the -1 of a failed indexOf, falls back to firstPeriod.
  const activePeriod = FORTUNE_PERIODS[selectedIndex] ?? firstPeriod;
  // Setting state while rendering lets the page appear together with its selection, not one empty
  // frame later. The check ends the loop: without it each render would demand another.
  if (!visited.includes(activePeriod)) visit(activePeriod);

  const showFortuneTasks = isOwnFortuneTaskProfile(profile, useUserId());
  const tasks = useFortuneTasks(fortuneMode, locale, showFortuneTasks);
  const { completion, isCelebrating, celebrate, endCelebration } = useCelebration();

  return (
    <View
      style={styles.fill}
      onLayout={({ nativeEvent: { layout } }) => setMeasuredWidth((known) => layout.width || known)}
    >
      <View style={styles.tabs}>
        {FORTUNE_PERIODS.map((period, index) => (
          <TabLabel
            key={period}
            active={index === pager.nearestIndex}
            label={t(`fortuneInsight.${period}`)}
            onPress={() => {
              // The target of a press is known at once, so its page mounts before the pager
              // reports the selection.
              visit(period);
              pager.select(index);
            }}
          />
        ))}
      </View>
      <ScrollView
        {...talk.scrollProps}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: insets.bottom + 20 }}
        testID="fortune-insight-scroll"
      >
        <Pager {...pager.pagerProps} hasKeys={false} isNested style={{ height: heights[activePeriod] }}>
          {FORTUNE_PERIODS.map((period) => (
            <View key={period} style={{ width: pageWidth }}>
              {visited.includes(period) && (
                <View
                  style={styles.page}
                  onLayout={({ nativeEvent }) => {
                    // Rounded up so that no fraction is cut off: 812.3 becomes 813. An unchanged
                    // height returns the same record, which spares a render.
                    const height = Math.ceil(nativeEvent.layout.height);
                    // A browser measures a covered screen as nothing.
                    if (height > 0)
                      setHeights((known) =>
                        known[period] === height ? known : { ...known, [period]: height },
                      );
                  }}
                >
                  <PeriodPage
                    profile={profile}
                    period={period}
                    currentLocale={locale}
                    fortuneTaskMode={fortuneMode}
                    fortuneTasksQuery={tasks}
                    fortuneTaskCompletion={period === 'daily' ? completion : null}
                    showFortuneTasks={showFortuneTasks}
                    showTodayGuidance={period === 'daily'}
                    onAiChatPress={talk.askForAnalysis}
                    onAiQuestionPress={talk.askQuestion}
                    onFortuneTaskCompleteSuccess={celebrate}
                    onQuickInsightsTouchStart={() => setRowTouched(true)}
                    onQuickInsightsTouchEnd={() => setRowTouched(false)}
                  />
                </View>
              )}
            </View>
          ))}
        </Pager>
      </ScrollView>
      {isCelebrating && (
        <FortuneTaskCompletionAnimation
          completionKey={completion?.completionKey}
          onFinished={endCelebration}
        />
      )}
    </View>
  );
}

/**
 * Leaves out the props that PeriodPage fills in from the profile and its own fortune request.
 */
type PeriodPageProps = Omit<PeriodContentProps, 'entry' | 'requestState' | 'profileId' | 'onRetry'> & {
  profile: UserProfile;
};

/**
 * The hook sits in a component of its own so that mounting a page is what starts its request.
 * Called in InsightPages for each period, it would ask for all of them at once.
 */
function PeriodPage({ profile, ...props }: PeriodPageProps) {
  const { payload, error, isLoading, retry } = useFortune(props.period, profile);
  return (
    <FortuneInsightPeriodContent
      {...props}
      profileId={profile.id}
      entry={payload ? { payload } : null}
      requestState={{ isLoading, errorMessage: error }}
      onRetry={retry}
    />
  );
}

/**
 * The record outlives the animation: endCelebration clears only the flag, so the daily page keeps
 * the last completion.
 */
function useCelebration() {
  const [completion, setCompletion] = useState<TaskCompletionRecord | null>(null);
  const [isCelebrating, setCelebrating] = useState(false);
  return {
    completion,
    isCelebrating,
    celebrate({ dimension, completionKey }: CompletedTask) {
      setCompletion({ completionKey, dimension });
      setCelebrating(true);
    },
    endCelebration: useCallback(() => setCelebrating(false), []),
  };
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  tabs: { flexDirection: 'row', marginHorizontal: PAGE_INSET },
  // The pager cuts off what reaches below the last line.
  page: { paddingBottom: 4 },
});
