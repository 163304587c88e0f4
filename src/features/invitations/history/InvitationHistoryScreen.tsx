/*
 * Shows the full invitation history as a paged list inside a card over a background picture. The
 * query's pages are flattened into one array of rows, and each row is a branch at depth 0 that
 * loads its own guests when unfolded. PagedList receives the query together with ready-made views
 * for loading, empty and failed, so this screen does not choose between them itself.
 */
import { useIsFocused } from 'expo-router';
import { useMemo } from 'react';
import { Image, StatusBar, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { useActiveProfileLocale } from '@/store/active-profile-locale';
import { PagedList } from '@/ui/lists/PagedList';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { profileImages } from '@/ui/pictures/images/profile-images';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { StateFrame } from '@/ui/states/StateFrame';
import { useInvitationHistory } from '../server/invitation-queries';
import { InvitationHistorySeparator } from './history-lines';
import { flattenHistoryPages, historyRecordKey } from './history-rows';
import { InvitationHistoryBranch } from './InvitationHistoryBranch';

export function InvitationHistoryScreen() {
  const { t } = useTranslation('profile');
  // Guards the light status bar, so that it does not outlast this screen's focus while the screen
  // stays mounted.
  const isFocused = useIsFocused();
  // Read once here and passed down through every level of branches, so the rows do not each
  // subscribe to the locale.
  const locale = useActiveProfileLocale();
  // Used in three ways: its pages become rows, the whole query goes to PagedList, and its error
  // and refetch serve the failure view.
  const history = useInvitationHistory();
  const pages = history.data?.pages;
  // Stays undefined until pages exist, which keeps "not loaded yet" apart from an empty history.
  // The memo returns the same array until `pages` changes, so a render caused by focus or fetch
  // status does not hand the list new items. For the container style, undefined and an empty array
  // are alike: both lack a length above 0 and get `state`.
  const rows = useMemo(() => pages && flattenHistoryPages(pages), [pages]);

  return (
    <View style={styles.page}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <Image
        source={profileImages.invitationHistoryBackground}
        resizeMode="cover"
        style={styles.background}
      />
      <InsetPageHeader
        title={t('inviteFriends.invitationHistory')}
        onDark
        accessibilityLabel={t('inviteFriends.actions.back')}
        backButtonAnalytics="profile.invitation_history.back"
        onBackPress={() => goBackOr('/invite-friends')}
      />
      <View style={styles.card}>
        <PagedList
          analytics="profile.invitation_history"
          retryMoreAnalytics="profile.invitation_history.retry_next_page"
          query={history}
          items={rows}
          keyExtractor={historyRecordKey}
          renderItem={({ item }) => <InvitationHistoryBranch {...item} depth={0} locale={locale} />}
          ItemSeparatorComponent={InvitationHistorySeparator}
          initialNumToRender={20}
          onEndReachedThreshold={0.4}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={rows?.length ? styles.rows : styles.state}
          endLabel={null}
          loading={<Loading compact />}
          empty={<StateFrame compact message={t('inviteFriends.emptyHistory')} />}
          failed={
            <LoadFailed
              compact
              analytics="profile.invitation_history.retry"
              error={history.error}
              retryLabel={t('inviteFriends.actions.retry')}
              onRetry={history.refetch}
            />
          }
        />
      </View>
    </View>
  );
}

/**
 * `state` gives the loading, empty and failed views a height of at least 120 with centred content;
 * without it the card, which has no height of its own, would shrink around them. The card's
 * `overflow: 'hidden'` clips scrolling rows at its rounded corners, and the background's minHeight
 * of 760 keeps the picture from shrinking with a low window.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: PALETTE.brandDeep },
  background: { position: 'absolute', top: 0, width: '100%', height: '100%', minHeight: 760 },
  // As high as its rows, until they have to scroll.
  card: {
    maxHeight: '75%',
    marginTop: 12,
    marginHorizontal: 16,
    borderRadius: 24,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.96)',
  },
  rows: { paddingVertical: 20, paddingHorizontal: 14 },
  state: { minHeight: 120, justifyContent: 'center' },
});
