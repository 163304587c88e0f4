/*
 * Lists the ongoing consultations and adds to each the latest message and unread count of its
 * chat. The query's items supply the session ids for the preview hook, whose map is then looked up
 * row by row. Both hooks are enabled only while the screen has focus. A press on a card goes
 * through the navigation guard to the voice room or the chat, as the route rules decide.
 */
import { router, useIsFocused } from 'expo-router';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { PagedList } from '@/ui/lists/PagedList';
import { AppBackground } from '@/ui/look/AppBackground';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { OngoingConsultationCard } from './OngoingConsultationCard';
import { buildOngoingConsultationRoute } from './ongoing-rules';
import { useMasterOrderChatPreviews } from './use-master-order-chat-previews';
import { useOngoingConsultations } from './use-ongoing-consultations';

/**
 * Names the list in analytics and is the prefix of the back and retry events.
 */
const ANALYTICS = 'ongoing-consultations.list';

export function OngoingConsultationsScreen() {
  const { t } = useTranslation('party');
  const isFocused = useIsFocused();
  const guard = useNavigationSingleFlight();
  // Without focus the query and its polling are both disabled, so a screen covered by another one
  // doesn't keep asking the server.
  const query = useOngoingConsultations(isFocused);
  // The device's time is used only when there is no answer yet or it carries no serverNow. The
  // cards pair serverNow with the query's dataUpdatedAt, so both must come from the same answer.
  const { items, serverNow = new Date().toISOString() } = query.data ?? {};
  // Items without a chat session may pass null here, since the hook drops such ids.
  const { previewsBySessionId } = useMasterOrderChatPreviews({
    enabled: isFocused,
    masterChatSessionIds: items?.map((item) => item.masterChatSessionId) ?? [],
  });

  return (
    <AppBackground>
      <InsetPageHeader
        title={t('ongoingConsultations.title')}
        accessibilityLabel={t('ongoingConsultations.backA11y')}
        backButtonAnalytics={`${ANALYTICS}.back`}
        onBackPress={() => goBackOr('/party')}
      />
      <PagedList
        analytics={ANALYTICS}
        query={query}
        items={items}
        keyExtractor={({ orderId }) => orderId}
        renderItem={({ item }) => {
          // An item without a chat session finds no preview; its card then uses the item's own
          // text and an unread count of 0.
          const preview = previewsBySessionId[item.masterChatSessionId ?? ''];
          return (
            <OngoingConsultationCard
              item={item}
              previewText={preview?.text}
              unreadCount={preview?.unreadCount}
              serverNow={serverNow}
              serverReceivedAtMs={query.dataUpdatedAt}
              onPress={() => guard(() => router.navigate(buildOngoingConsultationRoute(item)))}
            />
          );
        }}
        loading={<Loading message={t('ongoingConsultations.loading')} />}
        empty={<Empty title={t('ongoingConsultations.empty')} />}
        failed={
          <LoadFailed
            error={query.error}
            message={t('ongoingConsultations.error')}
            analytics={`${ANALYTICS}.retry`}
            onRetry={() => query.refetch()}
          />
        }
        contentContainerStyle={styles.list}
        testID="ongoing-consultations-list"
      />
    </AppBackground>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: 16, paddingBottom: 24, gap: 12 } });
