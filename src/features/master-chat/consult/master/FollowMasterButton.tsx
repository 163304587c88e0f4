/*
 * Shows whether the user follows the master and toggles it on a press. The follow status picks the
 * action, and the action picks the mutation, the label and the glyph. After a successful change
 * the owner is told through onChanged; a failed one ends in a dialog here.
 */
import { StyleSheet } from 'react-native';
import { useFollowStatus, useFollowUser, useUnfollowUser } from '@/features/follow/public/follows';
import { useTranslation } from '@/i18n';
import { showDialog } from '@/platform/dialogs';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { add } from '@/ui/pictures/glyphs/add';
import { checkmark } from '@/ui/pictures/glyphs/checkmark';
import { Pressable } from '@/ui/press/Pressable';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import type { PartProps } from '../ConsultPage';

interface FollowMasterButtonProps extends Pick<PartProps, 'area'> {
  name: string;
  userId: string;
  /**
   * Called after a success and not awaited, so the button doesn't wait for a refetch started by
   * it.
   */
  onChanged: () => unknown;
}

export function FollowMasterButton({ area, name, userId, onChanged }: FollowMasterButtonProps) {
  const { t } = useTranslation('party');
  const status = useFollowStatus(userId);
  // Both hooks are called on every render, as React demands, and the action then chooses between
  // their results.
  const mutations = { follow: useFollowUser(), unfollow: useUnfollowUser() };
  // Without data the action is 'follow'; during the first load the spinner hides that guess.
  const action = status.data?.following ? 'unfollow' : 'follow';

  // Failures of the mutation are caught inside, which lets the press handler discard the promise.
  const toggle = useAsyncSingleFlight(async () => {
    try {
      await mutations[action].mutateAsync({ targetUserId: userId });
      onChanged();
    } catch {
      showDialog({
        title: t('detail.follow.errorTitle'),
        message: t('detail.follow.errorBody'),
        buttons: [{ text: t('detail.review.a11y.close') }],
      });
    }
  });
  // Covers the first load and a running change alike: the button is disabled, dimmed and shows a
  // spinner in place of its label.
  const isWaiting = status.isLoading || toggle.isRunning;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t(`detail.a11y.${action}`, { name })}
      analytics={`${area}.toggle_follow_master`}
      testID="master-chat-consult-master-profile-follow-button"
      tapGroup="master-follow"
      disabled={isWaiting}
      onPress={() => void toggle.run()}
      style={[styles.button, isWaiting && styles.waiting]}
    >
      {isWaiting ? (
        <ActivityIndicator aria-hidden size="small" color={PALETTE.brand} />
      ) : (
        <>
          <Glyph of={action === 'follow' ? add : checkmark} size={18} color={PALETTE.brand} />
          <Text variant="callout" weight="semiBold" style={styles.label}>
            {t(`detail.actions.${action}`)}
          </Text>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: PALETTE.brand,
  },
  waiting: { opacity: 0.55 },
  label: { color: PALETTE.brand },
});
