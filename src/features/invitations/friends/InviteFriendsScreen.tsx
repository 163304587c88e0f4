/*
 * Lays out the invite page: a heading with the number of invited friends, the user's code, recent
 * invitations and a share sheet. One summary query feeds the heading, the code card and the recent
 * list, so they load, fail and refresh together. Sharing takes two steps: the header button opens
 * the sheet unless the region forbids it, and picking a channel there runs shareDownloadLink. What
 * gets shared is the download link, while the code is copied separately from its card.
 */
import { useIsFocused } from 'expo-router';
import { useState } from 'react';
import { Image, ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isMainlandChinaRegion } from '@/core/device-region';
import { useTranslation } from '@/i18n';
import { TextGradient } from '@/platform/text-gradient';
import { showInfoToast } from '@/store/toast.store';
import { BackButton, DARK_GLASS } from '@/ui/buttons/BackButton';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { profileImages } from '@/ui/pictures/images/profile-images';
import { Pressable, useAsyncSingleFlight } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { useInvitationSummary } from '../server/invitation-queries';
import { ShareSheet } from '../share/ShareSheet';
import { SHARE_CHANNEL_NAMES } from '../share/share-channels';
import { InviteCard } from './InviteCard';
import { shareDownloadLink } from './invite-sharing';
import { RecentInvitationsCard } from './RecentInvitationsCard';

/**
 * Kept outside the component, so the gradient gets the same array on every render.
 */
const TITLE_COLORS = [PALETTE.white, '#FFE9A8'];

export function InviteFriendsScreen() {
  const { t } = useTranslation('profile');
  // A screen can stay mounted beneath another one, and its StatusBar would still apply there.
  // Rendering it only while focused hands the bar back to the next screen.
  const isFocused = useIsFocused();
  const { top, bottom } = useSafeAreaInsets();
  // The whole query is passed to the recent list, which needs its error and refetch. The code card
  // takes only the code and the loading flag.
  const summary = useInvitationSummary();
  const [isSheetOpen, setSheetOpen] = useState(false);
  // Shared state for all channels: while one share is running, isRunning disables the whole sheet
  // and not just the channel that was pressed.
  const share = useAsyncSingleFlight(shareDownloadLink);
  // Undefined until the summary has data. The header's share button stays disabled and dimmed
  // until then, although the shared link does not contain the code.
  const code = summary.data?.inviteCode;

  // Only opens the sheet or explains why it stays shut; copying the link and opening an app wait
  // until a channel is chosen.
  function openShare() {
    // The region is read at each press and not once per mount.
    if (isMainlandChinaRegion()) showInfoToast(t('inviteFriends.toasts.domesticShareUnavailable'));
    else setSheetOpen(true);
  }

  return (
    <View style={styles.page}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <Image source={profileImages.inviteFriendsBackground} resizeMode="cover" style={styles.background} />
      <View style={[styles.header, { paddingTop: top + 8 }]}>
        <BackButton
          analytics="profile.invite_friends.back"
          accessibilityLabel={t('inviteFriends.actions.back')}
          onDark
          onPress={() => goBackOr('/profile')}
        />
        <Pressable
          analytics="profile.invite_friends.open_share"
          accessibilityRole="button"
          accessibilityLabel={t('inviteFriends.actions.share')}
          disabled={!code}
          hitSlop={10}
          onPress={openShare}
          style={[styles.round, !code && styles.dimmed]}
        >
          <profileIcons.inviteShare width={24} color={PALETTE.white} />
        </Pressable>
      </View>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
      >
        <View style={styles.heading}>
          <TextGradient colors={TITLE_COLORS}>
            <Text
              role="heading"
              weight="bold"
              numberOfLines={1}
              adjustsFontSizeToFit
              minimumFontScale={0.72}
              style={styles.title}
            >
              {t('inviteFriends.title')}
            </Text>
          </TextGradient>
          <Text variant="footnote" weight="medium" style={styles.invited}>
            {summary.data && t('inviteFriends.invited', { count: summary.data.invitedCount })}
          </Text>
        </View>
        <InviteCard code={code} isLoading={summary.isLoading} />
        <RecentInvitationsCard summary={summary} />
      </ScrollView>
      <ShareSheet
        analytics="profile.invite_friends.share"
        visible={isSheetOpen}
        disabled={share.isRunning}
        labels={{ ...SHARE_CHANNEL_NAMES, shareWith: t('inviteFriends.shareWith') }}
        onShare={share.run}
        onCancel={() => setSheetOpen(false)}
      />
    </View>
  );
}

/**
 * The heading is 156 high and takes 54% of the width to leave room for the mascot, which rises 118
 * above the card. With the gap of 16, the mascot reaches 102 into the heading's height. On a
 * window 390 wide the content is 358, so the heading gets about 193 and leaves about 165 for the
 * mascot's 150. A long title shrinks from 26 to about 18.7 before it is cut.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: PALETTE.brandDeep },
  // From the top, however low the window is: the heading stands on the picture's dark part.
  background: { position: 'absolute', top: 0, width: '100%', height: '100%', minHeight: 760 },
  header: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16, paddingBottom: 8 },
  round: {
    ...DARK_GLASS,
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 0.5,
    borderColor: PALETTE.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dimmed: { opacity: 0.45 },
  content: { gap: 16, paddingHorizontal: 16 },
  heading: { width: '54%', height: 156, paddingTop: 50, paddingLeft: 4, gap: 2 },
  title: { fontSize: 26, lineHeight: 44, color: PALETTE.white },
  invited: { color: PALETTE.white },
});
