import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  MarketingInboxSection,
  updateMarketingInbox,
  useMarketingInbox,
} from '@/features/marketing/public/inbox';
import { useTranslation } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import { ActivityIndicator } from '@/ui/ActivityIndicator';
import { AppBackground } from '@/ui/AppBackground';
import { PALETTE } from '@/ui/colors';
import { Empty } from '@/ui/Empty';
import { GlassIconButton } from '@/ui/GlassIconButton';
import { Glyph } from '@/ui/Glyph';
import { trashOutline } from '@/ui/glyphs/trash-outline';
import { goBackOr } from '@/ui/go-back';
import { InsetPageHeader } from '@/ui/headers';
import { LoadFailed } from '@/ui/LoadFailed';
import { Loading } from '@/ui/Loading';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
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
  const { fetchNextPage } = list;
  const offers = useMarketingInbox(!isService);
  const clearAll = useClearAllNotifications();
  const [isAsking, setIsAsking] = useState(false);
  const [pressedId, setPressedId] = useState<string | null>(null);

  const matching =
    list.data?.items.filter((item) => matchesMessageCenterCategory(item, filterCategory)) ?? [];
  const unread = matching.filter(({ isRead }) => !isRead);
  const rows = [...unread, ...matching.filter(({ isRead }) => isRead)];
  const hasSomething = rows.length > 0 || offers.items.length > 0;

  // Its rows can't be tapped, which is what marks the others as read.
  useReadWhenSeen(isService ? unread.map(({ id }) => id) : []);

  // The server doesn't filter, so a whole page may hold nothing for this view.
  const isSearching = Boolean(filterCategory) && !hasSomething && list.hasNextPage && !list.isError;
  const searchesAfter = isSearching && !list.isFetching ? list.data : undefined;
  useEffect(() => {
    if (searchesAfter) void fetchNextPage();
  }, [searchesAfter, fetchNextPage]);

  function clear() {
    setIsAsking(false);
    const clearings: Promise<unknown>[] = [clearAll.mutateAsync()];
    // A failure matters only for offers that the user can see.
    if (offers.items.length > 0) clearings.push(updateMarketingInbox('dismiss'));
    else if (!isService) updateMarketingInbox('dismiss').catch(() => {});
    Promise.all(clearings).catch(() => showErrorToast(t('notifications.modal.failed')));
  }

  function openNotification(id: string) {
    setPressedId(id);
    void onOpenNotification(id);
  }

  function retry() {
    offers.retry();
    return list.refetch();
  }

  function renderBody() {
    if (list.isPending || isSearching) return <Loading />;
    if (rows.length === 0 && (list.isError || offers.hasFailed)) {
      return (
        <LoadFailed
          analytics="profile.notifications.retry"
          compact={hasSomething}
          error={list.error ?? offers.error}
          title={t('notifications.error.title')}
          message={t('notifications.error.body')}
          retryLabel={t('notifications.actions.retry')}
          onRetry={retry}
        />
      );
    }
    if (!hasSomething && offers.isLoading) return <Loading />;
    if (!hasSomething)
      return <Empty title={t('notifications.empty.allTitle')} message={t('notifications.empty.allBody')} />;
    return (
      <>
        {rows.map((notification) => (
          <NotificationRow
            key={notification.id}
            notification={notification}
            disabled={isOpeningNotification}
            isOpening={isOpeningNotification && notification.id === pressedId}
            onPress={isService ? undefined : () => openNotification(notification.id)}
          />
        ))}
        {list.hasNextPage && <LoadMore isLoading={list.isFetchingNextPage} onPress={loadMore} />}
      </>
    );
  }

  async function loadMore() {
    if ((await fetchNextPage()).isError) showErrorToast(t('notifications.error.body'));
  }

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
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom: bottom + 24 }]}>
        {!isService && <MarketingInboxSection tellsOfFailure={rows.length > 0} />}
        {renderBody()}
      </ScrollView>
      <ClearAllDialog visible={isAsking} onCancel={() => setIsAsking(false)} onConfirm={clear} />
    </AppBackground>
  );
}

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
  list: { flexGrow: 1, gap: 16, paddingHorizontal: 16, paddingTop: 4 },
  more: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  moreLabel: { color: PALETTE.brandDeep },
});
