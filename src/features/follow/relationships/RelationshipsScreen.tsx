/*
 * Shows followers and following as two tabs over one list. The open tab picks which query is
 * enabled, which texts are used and how a row without a follow state is read. Coming into focus or
 * changing tabs refetches the open list and the signed-in user. Rows change through the query
 * cache, so a follow or unfollow inside a card comes back here as new `data`.
 */
import { router, useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { useMe } from '@/services/me';
import { PagedList } from '@/ui/lists/PagedList';
import { AppBackground } from '@/ui/look/AppBackground';
import { CurvedUnderlineTabs } from '@/ui/page/CurvedUnderlineTabs';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { type FollowListEntry, useFollowers, useFollowing } from '../graph/follow-queries';
import { LivePushPreferenceControl } from '../live-push/LivePushPreferenceControl';
import { FollowUserListItem } from './FollowUserListItem';

/**
 * Gives the order of the tabs. The values also start translation keys, as in `followers.error`, so
 * a new tab needs its own set of texts and a query below.
 */
const TABS = ['followers', 'following'] as const;
type Tab = (typeof TABS)[number];

export function RelationshipsScreen({ initialTab = 'followers' }: { initialTab?: Tab }) {
  const { t } = useTranslation('follow');
  const { bottom } = useSafeAreaInsets();
  // `initialTab` counts only on the first render; a later change of the prop doesn't move the tab.
  const [tab, setTab] = useState(initialTab);
  const { data: me, refetch: refetchMe } = useMe();
  // Both hooks run on each render, as hooks must, but only the open tab's query is enabled. The
  // index at the end then picks that tab's result.
  const { data, error, isFetching, refetch } = {
    followers: useFollowers({ enabled: tab === 'followers' }),
    following: useFollowing({ enabled: tab === 'following' }),
  }[tab];
  const navigateOnce = useNavigationSingleFlight();

  // Each tab has a `refetch` of its own, so this runs when the tab changes, too.
  useFocusEffect(
    useCallback(() => {
      // Joins a fetch that is already under way instead of cancelling it. Opening a tab can start
      // one by enabling its query, and this call follows right after.
      void refetch({ cancelRefetch: false });
      void refetchMe({ cancelRefetch: false });
    }, [refetch, refetchMe]),
  );

  // The id is encoded because it goes into a query string, where a `&` would otherwise cut it
  // short.
  const openMessages = (userId: string) =>
    navigateOnce(() => router.push(`/direct-message?targetUserId=${encodeURIComponent(userId)}`));

  // Serves in two places: in full when nothing could be loaded, and compact above the rows when a
  // refetch failed but older data is there.
  const failure = (
    <LoadFailed
      analytics="follow.relationships.retry"
      compact={Boolean(data)}
      error={error}
      message={t(`${tab}.error`)}
      retryLabel={t(`${tab}.retry`)}
      onRetry={refetch}
    />
  );

  // The message button is left out for a user whose `masterStatus` is approved. While `me` is
  // still loading it is shown.
  function renderUser({ item: user }: { item: FollowListEntry }) {
    // Somebody just unfollowed has an explicit false and gets the follow button even on the
    // following tab. Only a missing value falls back on the tab, which is why this is `??` and not
    // `||`.
    const isFollowing = user.isFollowing ?? tab === 'following';
    return (
      <>
        <FollowUserListItem
          confirmUnfollow
          user={user}
          isFollowing={isFollowing}
          onMessage={me?.masterStatus === 'approved' ? undefined : () => openMessages(user.userId)}
        />
        {tab === 'following' && (
          <LivePushPreferenceControl
            targetUserId={user.userId}
            enabled={user.livePushEnabled ?? false}
            isFollowing={isFollowing}
          />
        )}
      </>
    );
  }

  // A name of nothing but spaces falls back on the general title. The list is keyed by tab, so
  // each tab mounts a fresh one and doesn't inherit the other's scroll position. The failure
  // header waits until fetching has stopped, so it goes away during a retry.
  return (
    <AppBackground>
      <SafeAreaView edges={['left', 'right']} style={styles.page}>
        <InsetPageHeader
          title={me?.name.trim() || t('relationships.title')}
          accessibilityLabel={t('followers.actions.back')}
          backButtonAnalytics="follow.relationships.back"
          onBackPress={() => goBackOr('/profile')}
        />
        <CurvedUnderlineTabs
          analytics="follow.relationships.change_tab"
          items={TABS.map((value) => ({
            value,
            label: t(`${value}.title`),
            testID: `relationships-${value}`,
          }))}
          activeValue={tab}
          onValueChange={setTab}
          inactiveIndicator="none"
          style={styles.tabs}
          tabStyle={styles.tab}
        />
        <PagedList
          key={tab}
          query={{ error, isFetching, refetch }}
          items={data?.items}
          keyExtractor={({ userId }) => userId}
          renderItem={renderUser}
          analytics="follow.relationships"
          loading={<Loading message={t(`${tab}.loading`)} />}
          failed={failure}
          empty={<Empty title={t(`${tab}.empty`)} />}
          // What was shown before stays below it.
          ListHeaderComponent={data?.items.length && error && !isFetching ? failure : undefined}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.list, { paddingBottom: bottom + 24 }]}
        />
      </SafeAreaView>
    </AppBackground>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  tabs: { gap: 0, paddingHorizontal: 16 },
  tab: { flex: 1, height: 44, paddingTop: 10 },
  list: { paddingHorizontal: 16 },
});
