/*
 * Shows the message center: a fixed set of category rows, then the direct conversations, which
 * load page by page. The data comes from useMessageCenter and is fetched again when the screen
 * gains focus. Clearing goes through a confirmation dialog, while hiding a conversation acts at
 * once and is tracked in local state until the server has answered. Opening a row goes through
 * navigateOnce, and failures of clearing and hiding end in an error toast.
 */
import type { MessageCenterCategory } from '@orlavo/shared-types/message-center';
import { router, useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { LETS_SWIPES_PASS } from '@/platform/swipe';
import { toThisUser } from '@/store/auth.store';
import { useLocaleStore } from '@/store/locale.store';
import { showErrorToast } from '@/store/toast.store';
import { GlassIconButton } from '@/ui/buttons/GlassIconButton';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { ConfirmationModal } from '@/ui/overlays/ConfirmationModal';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { Glyph } from '@/ui/pictures/Glyph';
import { trashOutline } from '@/ui/pictures/glyphs/trash-outline';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { StateAction } from '@/ui/states/StateAction';
import { useFailureText } from '@/ui/states/use-failure-text';
import { markNewFollowersRead } from './message-center.service';
import { useClearMessageCenter, useHideDirectConversation } from './mutations';
import { CategoryRow, ConversationRow } from './rows';
import { useMessageCenter } from './use-message-center';

/**
 * Fixes the order of the rows, whatever order the answer has. A category missing from this list
 * would not be shown.
 */
const CATEGORY_ORDER = ['new_followers', 'system', 'service'] as const;

/** The route "/notifications". The notifications themselves are listed one level down, at "/notification-list". */
export function MessageCenterScreen() {
  const { t } = useTranslation('chat');
  const { bottom } = useSafeAreaInsets();
  const locale = useLocaleStore((state) => state.locale);
  const navigateOnce = useNavigationSingleFlight();
  const describe = useFailureText();
  const {
    data,
    error,
    isFetching,
    refetch,
    hasNextPage,
    isFetchingNextPage,
    isFetchNextPageError,
    fetchNextPage,
  } = useMessageCenter();
  const clearing = useClearMessageCenter();
  const hiding = useHideDirectConversation();
  const [isConfirming, setConfirming] = useState(false);
  // Rows whose hiding is still under way. Several can be pending at once, so this is a list and
  // not a single id.
  const [hiddenIds, setHiddenIds] = useState<string[]>([]);

  // useCallback is needed because useFocusEffect runs again whenever its callback changes. `void`
  // keeps the promise from being returned, as an effect may return only a cleanup function.
  useFocusEffect(useCallback(() => void refetch(), [refetch]));

  const onError = (failure: unknown) => showErrorToast(describe(failure, t('directMessaging.report.failed')));

  function clear() {
    // The dialog closes only on success. After a failure it stays open, so the user can confirm
    // again or cancel.
    clearing.mutateAsync().then(() => setConfirming(false), toThisUser(onError));
  }

  // The row goes at once, and comes back if the server doesn't take it away.
  async function hide(id: string) {
    // The updater form matters here: two rows hidden in quick succession both stay in the list,
    // where a captured array could lose one.
    setHiddenIds((ids) => [...ids, id]);
    // The mutation's onSuccess waits for invalidateMessageCenter, so on success this line passes
    // only after that call has settled. The catch lets the next line run after a failure too.
    await hiding.mutateAsync(id).catch(toThisUser(onError));
    // Runs after either outcome. From here on the row's presence depends on the fetched data
    // alone: a hidden conversation is gone from a refreshed list, and one whose hiding failed
    // shows again.
    setHiddenIds((ids) => ids.filter((other) => other !== id));
  }

  // New followers are shown on the relationships page, so this category is marked as read from
  // here; the other categories open the notification list filtered by name.
  function openCategory(category: MessageCenterCategory) {
    if (category !== 'new_followers') return router.push(`/notification-list?category=${category}`);
    // Not awaited, so the page opens without delay. Success fetches the counts again, while a
    // failure is ignored and leaves the count as it was.
    markNewFollowersRead().then(
      () => refetch(),
      () => {},
    );
    router.push('/relationships?tab=followers');
  }

  // The filter works on each render and leaves the cached data untouched, so a row comes back just
  // by leaving hiddenIds.
  const conversations = data?.directConversations.items.filter(({ id }) => !hiddenIds.includes(id)) ?? [];
  // Hidden while a fetch runs, so a retry replaces the message with the loading state. The same
  // element serves two places: above the categories when a refresh failed, and below the
  // conversations when the next page failed. The retry follows suit, asking for that page again or
  // reloading what is there. It is compact when there is data to show beside it.
  const failure = error && !isFetching && (
    <LoadFailed
      analytics="message-center.retry"
      compact={Boolean(data)}
      message={t('directMessaging.messageCenter.loadFailed')}
      retryLabel={t('directMessaging.messageCenter.retry')}
      onRetry={() => (isFetchNextPageError ? fetchNextPage() : refetch())}
    />
  );

  // Once data exists it stays on screen, even if a later refresh fails; before that, the body is
  // either the failure or the loading state. At the foot of the list the spinner, the failure and
  // the load-more button exclude one another, so a failed page is asked for again through the
  // retry and not through a second button.
  return (
    <AppBackground>
      <View style={styles.fill} testID="message-center-screen">
        <InsetPageHeader
          title={t('directMessaging.messageCenter.title')}
          accessibilityLabel={t('directMessaging.back')}
          backButtonAnalytics="message-center.back"
          onBackPress={() => goBackOr('/profile')}
          rightSlotWidth={64}
          rightSlot={
            data && (
              <GlassIconButton
                accessibilityLabel={t('directMessaging.messageCenter.clear')}
                analytics="message-center.clear"
                disabled={clearing.isPending}
                onPress={() => setConfirming(true)}
                testID="message-center-clear-button"
              >
                <Glyph of={trashOutline} size={20} color={PALETTE.ink} />
              </GlassIconButton>
            )
          }
        />
        {data ? (
          <ScrollView
            style={LETS_SWIPES_PASS}
            contentContainerStyle={[styles.list, { paddingBottom: bottom + 24 }]}
          >
            {!isFetchNextPageError && failure}
            <View style={styles.categories}>
              {CATEGORY_ORDER.map((name) => {
                // The answer may lack a category; `find` then gives undefined and no row is drawn.
                const category = data.categories.find((summary) => summary.category === name);
                return (
                  category && (
                    <CategoryRow
                      key={name}
                      category={category}
                      onPress={() => navigateOnce(() => openCategory(name))}
                    />
                  )
                );
              })}
            </View>
            {conversations.length === 0 && (
              <Empty compact title={t('directMessaging.messageCenter.emptyDirectMessages')} />
            )}
            {conversations.map((conversation) => (
              <ConversationRow
                key={conversation.id}
                conversation={conversation}
                locale={locale}
                onHide={() => void hide(conversation.id)}
                onPress={() =>
                  navigateOnce(() => router.push(`/direct-message?conversationId=${conversation.id}`))
                }
              />
            ))}
            {isFetchingNextPage && <Loading compact />}
            {isFetchNextPageError && failure}
            {hasNextPage && !isFetchingNextPage && !isFetchNextPageError && (
              <View style={styles.more}>
                <StateAction
                  analytics="message-center.load_more_direct_conversations"
                  compact
                  label={t('directMessaging.messageCenter.loadMore')}
                  onPress={() => void fetchNextPage()}
                />
              </View>
            )}
          </ScrollView>
        ) : (
          failure || <Loading />
        )}
      </View>
      <ConfirmationModal
        visible={isConfirming}
        body={t('directMessaging.messageCenter.clearBody')}
        cancelLabel={t('directMessaging.messageCenter.cancel')}
        confirmLabel={t('directMessaging.messageCenter.clear')}
        confirmTestID="message-center-clear-confirm"
        destructive
        disabled={clearing.isPending}
        onCancel={() => setConfirming(false)}
        onConfirm={clear}
      />
    </AppBackground>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  list: { gap: 8, paddingHorizontal: 16, paddingTop: 4 },
  categories: { marginBottom: 10, borderRadius: 20, backgroundColor: PALETTE.white },
  more: { alignItems: 'center' },
});
