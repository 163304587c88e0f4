/*
 * Draws one person as a card with a follow or unfollow button and, if wanted, a message button. A
 * press goes through `press`, which may ask first, to `change`, which runs one of the two
 * mutations and reports failure in a dialog. The card keeps no follow state of its own: the button
 * turns only when the parent passes a new `isFollowing`, as it does after the mutation has updated
 * the cache.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { showDialog } from '@/platform/dialogs';
import { PALETTE } from '@/ui/look/colors';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { profileImages } from '@/ui/pictures/images/profile-images';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Pressable, useAsyncSingleFlight } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { useFollowUser, useUnfollowUser } from '../graph/follow-mutations';
import type { FollowListEntry } from '../graph/follow-queries';

interface FollowUserListItemProps {
  user: FollowListEntry;
  /**
   * Decides the button, not `user.isFollowing`, which may be absent.
   */
  isFollowing: boolean;
  /**
   * Only unfollowing is ever confirmed; a follow goes out at once.
   */
  confirmUnfollow?: boolean;
  /**
   * Without it the message button isn't drawn.
   */
  onMessage?: () => void;
}

export function FollowUserListItem({
  user,
  isFollowing,
  confirmUnfollow = false,
  onMessage,
}: FollowUserListItemProps) {
  const { t } = useTranslation('follow');
  const follow = useFollowUser();
  const unfollow = useUnfollowUser();

  // One runner takes either mutation, so a follow and an unfollow from the same card share one
  // `isRunning`. The parameter can be typed after `follow` because both hooks return the same
  // shape.
  const change = useAsyncSingleFlight(async (mutation: typeof follow) => {
    try {
      // Needs `mutateAsync`: `mutate` swallows the rejection, so the catch would never run, and
      // there would be no promise to wait for. The user goes along as the summary, so a follow can
      // add the row to the cached following list without fetching it again.
      await mutation.mutateAsync({ targetUserId: user.userId, summary: user });
    } catch {
      showDialog({
        title: t('actions.failedTitle'),
        message: t('actions.failedBody'),
        buttons: [{ text: t('actions.ok') }],
      });
    }
  });

  // Not following: follows straight away. Following without `confirmUnfollow`: unfollows straight
  // away. Following with it: opens the dialog, and the unfollow is sent only from its second
  // button.
  function press() {
    if (!isFollowing || !confirmUnfollow) return void change.run(isFollowing ? unfollow : follow);
    showDialog({
      title: t('actions.unfollowConfirmTitle'),
      message: t('actions.unfollowConfirmBody'),
      buttons: [
        { text: t('actions.cancel'), style: 'cancel' },
        { text: t('actions.confirmUnfollow'), style: 'destructive', onPress: () => change.run(unfollow) },
      ],
    });
  }

  // Disables the button and puts a spinner in place of its label until the request is settled.
  const isBusy = change.isRunning;
  // Part of the translation key and of the analytics name, so changing these words changes both.
  const action = isFollowing ? 'unfollow' : 'follow';
  const label = t(`actions.${action}`);
  // Goes with the button's background: white on the filled follow button, brand on the plain
  // unfollow one. The label and the spinner both use it.
  const color = isFollowing ? PALETTE.brand : PALETTE.white;

  return (
    <View style={styles.card} testID="follow-row">
      <RemotePicture
        url={user.avatarUrl}
        fallback={profileImages.avatar}
        accessibilityLabel={user.name}
        style={styles.avatar}
      />
      <View style={styles.words}>
        <Text variant="subhead" weight="medium" numberOfLines={1} style={styles.name}>
          {user.name}
        </Text>
        <Text variant="caption1" weight="regular" numberOfLines={1} style={styles.bio}>
          {user.bio ?? t('common.emptyBio')}
        </Text>
      </View>
      <Pressable
        analytics={`follow.follow_user_list_item.${action}_user`}
        accessibilityRole="button"
        accessibilityLabel={`${label} ${user.name}`}
        accessibilityState={{ busy: isBusy, disabled: isBusy }}
        disabled={isBusy}
        hitSlop={6}
        onPress={press}
        style={[styles.button, !isFollowing && styles.filled]}
        tapGroup={`follow-${user.userId}`}
      >
        {isBusy ? (
          <ActivityIndicator aria-hidden size="small" color={color} />
        ) : (
          <Text variant="caption1" weight="medium" style={{ color }}>
            {label}
          </Text>
        )}
      </Pressable>
      {onMessage && (
        <Pressable
          analytics="follow.follow_user_list_item.open_message"
          accessibilityRole="button"
          accessibilityLabel={t('actions.messageUser', { name: user.name })}
          hitSlop={{ left: 4, right: 10 }}
          onPress={onMessage}
          style={styles.message}
        >
          <profileIcons.message width={21.5} height={20.6301} color={PALETTE.brand} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * The button has a minimum width, so the card doesn't shift much when a short label or the spinner
 * takes the place of a longer one. `words` takes the remaining space, and long names and bios are
 * cut to one line.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 10,
    padding: 12,
    borderRadius: 18,
    backgroundColor: PALETTE.white,
  },
  avatar: { width: 48, height: 48, borderRadius: 24 },
  words: { flex: 1, marginLeft: 10, marginRight: 8 },
  name: { color: PALETTE.ink },
  bio: { color: PALETTE.inkMuted, lineHeight: 18 },
  button: {
    minWidth: 80,
    minHeight: 32,
    paddingHorizontal: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: PALETTE.brand,
  },
  filled: { backgroundColor: PALETTE.brand },
  message: { width: 30, height: 44, marginLeft: 6, alignItems: 'center', justifyContent: 'center' },
});
