import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { ActivityIndicator } from '@/ui/ActivityIndicator';
import { PALETTE } from '@/ui/colors';
import { partyRoomIcons } from '@/ui/images/party-room-icons';
import type { VectorIconProps } from '@/ui/images/vector-icon';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
import { placeSeatTooltip, type SeatTooltipPlacement, type SeatTooltipVariant } from './seat-tooltip-place';

const PINK = ['#FF9DCD', '#EE5EA5'];
const VIOLET = ['#C27AFF', '#9848FF'];
const BLUE = ['#6CD2FF', '#2DBEFF'];

interface RoomSeatTooltipProps {
  variant: SeatTooltipVariant;
  /** The seat's column. */
  placement: SeatTooltipPlacement;
  lockLabel?: string;
  lockLoading?: boolean;
  muteLabel?: string;
  onDisconnectPress?: () => void;
  onInvitePress?: () => void;
  onLockPress?: () => void;
  onMutePress?: () => void;
  /** The action is there only with its handler. */
  onMicBanPress?: () => void;
  onRemoveUserPress?: () => void;
}

/** What can be done on a seat. It lies in an anchor of 46 by 46 points round the seat's icon. */
export function RoomSeatTooltip({
  variant,
  placement,
  lockLabel,
  lockLoading = false,
  muteLabel,
  ...on
}: RoomSeatTooltipProps) {
  const { t } = useTranslation('party');

  const disconnect = (
    <TooltipAction
      key="disconnect"
      name="disconnect"
      colors={PINK}
      icon={partyRoomIcons.tooltipDisconnect}
      label={t('voiceRoom.seatTooltip.disconnect')}
      labelWidth={68}
      onPress={on.onDisconnectPress}
    />
  );
  const lock = (
    <TooltipAction
      key="lock"
      name="lock"
      colors={PINK}
      icon={partyRoomIcons.tooltipLock}
      iconSize={18}
      label={lockLabel ?? t('voiceRoom.seatTooltip.lock')}
      isLoading={lockLoading}
      onPress={on.onLockPress}
    />
  );
  const mute = (
    <TooltipAction
      key="mute"
      name="mute"
      colors={VIOLET}
      icon={partyRoomIcons.tooltipMute}
      label={muteLabel ?? t('voiceRoom.seatTooltip.mute')}
      onPress={on.onMutePress}
    />
  );
  const micBan = on.onMicBanPress && (
    <TooltipAction
      key="mic-ban"
      name="mic-ban"
      colors={PINK}
      icon={partyRoomIcons.tooltipLock}
      iconSize={18}
      label={t('voiceRoom.seatTooltip.micBan')}
      onPress={on.onMicBanPress}
    />
  );
  const removeUser = (
    <TooltipAction
      key="remove-user"
      name="remove-user"
      colors={PINK}
      icon={partyRoomIcons.removeUser}
      label={t('voiceRoom.seatTooltip.removeUser')}
      labelWidth={70}
      onPress={on.onRemoveUserPress}
    />
  );
  const invite = (
    <TooltipAction
      key="invite"
      name="invite"
      colors={BLUE}
      icon={partyRoomIcons.tooltipInvite}
      label={t('voiceRoom.seatTooltip.invite')}
      onPress={on.onInvitePress}
    />
  );

  const actions = {
    self: [disconnect],
    'host-locked': [lock],
    'host-occupied': [mute, micBan, removeUser],
    'host-empty': [invite, lock],
  }[variant].filter(Boolean);
  const place = placeSeatTooltip(actions.length, placement);

  return (
    <View style={[styles.box, { left: place.left, width: place.width }]} testID="party-room-seat-tooltip">
      <View style={[styles.arrow, { left: place.arrowLeft }]} testID="party-room-seat-tooltip-arrow" />
      {actions}
    </View>
  );
}

interface TooltipActionProps {
  name: string;
  colors: string[];
  icon: ComponentType<VectorIconProps>;
  iconSize?: number;
  label: string;
  labelWidth?: number;
  isLoading?: boolean;
  onPress?: () => void;
}

function TooltipAction({
  name,
  colors,
  icon: Icon,
  iconSize = 20,
  label,
  labelWidth,
  isLoading = false,
  onPress,
}: TooltipActionProps) {
  const testID = `party-room-seat-tooltip-${name}`;
  return (
    <Pressable
      analytics="party.room_seat_tooltip.perform_action"
      accessibilityRole="button"
      accessibilityState={{ disabled: isLoading, busy: isLoading }}
      disabled={isLoading}
      hitSlop={4}
      onPress={onPress}
      style={styles.action}
      testID={testID}
    >
      <Gradient colors={colors} start={{ x: 0.18, y: 0 }} end={{ x: 0.82, y: 1 }} style={styles.disc}>
        {isLoading ? (
          <ActivityIndicator color={PALETTE.white} size="small" testID={`${testID}-loading`} />
        ) : (
          <Icon width={iconSize} color={PALETTE.white} />
        )}
      </Gradient>
      <View style={styles.labelFrame}>
        <Text
          variant="caption1"
          weight="regular"
          numberOfLines={2}
          style={[styles.label, labelWidth ? { width: labelWidth } : null]}
        >
          {label}
        </Text>
      </View>
    </Pressable>
  );
}

const GROUND = '#FFFFFF';

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: 57,
    height: 103,
    zIndex: 20,
    elevation: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: GROUND,
    boxShadow: '0 6px 18px rgba(43, 12, 85, 0.28)',
  },
  arrow: {
    position: 'absolute',
    top: -8,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderBottomWidth: 8,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: GROUND,
  },
  action: { width: 76, height: 76, alignItems: 'center' },
  disc: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20 },
  labelFrame: { width: 76, height: 28, marginTop: 4, alignItems: 'center', justifyContent: 'center' },
  label: { lineHeight: 14, color: PALETTE.ink, textAlign: 'center' },
});
