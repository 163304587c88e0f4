/*
 * Draws one seat of a voice room: a picture, a name below it and, when asked for, a tooltip with
 * the seat's actions. An invitation that is still counting down takes over the picture and the
 * label and keeps the tooltip away. Without one the seat shows its user, a lock or an empty chair.
 * The component decides nothing about the seat: presses and actions go straight to the caller's
 * callbacks.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoomSeatTooltip } from '@/features/party/public/room-pieces';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/colors';
import { Glyph } from '@/ui/Glyph';
import { hourglassOutline } from '@/ui/glyphs/hourglass-outline';
import { partyRoomIcons } from '@/ui/images/party-room-icons';
import { type AnalyticsId, Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
import { ROOM_COLORS, roomTextStyles } from '../look';
import { MicrophoneBadge } from './MicrophoneBadge';
import { PulseRing } from './PulseRing';
import { useInviteCountdown } from './use-invite-countdown';
import { VoiceRoomAvatar } from './VoiceRoomAvatar';

const { seat: EmptySeat, tooltipLock: Lock } = partyRoomIcons;
const ICON = 46;

type TooltipProps = ComponentProps<typeof RoomSeatTooltip>;
/**
 * Taken from the tooltip's own props, so a changed signature there shows up here as a type error.
 */
type SeatActions = Pick<
  TooltipProps,
  | 'onDisconnectPress'
  | 'onInvitePress'
  | 'onLockPress'
  | 'onMutePress'
  | 'onMicBanPress'
  | 'onRemoveUserPress'
>;

export interface VoiceRoomSeatProps extends SeatActions {
  /** The seat's index. */
  seatId: string;
  occupied: boolean;
  avatarUrl?: string | null;
  displayLabel: string;
  locked: boolean;
  /**
   * Drives the microphone badge, which only an occupied seat has. Being muted by the host changes
   * just the wording of the tooltip's mute action.
   */
  muted: boolean;
  /** Muted by the host, who can unmute them. */
  hostMuted: boolean;
  speaking: boolean;
  /**
   * Counts only while its countdown is above zero; after that the seat is drawn as if there were
   * none.
   */
  reservation?: { expiresAt?: string | null } | null;
  onPress: () => void;
  analytics: AnalyticsId;
  tooltipVisible: boolean;
  /**
   * With null no tooltip appears, even when tooltipVisible is true.
   */
  tooltipVariant: TooltipProps['variant'] | null;
  tooltipPlacement: TooltipProps['placement'];
  lockLoading: boolean;
}

export function VoiceRoomSeat({
  seatId,
  occupied,
  avatarUrl,
  displayLabel,
  locked,
  muted,
  hostMuted,
  speaking,
  reservation,
  onPress,
  analytics,
  tooltipVisible,
  tooltipVariant,
  tooltipPlacement,
  lockLoading,
  ...actions
}: VoiceRoomSeatProps) {
  const { t } = useTranslation('party');
  const seconds = useInviteCountdown(reservation?.expiresAt);
  const isReserved = seconds > 0;
  // The first match wins: a locked seat with a running invitation is announced as locked, though
  // its picture shows the hourglass. With 12 seconds left and no lock it is "invited".
  const state = locked ? 'locked' : isReserved ? 'invited' : occupied ? 'occupied' : 'empty';

  // The tooltip lies beside the Pressable and not in it, so pressing an action doesn't also press
  // the seat. Its tile is raised, because siblings drawn later would otherwise cover it.
  return (
    <View style={[styles.tile, tooltipVisible && styles.raised]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('voiceRoom.a11y.openSeatControls', {
          seatId,
          state: t(`voiceRoom.seatStates.${state}`),
        })}
        analytics={analytics}
        onPress={() => onPress()}
        style={styles.press}
        testID={`party-room-seat-${seatId}`}
      >
        <View style={styles.icon}>
          {isReserved ? (
            <View style={[styles.disc, styles.invited]}>
              <Glyph of={hourglassOutline} size={18} color={PALETTE.white} />
            </View>
          ) : occupied ? (
            <>
              {speaking && <PulseRing size={ICON} testID={`party-room-seat-${seatId}-speaking`} />}
              <VoiceRoomAvatar avatarUrl={avatarUrl} size={ICON} />
            </>
          ) : (
            <View style={styles.disc}>
              {locked ? (
                <Lock width={18} height={18} color={PALETTE.white} />
              ) : (
                <EmptySeat width={24} height={24} color={PALETTE.white} />
              )}
            </View>
          )}
          {occupied && <MicrophoneBadge muted={muted} />}
        </View>
        <Text variant="caption1" numberOfLines={1} style={[roomTextStyles.overPicture, styles.label]}>
          {isReserved ? t('voiceRoom.seatStates.invitedCountdown', { seconds }) : displayLabel}
        </Text>
      </Pressable>
      {tooltipVisible && tooltipVariant && !isReserved && (
        <View style={styles.anchor}>
          <RoomSeatTooltip
            {...actions}
            variant={tooltipVariant}
            placement={tooltipPlacement}
            lockLabel={t(locked ? 'voiceRoom.seatTooltip.unlock' : 'voiceRoom.seatTooltip.lock')}
            lockLoading={lockLoading}
            muteLabel={t(hostMuted ? 'voiceRoom.seatTooltip.unmute' : 'voiceRoom.seatTooltip.mute')}
          />
        </View>
      )}
    </View>
  );
}

/**
 * Three tiles take 93.6% of a row and leave 6.4% for the gaps. The anchor is as large as the icon
 * and lies over the tile's top; with box-none it takes no touches itself, but the tooltip inside
 * it does.
 */
const styles = StyleSheet.create({
  tile: { width: '31.2%', height: 69, alignItems: 'center' },
  raised: { zIndex: 1 },
  press: { width: '100%', alignItems: 'center', gap: 5 },
  icon: { width: ICON, height: ICON },
  disc: {
    ...StyleSheet.absoluteFill,
    borderRadius: ICON / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: ROOM_COLORS.edge,
    backgroundColor: ROOM_COLORS.glass,
  },
  invited: { borderColor: PALETTE.brandLight, backgroundColor: 'rgba(152, 72, 255, 0.4)' },
  label: { maxWidth: 108, paddingHorizontal: 2, textAlign: 'center' },
  anchor: { position: 'absolute', top: 0, width: ICON, height: ICON, pointerEvents: 'box-none' },
});
