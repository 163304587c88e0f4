/*
 * Shows what a finished call cost and asks for a review of the master. The route gives a session
 * and a peer id; useSummary waits for the hang-up to be heard, fetches the settlement and turns it
 * into the summary that SummaryCard and ReviewSection draw. The height ReviewSection measures
 * comes back through state to the scroll view around it. The header, the empty state and a
 * finished review share one way out, leave.
 */
import { skipToken, useQuery } from '@tanstack/react-query';
import { Stack, useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isFinalRefusal } from '@/core/failure';
import { firstParam } from '@/core/route-params';
import { useTranslation } from '@/i18n';
import { AppBackground } from '@/ui/look/AppBackground';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { hangUps } from '../hang-up/hang-ups';
import { CALL_SUMMARY_QUERY_KEY } from '../hang-up/refresh-after-call';
import { getRealtimeCallSessionSummary } from '../server/realtime-call.service';
import { RealtimeCallReviewScrollView } from './RealtimeCallReviewScrollView';
import { ReviewSection } from './ReviewSection';
import { toRealtimeCallSummaryParamsFromSettlement } from './realtimeCallSummaryRoute';
import { RealtimeCallSummarySkeleton, SummaryCard } from './SummaryCard';

/**
 * With either id missing or blank, skipToken keeps the query from running, and the screen falls
 * through to its empty state. Nothing is cached after the screen is gone, and a failure shows at
 * once instead of being retried unseen.
 */
const useSummary = (sessionId?: string, peerUserId?: string) =>
  useQuery({
    queryKey: [...CALL_SUMMARY_QUERY_KEY, sessionId, peerUserId],
    queryFn:
      sessionId && peerUserId
        ? async () => {
            // Until then the bill is running.
            await hangUps.ensureHeard(sessionId);
            // Read after ensureHeard has resolved; if that rejects, the query fails and no
            // settlement is asked for.
            const settlement = await getRealtimeCallSessionSummary(sessionId);
            const summary = toRealtimeCallSummaryParamsFromSettlement({ settlement, peerUserId });
            return { summary, endReason: settlement.order.endReason };
          }
        : skipToken,
    gcTime: 0,
    retry: false,
  });

export function RealtimeCallSummaryScreen() {
  const { t } = useTranslation('realtimeCall');
  const { bottom } = useSafeAreaInsets();
  const params = useLocalSearchParams();
  // Kept here because the section that measures it sits inside the scroll view that needs it. At 0
  // the scroll view uses its least offset of 32; a height of 250 makes it 266.
  const [actionsHeight, setActionsHeight] = useState(0);
  const query = useSummary(firstParam(params.sessionId)?.trim(), firstParam(params.peerUserId)?.trim());
  const { data, error } = query;
  const summary = data?.summary;

  // Without a summary there is no master to fall back to, so the party tab takes that place.
  const leave = () =>
    goBackOr(
      summary ? { pathname: '/master-detail', params: { masterId: summary.masterId } } : '/(tabs)/party',
    );

  function content() {
    if (data) {
      // The key gives another order a fresh review form, so stars and text are not carried from
      // one call to the next.
      return (
        <>
          <SummaryCard {...data} />
          <ReviewSection
            key={data.summary.orderId}
            summary={data.summary}
            onActionsHeight={setActionsHeight}
            onDone={leave}
          />
        </>
      );
    }
    // isFetching and not a pending check: a skipped query stays pending without ever fetching and
    // would show the skeleton for good. It also brings the skeleton back during a retry.
    if (query.isFetching) return <RealtimeCallSummarySkeleton />;
    // A final refusal would only be repeated, so it gets no retry button and ends in the empty
    // state below.
    if (error && !isFinalRefusal(error))
      return (
        <LoadFailed
          error={error}
          analytics="realtime-call.realtime_call_summary.retry"
          onRetry={query.refetch}
        />
      );
    return (
      <Empty
        title={t('summary.states.missing')}
        action={{
          analytics: 'realtime-call.realtime_call_summary.back_from_missing_summary',
          label: t('summary.actions.back'),
          onPress: leave,
          testID: 'realtime-call-summary-missing-back-button',
        }}
      />
    );
  }

  return (
    <AppBackground>
      <Stack.Screen options={{ title: t('summary.title') }} />
      <View style={styles.screen} testID="realtime-call-summary-screen">
        <InsetPageHeader
          title={t('summary.title')}
          accessibilityLabel={t('summary.a11y.back')}
          backButtonAnalytics="realtime-call.realtime_call_summary.back"
          backButtonTestID="realtime-call-summary-back-button"
          onBackPress={leave}
        />
        <RealtimeCallReviewScrollView
          reviewActionsHeight={actionsHeight}
          contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
        >
          {content()}
        </RealtimeCallReviewScrollView>
      </View>
    </AppBackground>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, padding: 16 },
});
