import { router, Stack } from 'expo-router';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { AppBackground } from '@/ui/AppBackground';
import { PALETTE } from '@/ui/colors';
import { Empty } from '@/ui/Empty';
import { goBackOr } from '@/ui/go-back';
import { InsetPageHeader } from '@/ui/headers';
import { LoadFailed } from '@/ui/LoadFailed';
import { Loading } from '@/ui/Loading';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
import { useNavigationSingleFlight } from '@/ui/use-navigation-single-flight';
import { roomRouteOf } from '../entry/room-route';
import { InboxRow } from './InboxRow';
import { useMasterChatInbox } from './use-master-chat-inbox';

const OTHER_VIEW = { Unread: 'Read', Read: 'Unread' } as const;

export function MasterChatInboxScreen() {
  const { t } = useTranslation('masterChat');
  const { bottom } = useSafeAreaInsets();
  const navigateOnce = useNavigationSingleFlight();
  const { items, isLoading, isRefreshing, errorMessage, refresh } = useMasterChatInbox();
  const [view, setView] = useState<keyof typeof OTHER_VIEW>('Unread');
  const shown = items.filter(({ unreadCount }) => unreadCount > 0 === (view === 'Unread'));

  // While the messages are unknown, so is whether one of them is unread.
  function renderNothing() {
    const isUnknown = isRefreshing && items.some(({ previewTimestamp }) => previewTimestamp === null);
    if (isLoading || isUnknown) return <Loading message={t('inbox.loading')} />;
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
    const kind = items.length === 0 ? '' : view;
    return <Empty title={t(`inbox.empty${kind}Title`)} message={t(`inbox.empty${kind}Body`)} />;
  }

  return (
    <AppBackground>
      <Stack.Screen options={{ headerShown: false }} />
      <InsetPageHeader
        title={t(`inbox.title${view}`)}
        accessibilityLabel={t('inbox.actions.back')}
        backButtonAnalytics="master-chat.master_chat_inbox.back"
        onBackPress={() => goBackOr('/profile')}
      />
      <View style={styles.bar}>
        <Text variant="footnote" weight="regular" style={styles.subtitle}>
          {t(isRefreshing ? 'inbox.subtitleRefreshing' : 'inbox.subtitleIdle')}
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
      {shown.length === 0 ? (
        renderNothing()
      ) : (
        <FlatList
          data={shown}
          keyExtractor={({ session }) => session.sessionId}
          contentContainerStyle={[styles.list, { paddingBottom: bottom + 24 }]}
          ListHeaderComponent={
            errorMessage ? (
              <Text variant="footnote" weight="regular" role="alert" style={styles.notice}>
                {errorMessage}
              </Text>
            ) : null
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

const styles = StyleSheet.create({
  bar: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20 },
  subtitle: { flex: 1, color: PALETTE.inkMuted },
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
