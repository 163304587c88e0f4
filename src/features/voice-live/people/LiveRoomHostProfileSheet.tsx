/*
 * Shows a person's profile in a bottom sheet, with picture, name, counts, a follow button and,
 * where allowed, a button to write to them. The sheet opens with the fallback name and picture and
 * swaps in the loaded profile when it arrives. Following has its own status query and mutations; a
 * successful change makes the profile query stale, so that the counts are fetched anew.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { queryClient } from '@/core/query-client';
import { useFollowStatus, useFollowUser, useUnfollowUser } from '@/features/follow/public/follows';
import { buildLiveRoomHostProfileQueryKey, useLiveRoomHostProfile } from '@/features/master/public/queries';
import { useTranslation } from '@/i18n';
import { useMe } from '@/services/me';
import { showErrorToast } from '@/store/toast.store';
import { BottomSheet } from '@/ui/BottomSheet';
import { PALETTE } from '@/ui/colors';
import { Glyph } from '@/ui/Glyph';
import { add } from '@/ui/glyphs/add';
import { chatbubbleEllipsesOutline } from '@/ui/glyphs/chatbubble-ellipses-outline';
import { checkmark } from '@/ui/glyphs/checkmark';
import { options } from '@/ui/glyphs/options';
import { Pressable } from '@/ui/Pressable';
import { RemotePicture } from '@/ui/RemotePicture';
import { sharedAssets } from '@/ui/shared-assets';
import { Text } from '@/ui/Text';
import { formatCount } from './format-count';
import { GenderSign } from './GenderSign';
import { ProfileActionButton } from './ProfileActionButton';

interface LiveRoomHostProfileSheetProps {
  visible: boolean;
  /** Not only the host: whoever was pressed. */
  hostUserId: string | null;
  /** Until the profile is there. */
  fallbackName: string;
  /**
   * Trimmed, and used as long as the profile has no picture url of its own.
   */
  fallbackAvatarUrl?: string | null;
  onClose: () => void;
  /** For the host, who may manage this person. */
  management?: { onOpen: () => void };
}

/**
 * With no user id the sheet holds an empty card, and the profile hooks don't run, because they
 * live in `Profile`, which needs an id.
 */
export function LiveRoomHostProfileSheet({ visible, onClose, ...person }: LiveRoomHostProfileSheetProps) {
  // The bottom padding is at least 24 and otherwise 12 more than the inset: 0 gives 24, 34 gives
  // 46.
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet visible={visible} onClose={onClose}>
      <View
        style={[styles.card, { paddingBottom: Math.max(24, bottom + 12) }]}
        testID="live-room-host-profile-sheet"
      >
        {person.hostUserId && <Profile {...person} userId={person.hostUserId} onClose={onClose} />}
      </View>
    </BottomSheet>
  );
}

/**
 * Here the id is a plain string, as the sheet has already ruled out null.
 */
type ProfileProps = Omit<LiveRoomHostProfileSheetProps, 'visible' | 'hostUserId'> & { userId: string };

function Profile({ userId, fallbackName, fallbackAvatarUrl, onClose, management }: ProfileProps) {
  const { t } = useTranslation('party');
  // Undefined until loaded, which is why each use below has a fallback or takes a missing value.
  const profile = useLiveRoomHostProfile(userId).data?.profile;
  const { data: me } = useMe();
  // No message button on one's own profile, nor for a user whose own `masterStatus` is `approved`.
  const mayWrite = me?.id !== userId && me?.masterStatus !== 'approved';

  // Closes the sheet before navigating, so it doesn't stay open over the conversation.
  function write() {
    onClose();
    router.navigate({ pathname: '/direct-message', params: { targetUserId: userId } });
  }

  return (
    <>
      {management && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('voiceRoom.a11y.manageUser')}
          analytics="party.live_room.profile.open_management"
          hitSlop={10}
          onPress={management.onOpen}
          style={styles.manage}
        >
          <Glyph of={options} size={24} color={PALETTE.brand} />
        </Pressable>
      )}
      <RemotePicture
        url={profile?.avatarUrl ?? fallbackAvatarUrl?.trim()}
        fallback={sharedAssets.avatar}
        style={styles.avatar}
      />
      <View style={styles.nameRow}>
        <Text
          accessibilityRole="header"
          variant="title3"
          weight="semiBold"
          numberOfLines={1}
          style={styles.name}
        >
          {profile?.displayName ?? fallbackName}
        </Text>
        <GenderSign gender={profile?.gender} />
      </View>
      <View style={styles.counts}>
        <Count label={t('hostProfile.followers')} value={profile?.followerCount} />
        <Count label={t('hostProfile.following')} value={profile?.followingCount} />
      </View>
      <View style={styles.actions}>
        <FollowButton userId={userId} />
        {mayWrite && (
          <ProfileActionButton
            analytics="party.live_room.profile.message"
            icon={chatbubbleEllipsesOutline}
            label={t('hostProfile.message')}
            accessibilityLabel={t('hostProfile.message')}
            variant="outline"
            onPress={write}
          />
        )}
      </View>
    </>
  );
}

/**
 * Tests for undefined rather than falsiness, so a real 0 is shown as a count and only a missing
 * value as `--`.
 */
const Count = ({ label, value }: { label: string; value?: number }) => (
  <View style={styles.count}>
    <Text variant="title3" weight="semiBold" style={styles.name}>
      {value === undefined ? '--' : formatCount(value)}
    </Text>
    <Text variant="footnote" style={styles.label}>
      {label}
    </Text>
  </View>
);

/**
 * A component of its own, so follow status and pending changes redraw the button and not the whole
 * profile.
 */
function FollowButton({ userId }: { userId: string }) {
  const { t } = useTranslation('party');
  const status = useFollowStatus(userId);
  const follow = useFollowUser();
  const unfollow = useUnfollowUser();
  // An unknown status counts as not following; the button is disabled during the first load, so a
  // press can't act on that guess.
  const isFollowing = status.data?.following === true;

  // `isFollowing` is the value from the render that was pressed, so the error text names the
  // action that was tried even if the status has changed since. The refresh runs only after
  // success and isn't awaited: the button doesn't wait for it, and a failed refresh isn't reported
  // as a failed follow.
  async function toggle() {
    try {
      await (isFollowing ? unfollow : follow).mutateAsync({ targetUserId: userId });
      void queryClient.invalidateQueries({ queryKey: buildLiveRoomHostProfileQueryKey(userId) });
    } catch {
      showErrorToast(t(isFollowing ? 'voiceRoom.errors.unfollowHost' : 'voiceRoom.errors.followHost'));
    }
  }

  // Disabled while either mutation runs, so a second tap can't send the opposite request before
  // the first is answered.
  return (
    <ProfileActionButton
      analytics="party.live_room.host_profile.follow_toggle"
      icon={isFollowing ? checkmark : add}
      label={t(isFollowing ? 'hostProfile.unfollow' : 'hostProfile.follow')}
      accessibilityLabel={t(isFollowing ? 'voiceRoom.a11y.unfollowHost' : 'voiceRoom.a11y.followHost')}
      variant={isFollowing ? 'outline' : 'primary'}
      disabled={status.isLoading || follow.isPending || unfollow.isPending}
      onPress={() => void toggle()}
    />
  );
}

/**
 * `manage` is positioned absolutely, so the centred picture stays in place whether or not the
 * button is there. `actions` stretches because the card centres its children, which would
 * otherwise shrink the row to its content. The avatar's radius of 40 is half its size, and the
 * `minHeight` keeps the card from collapsing while it has no person to show.
 */
const styles = StyleSheet.create({
  card: { minHeight: 230, alignItems: 'center', paddingHorizontal: 24 },
  manage: { position: 'absolute', top: 0, right: 24, zIndex: 1 },
  avatar: { width: 80, height: 80, borderWidth: 3, borderColor: PALETTE.white, borderRadius: 40 },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 10 },
  name: { flexShrink: 1, color: PALETTE.ink },
  counts: { flexDirection: 'row', gap: 56, marginVertical: 14 },
  count: { alignItems: 'center' },
  label: { color: PALETTE.inkMuted },
  actions: { alignSelf: 'stretch', flexDirection: 'row', gap: 20 },
});
