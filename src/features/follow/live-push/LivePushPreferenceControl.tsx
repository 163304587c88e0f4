/*
 * Shows the switch for live reminders under a followed person. The stored value comes in as a
 * prop, and a change goes out through `useLivePushPreference`, which updates the cache on success.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Toggle } from '@/ui/form/Toggle';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import { isHuaweiLivePushPackage, showLivePushFailure, useLivePushPreference } from './live-push';

interface LivePushPreferenceControlProps {
  targetUserId: string;
  /**
   * The stored preference. It is what the switch shows whenever no change is pending.
   */
  enabled: boolean;
  isFollowing: boolean;
}

export function LivePushPreferenceControl({
  targetUserId,
  enabled,
  isFollowing,
}: LivePushPreferenceControlProps) {
  const { t } = useTranslation('follow');
  // While a change is pending the switch shows the value asked for: off, tapped, shows on at once.
  // If the request fails it drops back to `enabled`, and the failure dialog opens. It is disabled
  // meanwhile, so a second tap can't send a change based on the old value.
  const { mutate, isPending, variables } = useLivePushPreference();
  // Must stay below the hooks, which have to run on each render. Unfollowing somebody makes the
  // switch disappear while the row stays.
  if (!isHuaweiLivePushPackage() || !isFollowing) return null;
  return (
    <View style={styles.row}>
      <Text variant="caption1" weight="regular" style={styles.label}>
        {t('livePush.switchLabel')}
      </Text>
      <Toggle
        analytics="follow.following.change_live_push_preference"
        accessibilityLabel={t('livePush.switchLabel')}
        disabled={isPending}
        value={isPending && variables ? variables.enabled : enabled}
        onValueChange={() => mutate({ targetUserId, enabled: !enabled }, { onError: showLivePushFailure })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Hangs from the person's card.
  row: {
    minHeight: 44,
    marginHorizontal: 14,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomLeftRadius: 14,
    borderBottomRightRadius: 14,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  label: { flex: 1, color: PALETTE.inkMuted, lineHeight: 18 },
});
