/*
 * Shows the user's consultation conversations one view at a time, either those with unread
 * messages or the rest. The inbox hook supplies the items with their loading, refreshing and error
 * state, while the screen holds only the chosen view and filters the items by it. When the filter
 * leaves nothing, renderNothing chooses between loading, failure and an empty text; when there are
 * rows, an error becomes a notice above them instead. A takeover puts its own notice in place of
 * the subtitle and holds back both the error and the texts for an empty list. A press on a row
 * opens the room of its session.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useMessagingTakeover } from '@/features/chat-client/public/takeover';
import { TakeoverNotice } from '@/features/chat-client/public/takeover-notice';
import { useTranslation } from '@/i18n';
import { BackButton } from '@/ui/buttons/BackButton';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { HEADER_HORIZONTAL_PADDING, HEADER_TOP_OFFSET } from '@/ui/page/headers';
import { Pressable } from '@/ui/press/Pressable';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { Text } from '@/ui/text/Text';
import { roomRouteOf } from '../entry/room-route';
import { InboxRow } from './InboxRow';
import { useMasterChatInbox } from './use-master-chat-inbox';

/**
 * Each view points to the one the filter button switches to. The names are also parts of
 * translation keys such as inbox.titleUnread and inbox.actions.showRead, so renaming a view means
 * renaming those keys too.
 */
const OTHER_VIEW = { Unread: 'Read', Read: 'Unread' } as const;

export function MasterChatInboxScreen() {
  const { t } = useTranslation('masterChat');
  const { top, bottom } = useSafeAreaInsets();
  const navigateOnce = useNavigationSingleFlight();
  const { items, isLoading, isRefreshing, errorMessage, refresh } = useMasterChatInbox();
  const isTakenOver = useMessagingTakeover((state) => state.isTakenOver);
  // Local state, so a newly mounted screen starts with the unread conversations.
  const [view, setView] = useState<keyof typeof OTHER_VIEW>('Unread');
  // The comparison with 0 binds tighter than ===, so two booleans are compared: an item with 2
  // unread messages gives true and shows under Unread, one with 0 gives false and shows under
  // Read. Filtering keeps the hook's order, and an item changes view as soon as its count drops to
  // 0.
  const shown = items.filter(({ unreadCount }) => unreadCount > 0 === (view === 'Unread'));

  // Until the newest messages are known, one of them may be unread.
  function renderNothing() {
    // This has to come before the error, so that a retry under way shows as loading even while the
    // earlier failure is still recorded.
    if (isLoading || isRefreshing) return <Loading message={t('inbox.loading')} />;
    if (errorMessage) {
      return (
        <LoadFailed
          analytics="master-chat.master_chat_inbox.refresh"
          title={t('inbox.errorTitle')}
          message={errorMessage}
          retryLabel={t('inbox.retry')}
          onRetry={refresh}
        />
      );
    }
    // With no conversations at all the key is inbox.emptyTitle. When there are some, but all in
    // the other view, it is inbox.emptyUnreadTitle or inbox.emptyReadTitle, so the user can tell
    // the two cases apart.
    const kind = items.length === 0 ? '' : view;
    return <Empty title={t(`inbox.empty${kind}Title`)} message={t(`inbox.empty${kind}Body`)} />;
  }

  return (
    <AppBackground>
      {/* The filter stands up here, where the banner of a waiting order leaves it free. */}
      <View style={[styles.header, { paddingTop: top + HEADER_TOP_OFFSET }]}>
        <BackButton
          accessibilityLabel={t('inbox.actions.back')}
          analytics="master-chat.master_chat_inbox.back"
          onPress={() => goBackOr('/profile')}
        />
        <Text
          accessibilityRole="header"
          numberOfLines={2}
          variant="callout"
          weight="medium"
          style={styles.title}
        >
          {t(`inbox.title${view}`)}
        </Text>
        <Pressable
          accessibilityRole="button"
          analytics="master-chat.master_chat_inbox.toggle_filter"
          hitSlop={4}
          onPress={() => setView(OTHER_VIEW[view])}
          style={styles.filter}
        >
          <Text variant="footnote" weight="semiBold" style={styles.filterLabel}>
            {t(`inbox.actions.show${OTHER_VIEW[view]}`)}
          </Text>
        </Pressable>
      </View>
      {isTakenOver ? (
        <TakeoverNotice style={styles.takeover} />
      ) : (
        <Text variant="footnote" weight="regular" style={styles.subtitle}>
          {t(isRefreshing ? 'inbox.subtitleRefreshing' : 'inbox.subtitleIdle')}
        </Text>
      )}
      {shown.length === 0 ? (
        !isTakenOver && renderNothing()
      ) : (
        <FlatList
          data={shown}
          keyExtractor={({ session }) => session.sessionId}
          contentContainerStyle={[styles.list, { paddingBottom: bottom + 24 }]}
          ListHeaderComponent={
            errorMessage && !isTakenOver ? (
              <Text variant="footnote" weight="regular" role="alert" style={styles.notice}>
                {errorMessage}
              </Text>
            ) : undefined
          }
          renderItem={({ item }) => (
            <InboxRow
              item={item}
              isRefreshing={isRefreshing}
              onPress={() => navigateOnce(() => router.push(roomRouteOf(item.session)))}
            />
          )}
        />
      )}
    </AppBackground>
  );
}

/**
 * The filter's radius of 18 is half its minimum height of 36, which makes its ends round, and the
 * hitSlop of 4 on each side widens the touch height to at least 44. The notice needs overflow
 * hidden for its background to follow the rounded corners on iOS.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: HEADER_HORIZONTAL_PADDING,
  },
  title: { flex: 1, color: PALETTE.ink },
  subtitle: { paddingHorizontal: 20, paddingVertical: 12, color: PALETTE.inkMuted },
  takeover: { marginHorizontal: 16, marginVertical: 10 },
  filter: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: PALETTE.white,
  },
  filterLabel: { color: PALETTE.brand },
  list: { gap: 10, paddingHorizontal: 16 },
  notice: {
    padding: 12,
    borderRadius: 14,
    overflow: 'hidden',
    color: PALETTE.danger,
    backgroundColor: '#FFF1F1',
  },
});
