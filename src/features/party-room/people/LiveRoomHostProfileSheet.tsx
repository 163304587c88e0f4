/*
 * Shows a person of the room in a dark bottom sheet, with follower counts, a follow button and,
 * where allowed, a way to write to them. The outer component handles the sheet and its spacing,
 * and mounts the profile once there is a user id, so the queries inside always have one. Name and
 * avatar from the caller fill the card until the profile query answers. A follow or unfollow marks
 * that query as outdated, which brings in new counts.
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
import { ProfileActionButton } from '@/ui/buttons/ProfileActionButton';
import { PersonCard } from '@/ui/lists/PersonCard';
import { BottomSheet } from '@/ui/overlays/BottomSheet';
import { add } from '@/ui/pictures/glyphs/add';
import { chatbubbleEllipsesOutline } from '@/ui/pictures/glyphs/chatbubble-ellipses-outline';
import { checkmark } from '@/ui/pictures/glyphs/checkmark';

interface LiveRoomHostProfileSheetProps {
  visible: boolean;
  /** Not only the host: whoever was pressed. */
  hostUserId: string | null;
  /** Until the profile is there. */
  fallbackName: string;
  fallbackAvatarUrl?: string | null;
  onClose: () => void;
  /** For the host, who may manage this person. */
  management?: { onOpen: () => void };
}

export function LiveRoomHostProfileSheet({ visible, onClose, ...person }: LiveRoomHostProfileSheetProps) {
  // Bottom padding is the inset plus 12 but at least 24: an inset of 34 gives 46, an inset of 0
  // gives 24.
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet onDark visible={visible} onClose={onClose}>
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
 * The same props, with the user id no longer nullable.
 */
type ProfileProps = Omit<LiveRoomHostProfileSheetProps, 'visible' | 'hostUserId'> & { userId: string };

function Profile({ userId, fallbackName, fallbackAvatarUrl, onClose, management }: ProfileProps) {
  const { t } = useTranslation('party');
  // Undefined while loading and after a failed load. The fallbacks then stay in place, and gender
  // and counts are passed as undefined.
  const profile = useLiveRoomHostProfile(userId).data?.profile;
  const { data: me } = useMe();
  // No messages to oneself, and none from an account approved as a master. Both tests look at the
  // viewer, not at the person shown.
  const mayWrite = me?.id !== userId && me?.masterStatus !== 'approved';

  function write() {
    // Closes first, so the sheet doesn't stay open over the conversation.
    onClose();
    router.navigate({ pathname: '/direct-message', params: { targetUserId: userId } });
  }

  return (
    <PersonCard
      avatarUrl={profile?.avatarUrl ?? fallbackAvatarUrl}
      name={profile?.displayName ?? fallbackName}
      gender={profile?.gender}
      counts={[
        { label: t('hostProfile.followers'), value: profile?.followerCount },
        { label: t('hostProfile.following'), value: profile?.followingCount },
      ]}
      management={
        management && {
          label: t('voiceRoom.a11y.manageUser'),
          analytics: 'party.live_room.profile.open_management',
          onPress: management.onOpen,
        }
      }
    >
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
    </PersonCard>
  );
}

/**
 * The follow state comes from its own query, not from the profile. The button is disabled while
 * that loads or while either mutation runs, so a second press can't send the opposite request in
 * between.
 */
function FollowButton({ userId }: { userId: string }) {
  const { t } = useTranslation('party');
  const status = useFollowStatus(userId);
  const follow = useFollowUser();
  const unfollow = useUnfollowUser();
  // An unknown state counts as not following, so after a failed status query the button offers to
  // follow.
  const isFollowing = status.data?.following === true;

  async function toggle() {
    try {
      // The direction is the one shown when the button was pressed. The error toast reads the same
      // value and so names the action that was tried, even if the state has changed since.
      await (isFollowing ? unfollow : follow).mutateAsync({ targetUserId: userId });
      // Not awaited: the follow is done, and the counts may catch up later.
      void queryClient.invalidateQueries({ queryKey: buildLiveRoomHostProfileQueryKey(userId) });
    } catch {
      showErrorToast(t(isFollowing ? 'voiceRoom.errors.unfollowHost' : 'voiceRoom.errors.followHost'));
    }
  }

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
 * The minimum height keeps the sheet from collapsing while there is no person to show.
 */
const styles = StyleSheet.create({
  card: { minHeight: 230, alignItems: 'center', paddingHorizontal: 24 },
  actions: { alignSelf: 'stretch', flexDirection: 'row', gap: 20 },
});
