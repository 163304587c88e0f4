/*
 * Shows the card of a person in a live room and offers what can be done with them. The card is
 * drawn from what the room passed in and is filled out once the profile query answers. The same
 * query feeds the loading, failure and no-profile notes, and its refetch serves both the retry
 * button and the follow button. The way to manage somebody goes back to the caller through
 * onDismiss, with a block action added when the profile is another person's and the caller gave
 * onBlock.
 */
import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFollowStatus, useFollowUser, useUnfollowUser } from '@/features/follow/public/follows';
import { useTranslation } from '@/i18n';
import { getLiveUserProfile, liveProfileKey } from '@/services/live-profiles/live-profiles';
import { useUserId } from '@/store/auth.store';
import { showErrorToast } from '@/store/toast.store';
import { ProfileActionButton } from '@/ui/buttons/ProfileActionButton';
import { PersonCard } from '@/ui/lists/PersonCard';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { add } from '@/ui/pictures/glyphs/add';
import { banOutline } from '@/ui/pictures/glyphs/ban-outline';
import { checkmark } from '@/ui/pictures/glyphs/checkmark';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Text } from '@/ui/text/Text';
import type { LivePerson } from './use-live-information-panels';

const FRESH_MS = 15_000;

interface LiveUserInformationProps {
  user: LivePerson;
  onDismiss: (then?: () => void) => void;
  /** For the room's host. */
  onBlock?: (userId: string) => void;
}

/** Who somebody in a live room is: what the room knows, until their profile is there. */
export function LiveUserInformation({ user, onDismiss, onBlock }: LiveUserInformationProps) {
  const { t } = useTranslation('tencentLive');
  const { bottom } = useSafeAreaInsets();
  const ownId = useUserId() ?? '';
  const { userID, onManage } = user;
  // Three states are kept apart below: data undefined means no answer yet or a failure, a null
  // profile means an answer without a profile, and an object is the profile itself. Retries are
  // off, so the first failure already shows the retry button.
  const { data, error, refetch } = useQuery({
    queryKey: liveProfileKey(ownId, userID),
    queryFn: () => getLiveUserProfile(userID),
    staleTime: FRESH_MS,
    retry: false,
  });
  const profile = data?.profile;
  // The user's own profile gets neither a follow button nor a block action. Since this is a const,
  // TypeScript also narrows profile wherever isOther is true, which is why profile.userId is read
  // there without a check.
  const isOther = profile !== undefined && profile !== null && profile.userId !== ownId;

  function manage() {
    // False, undefined or the action itself. The call below turns the first two into undefined, so
    // onManage gets either an object with block or no argument.
    const block = isOther &&
      onBlock && {
        icon: <Glyph of={banOutline} size={28} color={DARK_SHEET.danger} />,
        label: t('party:voiceRoom.userManagement.actions.block'),
        // Blocks by the id from the profile, not by the room's userID, so there is no block action
        // until a profile has arrived.
        onPress: () => onBlock(profile.userId),
        testID: 'live-audience-action-block',
      };
    // Handed to onDismiss as the next step instead of being called here, which leaves it to the
    // owner of the card when the management view follows.
    onDismiss(() => onManage?.(block ? { block } : undefined));
  }

  return (
    <View style={[styles.card, { paddingBottom: Math.max(30, bottom) }]} testID="live-profile">
      <PersonCard
        avatarUrl={profile ? profile.avatarUrl : user.avatarURL}
        name={profile?.displayName || user.userName || user.nickname || t('info.user')}
        gender={profile?.gender}
        genderLabel={profile?.gender ? t(`info.${profile.gender}`) : undefined}
        badge={user.isAnchor ? t('info.host') : undefined}
        bio={profile?.bio}
        counts={[
          { label: t('info.followers'), value: profile?.followerCount },
          { label: t('info.following'), value: profile?.followingCount },
        ]}
        management={
          onManage && {
            label: t('info.manage'),
            analytics: 'live.info.manage',
            onPress: manage,
            testID: 'live-profile-manage',
          }
        }
      >
        {!data && !error && <Note>{t('info.loading')}</Note>}
        {!data && error && (
          <LoadFailed
            compact
            error={error}
            message={t('info.unavailable')}
            retryLabel={t('info.retry')}
            analytics="live.info.live-profile-retry"
            retryTestID="live-profile-retry"
            onRetry={refetch}
          />
        )}
        {profile === null && <Note>{t('info.unmapped')}</Note>}
        {isOther && <FollowControl userId={profile.userId} onChanged={refetch} />}
      </PersonCard>
    </View>
  );
}

const Note = ({ children }: { children: string }) => (
  <Text variant="footnote" style={styles.note}>
    {children}
  </Text>
);

/**
 * Follows or unfollows one user and then has the parent reload the profile, whose follower count
 * changes with it.
 */
function FollowControl({ userId, onChanged }: { userId: string; onChanged: () => Promise<unknown> }) {
  const { t } = useTranslation('tencentLive');
  const { data, isError, refetch } = useFollowStatus(userId);
  const follow = useFollowUser();
  const unfollow = useUnfollowUser();
  const isFollowing = data?.following;
  // The direction is taken from isFollowing as it was at the latest render, so the button stays
  // disabled while that is undefined.
  const toggle = useAsyncSingleFlight(async () => {
    try {
      await (isFollowing ? unfollow : follow).mutateAsync({ targetUserId: userId });
      // Awaited within the single flight, so the button stays disabled until the reload has ended
      // too.
      await onChanged();
    } catch {
      showErrorToast(t('info.followFailed'));
    }
  });

  if (isError)
    return (
      <LoadFailed
        compact
        message={t('info.relationFailed')}
        retryLabel={t('info.retry')}
        analytics="live.info.live-follow-retry"
        retryTestID="live-follow-retry"
        onRetry={refetch}
      />
    );
  // While the relation is unknown the label is an ellipsis and the button is outlined and
  // disabled. False gives the filled follow button, true the outlined unfollow button.
  const label = isFollowing === undefined ? '…' : t(isFollowing ? 'info.unfollow' : 'info.follow');
  return (
    <View style={styles.actions}>
      <ProfileActionButton
        analytics="live.info.live-profile-follow"
        testID="live-profile-follow"
        icon={isFollowing ? checkmark : add}
        label={label}
        accessibilityLabel={label}
        variant={isFollowing === false ? 'primary' : 'outline'}
        disabled={isFollowing === undefined || toggle.isRunning}
        onPress={() => void toggle.run()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 258, alignItems: 'center', paddingHorizontal: 24 },
  note: { paddingVertical: 10, color: DARK_SHEET.soft, textAlign: 'center' },
  actions: { alignSelf: 'stretch', flexDirection: 'row' },
});
