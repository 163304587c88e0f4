/*
 * Draws the white bubble below a seat with the actions on offer there. The variant picks the
 * action names, and each name then finds its fixed look in one table and its label, handler and
 * loading state in another built from the props. The number of actions left after filtering,
 * together with the seat's column, gives the bubble's left edge, its width and the place of its
 * arrow.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { withoutSecondTap } from '@/platform/modal';
import { PALETTE } from '@/ui/look/colors';
import { partyRoomIcons } from '@/ui/pictures/images/party-room-icons';
import type { VectorIconProps } from '@/ui/pictures/images/vector-icon';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { placeSeatTooltip, type SeatTooltipPlacement, type SeatTooltipVariant } from './seat-tooltip-place';

/**
 * Each pair holds the first and last colour of a disc's gradient.
 */
const PINK = ['#FF9DCD', '#EE5EA5'];
const VIOLET = ['#C27AFF', '#9848FF'];
const BLUE = ['#6CD2FF', '#2DBEFF'];

interface RoomSeatTooltipProps {
  /**
   * Also decides which handlers below can be reached: with 'self' only onDisconnectPress is used,
   * whatever else is passed.
   */
  variant: SeatTooltipVariant;
  /** The seat's column. */
  placement: SeatTooltipPlacement;
  /**
   * Replaces the default word, since one button both locks and unlocks a seat. The label for
   * muting works the same way.
   */
  lockLabel?: string;
  /**
   * Lock is the one action that can show as loading; the others pass no such state and count as
   * idle.
   */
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

/** In the order in which they stand. */
const ACTIONS = {
  self: ['disconnect'],
  'host-locked': ['lock'],
  'host-occupied': ['mute', 'mic-ban', 'remove-user'],
  'host-empty': ['invite', 'lock'],
} as const;

/**
 * Has the same keys as the offers, whose type is taken from it, so an action added here must get
 * an offer too. Without an iconSize the icon is 20 wide. A labelWidth narrows the text inside its
 * frame of 76, which changes where it wraps.
 */
const LOOKS = {
  disconnect: { colors: PINK, icon: partyRoomIcons.tooltipDisconnect, labelWidth: 68 },
  lock: { colors: PINK, icon: partyRoomIcons.tooltipLock, iconSize: 18 },
  mute: { colors: VIOLET, icon: partyRoomIcons.tooltipMute },
  'mic-ban': { colors: PINK, icon: partyRoomIcons.tooltipLock, iconSize: 18 },
  'remove-user': { colors: PINK, icon: partyRoomIcons.removeUser, labelWidth: 70 },
  invite: { colors: BLUE, icon: partyRoomIcons.tooltipInvite },
};

/** What can be done on a seat. It lies in an anchor of 46 by 46 points round the seat's icon. */
export function RoomSeatTooltip(props: RoomSeatTooltipProps) {
  const { variant, placement } = props;
  const { t } = useTranslation('party');
  // Built for all the actions, whatever the variant; the names in shown decide which are drawn.
  const offers: Record<keyof typeof LOOKS, { label: string; onPress?: () => void; isLoading?: boolean }> = {
    disconnect: { label: t('voiceRoom.seatTooltip.disconnect'), onPress: props.onDisconnectPress },
    lock: {
      label: props.lockLabel ?? t('voiceRoom.seatTooltip.lock'),
      onPress: props.onLockPress,
      isLoading: props.lockLoading,
    },
    mute: { label: props.muteLabel ?? t('voiceRoom.seatTooltip.mute'), onPress: props.onMutePress },
    'mic-ban': { label: t('voiceRoom.seatTooltip.micBan'), onPress: props.onMicBanPress },
    'remove-user': { label: t('voiceRoom.seatTooltip.removeUser'), onPress: props.onRemoveUserPress },
    invite: { label: t('voiceRoom.seatTooltip.invite'), onPress: props.onInvitePress },
  };
  // Only mic-ban depends on its handler. For 'host-occupied' this leaves three actions with
  // onMicBanPress, and without it two, mute and remove-user in that order.
  const shown = ACTIONS[variant].filter((name) => name !== 'mic-ban' || props.onMicBanPress);
  // It must get the filtered count, or the width and the arrow would allow for an action that
  // isn't drawn.
  const place = placeSeatTooltip(shown.length, placement);

  return (
    <View style={[styles.box, { left: place.left, width: place.width }]} testID="party-room-seat-tooltip">
      <View style={[styles.arrow, { left: place.arrowLeft }]} testID="party-room-seat-tooltip-arrow" />
      {shown.map((name) => (
        <TooltipAction key={name} name={name} {...LOOKS[name]} {...offers[name]} />
      ))}
    </View>
  );
}

interface TooltipActionProps {
  /**
   * Used for the test ids only, as in party-room-seat-tooltip-lock.
   */
  name: string;
  colors: string[];
  icon: ComponentType<VectorIconProps>;
  iconSize?: number;
  label: string;
  labelWidth?: number;
  isLoading?: boolean;
  onPress?: () => void;
}

/**
 * One action: a gradient disc with an icon, above a label of at most two lines. While it loads, a
 * spinner takes the icon's place and presses are off, so it can't be asked for twice. Without a
 * handler nothing is wrapped and onPress stays undefined.
 */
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
      // Beneath it lie the next seats.
      onPress={onPress && withoutSecondTap(onPress)}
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

/**
 * Shared by the box and its arrow, so that they look like one shape.
 */
const GROUND = '#FFFFFF';

/**
 * The arrow has no size of its own: transparent borders at the sides and a filled one below make a
 * triangle 16 wide and 8 high, and top -8 sets it on the box's upper edge. The box starts 57 below
 * the top of its anchor, so the tip is at 49, which is 3 under the icon of 46. The label frame of
 * 28 holds two lines of 14.
 */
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
