/*
 * Shows whether the user follows a master and switches it with one press. The follow status picks
 * the mutation, the label, the colours and the analytics name together, so they can't disagree.
 * After a successful change `onChanged` lets the parent refresh its own data; a failed one shows a
 * toast.
 */
import type { MasterDetail } from '@orlavo/shared-types/master';
import { StyleSheet } from 'react-native';
import { useFollowStatus, useFollowUser, useUnfollowUser } from '@/features/follow/public/follows';
import { useTranslation } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Text } from '@/ui/text/Text';

export function FollowButton({ master, onChanged }: { master: MasterDetail; onChanged: () => void }) {
  const { t } = useTranslation('party');
  const status = useFollowStatus(master.userId);
  const follow = useFollowUser();
  const unfollow = useUnfollowUser();
  // Missing data counts as not following. During the first load this doesn't mislead, as a spinner
  // covers the label and the press is blocked.
  const isFollowing = status.data?.following === true;
  const action = isFollowing ? 'unfollow' : 'follow';

  // The toast handler is the second argument of `then`, so it answers a failed mutation but not an
  // error thrown by `onChanged`. Nothing here flips `isFollowing`; it changes when the status
  // query delivers a new value.
  const toggle = useAsyncSingleFlight(() =>
    (isFollowing ? unfollow : follow)
      .mutateAsync({ targetUserId: master.userId })
      .then(onChanged, () => showErrorToast(t('detail.safety.failed'))),
  );
  const isWaiting = status.isLoading || toggle.isRunning;

  // Replaces the button only when there is no status at all. If a later refetch fails, the last
  // known status stays in use.
  if (!status.data && status.isError) {
    return (
      <LoadFailed
        compact
        analytics="master.master_detail.retry_follow_status"
        error={status.error}
        onRetry={status.refetch}
      />
    );
  }

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t(`detail.a11y.${action}`, {
        name: master.displayName || t('detail.fallbackTitle'),
      })}
      analytics={`master.master_detail.${action}`}
      tapGroup="master-follow"
      disabled={isWaiting}
      onPress={() => void toggle.run()}
      style={[styles.button, isFollowing && styles.following, isWaiting && styles.waiting]}
    >
      {isWaiting ? (
        <ActivityIndicator aria-hidden size="small" color={isFollowing ? PALETTE.brand : PALETTE.white} />
      ) : (
        <Text variant="subhead" weight="semiBold" style={isFollowing ? styles.followingLabel : styles.label}>
          {t(`detail.actions.${action}`)}
        </Text>
      )}
    </Pressable>
  );
}

/**
 * The border keeps the brand colour in both states, so `following` changes the fill without
 * changing the size. `minWidth` keeps the button from collapsing when the spinner replaces the
 * label.
 */
const styles = StyleSheet.create({
  button: {
    minWidth: 148,
    minHeight: 44,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: PALETTE.brand,
    backgroundColor: PALETTE.brand,
  },
  following: { backgroundColor: PALETTE.white },
  waiting: { opacity: 0.55 },
  label: { color: PALETTE.white },
  followingLabel: { color: PALETTE.brand },
});
