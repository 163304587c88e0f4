/*
 * Shows the user's notifications under the marketing offers, with paging, retry and a way to clear
 * everything. Pages from useNotifications are filtered by category on the device and sorted with
 * unread rows first; if nothing matches, further pages are fetched until something does or the
 * pages end. The service view leaves out the offers and marks its rows as read by being seen,
 * while the other views do so by opening a row. Opening itself is left to the route, which passes
 * in the handler and its running state.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  MarketingInboxSection,
  updateMarketingInbox,
  useMarketingInbox,
} from '@/features/marketing/public/inbox';
import { useTranslation } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import { GlassIconButton } from '@/ui/buttons/GlassIconButton';
import { PagedList } from '@/ui/lists/PagedList';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { Glyph } from '@/ui/pictures/Glyph';
import { trashOutline } from '@/ui/pictures/glyphs/trash-outline';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { Text } from '@/ui/text/Text';
import { matchesMessageCenterCategory, type NotificationFilter } from '../list/message-center-category';
import { useClearAllNotifications } from '../list/notification-mutations';
import { useNotifications } from '../list/use-notifications';
import { ClearAllDialog } from './ClearAllDialog';
import { NotificationRow } from './NotificationRow';
import { useReadWhenSeen } from './use-read-when-seen';

interface NotificationsScreenProps {
  filterCategory?: NotificationFilter;
  isOpeningNotification?: boolean;
  onOpenNotification: (notificationId: string) => unknown;
}

export function NotificationsScreen({
  filterCategory,
  isOpeningNotification = false,
  onOpenNotification,
}: NotificationsScreenProps) {
  const { t } = useTranslation('profile');
  const { t: chatText } = useTranslation('chat');
  const { bottom } = useSafeAreaInsets();
  const isService = filterCategory === 'service';
  const list = useNotifications();
  // Taken out of the list so that the search effect can depend on this function and not on the
  // whole query object.
  const { fetchNextPage } = list;
  const offers = useMarketingInbox(!isService);
  const clearAll = useClearAllNotifications();
  const [isAsking, setIsAsking] = useState(false);
  // Stays set after the opening ends. That does no harm, since a row shows as opening only while
  // isOpeningNotification is true as well.
  const [pressedId, setPressedId] = useState<string | null>(null);

  const matching =
    list.data?.items.filter((item) => matchesMessageCenterCategory(item, filterCategory)) ?? [];
  const unread = matching.filter(({ isRead }) => !isRead);
  // Both groups keep the order of the list. With A read, B unread, C read and D unread, the rows
  // are B, D, A, C.
  const rows = [...unread, ...matching.filter(({ isRead }) => isRead)];
  const hasSomething = rows.length > 0 || offers.items.length > 0;

  // Its rows can't be tapped, which is what marks the others as read.
  useReadWhenSeen(isService ? unread.map(({ id }) => id) : []);

  // The server doesn't filter, so a whole page may hold nothing for this view.
  const isSearching = Boolean(filterCategory) && !hasSomething && list.hasNextPage && !list.isError;
  // The list data serves as the trigger for the next fetch. It is undefined while a fetch runs and
  // becomes the new data afterwards, so the effect fires once more for each page without a match.
  // If page 1 and page 2 hold no service message, page 3 is fetched; a match there sets
  // hasSomething and ends the search. An error ends it too, so a failing server isn't asked in a
  // loop.
  const searchesAfter = isSearching && !list.isFetching ? list.data : undefined;
  useEffect(() => {
    if (searchesAfter) void fetchNextPage();
  }, [searchesAfter, fetchNextPage]);

  // Closes the dialog first, then starts the requests side by side. Promise.all rejects at the
  // first failure, so the user gets one toast even if both fail. In the service view without
  // offers, the marketing inbox is left alone.
  function clear() {
    setIsAsking(false);
    const clearings: Promise<unknown>[] = [clearAll.mutateAsync()];
    // A failure matters only for offers that the user can see.
    if (offers.items.length > 0) clearings.push(updateMarketingInbox('dismiss'));
    else if (!isService) updateMarketingInbox('dismiss').catch(() => {});
    Promise.all(clearings).catch(() => showErrorToast(t('notifications.modal.failed')));
  }

  // The id is stored before the opener starts, so that the pressed row, and not another, can show
  // the progress.
  function openNotification(id: string) {
    setPressedId(id);
    void onOpenNotification(id);
  }

  // Used for the list's own refetch and for the retry button. Offers are retried alongside, but
  // the returned promise covers just the notifications.
  function refetch(options?: { throwOnError: boolean }) {
    offers.retry();
    return list.refetch(options);
  }

  // Decides what stands in place of missing rows. The order matters: loading and searching come
  // before failure, and failure before emptiness, so that the user isn't told there is nothing
  // while the answer is still open. If both queries fail, the error of the list is the one shown.
  function renderWithoutRows() {
    if (list.isPending || isSearching) return <Loading />;
    if (list.isError || offers.hasFailed) {
      return (
        <LoadFailed
          analytics="profile.notifications.retry"
          compact={hasSomething}
          error={list.error ?? offers.error}
          title={t('notifications.error.title')}
          message={t('notifications.error.body')}
          retryLabel={t('notifications.actions.retry')}
          onRetry={() => refetch()}
        />
      );
    }
    if (!hasSomething && offers.isLoading) return <Loading />;
    // With offers above them, the missing rows need no word.
    if (hasSomething) return <View />;
    return <Empty title={t('notifications.empty.allTitle')} message={t('notifications.empty.allBody')} />;
  }

  // The failure is read from the result that fetchNextPage resolves to. A toast is enough, as the
  // rows already loaded stay in place.
  async function loadMore() {
    if ((await fetchNextPage()).isError) showErrorToast(t('notifications.error.body'));
  }

  // One element fills the loading, failed and empty slots of PagedList, so whichever slot the list
  // picks, the choice made above holds.
  const withoutRows = renderWithoutRows();
  // Failed offers get the section just when there are rows below it. With no rows,
  // renderWithoutRows already reports the failure, and it would be told twice.
  const hasOffers = !isService && (offers.items.length > 0 || (offers.hasFailed && rows.length > 0));
  return (
    <AppBackground>
      <InsetPageHeader
        title={isService ? chatText('directMessaging.messageCenter.service') : t('notifications.title')}
        accessibilityLabel={t('notifications.actions.back')}
        backButtonAnalytics="profile.notifications.back"
        onBackPress={() => goBackOr('/profile')}
        rightSlot={
          hasSomething && (
            <GlassIconButton
              accessibilityLabel={t('notifications.clearAll')}
              analytics="profile.notifications.open_clear_all_confirmation"
              disabled={clearAll.isPending}
              hitSlop={4}
              onPress={() => setIsAsking(true)}
            >
              {clearAll.isPending ? (
                <ActivityIndicator size="small" color={PALETTE.brand} />
              ) : (
                <Glyph of={trashOutline} size={20} color={PALETTE.ink} />
              )}
            </GlassIconButton>
          )
        }
        testID="notifications-header"
      />
      <PagedList
        query={{ error: list.error, isFetching: list.isFetching, refetch }}
        items={rows}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <NotificationRow
            notification={item}
            disabled={isOpeningNotification}
            isOpening={isOpeningNotification && item.id === pressedId}
            onPress={isService ? undefined : () => openNotification(item.id)}
          />
        )}
        analytics="profile.notifications"
        loading={withoutRows}
        failed={withoutRows}
        empty={withoutRows}
        footer={
          hasSomething && list.hasNextPage ? (
            <LoadMore isLoading={list.isFetchingNextPage} onPress={loadMore} />
          ) : undefined
        }
        ListHeaderComponent={
          hasOffers ? <MarketingInboxSection tellsOfFailure={rows.length > 0} /> : undefined
        }
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 24 }]}
      />
      <ClearAllDialog visible={isAsking} onCancel={() => setIsAsking(false)} onConfirm={clear} />
    </AppBackground>
  );
}

/**
 * The label is also given for accessibility because the spinner replaces the visible text while a
 * page loads. The button is disabled for that time, so a second press can't ask for another page.
 */
function LoadMore({ isLoading, onPress }: { isLoading: boolean; onPress: () => void }) {
  const label = useTranslation('profile').t('notifications.actions.loadMore');
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      analytics="profile.notifications.load_more"
      disabled={isLoading}
      onPress={onPress}
      style={styles.more}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={PALETTE.brand} />
      ) : (
        <Text variant="subhead" weight="medium" style={styles.moreLabel}>
          {label}
        </Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, paddingHorizontal: 16, paddingTop: 4 },
  more: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  moreLabel: { color: PALETTE.brandDeep },
});
