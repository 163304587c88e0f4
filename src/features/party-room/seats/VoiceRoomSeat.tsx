/*
 * Draws one seat: its face, the text below it and, when open, its tooltip. Nearly everything comes
 * in as props; only the seconds left of an invitation are worked out here through
 * useInviteCountdown. While they run, the countdown replaces the label and the tooltip stays away.
 * The handlers of the tooltip's actions are passed on as they come.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { SeatFace } from '@/features/rooms/public/seats';
import { useTranslation } from '@/i18n';
import { roomTextStyles } from '@/ui/look/room-look';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { RoomSeatTooltip } from './RoomSeatTooltip';
import { useInviteCountdown } from './use-invite-countdown';

/**
 * The size of the face and of the tooltip's anchor alike. RoomSeatTooltip places its box for an
 * anchor of 46, so the two have to change together.
 */
const ICON = 46;

type TooltipProps = ComponentProps<typeof RoomSeatTooltip>;
/**
 * Taken from the tooltip's own props, so the signatures can't drift apart. In the component, the
 * rest parameter gathers these handlers and hands them on.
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
  /** The user is about to sit down. */
  busy: boolean;
  avatarUrl?: string | null;
  displayLabel: string;
  locked: boolean;
  /**
   * Marks the face only. The tooltip's label goes by hostMuted, so for someone who is muted, but
   * not by the host, it still says mute.
   */
  muted: boolean;
  /** Muted by the host, who can unmute them. */
  hostMuted: boolean;
  speaking: boolean;
  reservation?: { expiresAt?: string | null } | null;
  onPress: () => void;
  analytics: AnalyticsId;
  /**
   * Not enough by itself: the tooltip also needs a variant and no running invitation. It also
   * raises the tile, even when no tooltip is drawn.
   */
  tooltipVisible: boolean;
  /**
   * With null there is no tooltip, even if tooltipVisible is true.
   */
  tooltipVariant: TooltipProps['variant'] | null;
  tooltipPlacement: TooltipProps['placement'];
  lockLoading: boolean;
}

export function VoiceRoomSeat({
  seatId,
  occupied,
  busy,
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
  // At 0 the seat no longer counts as reserved, even if the reservation is still passed in.
  const isReserved = seconds > 0;
  // The order settles overlaps: a locked seat with a running invitation is read out as locked, and
  // an invited seat comes before an occupied one. This serves the accessibility label only, as the
  // face gets the separate flags.
  const state = locked ? 'locked' : isReserved ? 'invited' : occupied ? 'occupied' : 'empty';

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
        <SeatFace
          size={ICON}
          occupied={occupied}
          busy={busy}
          avatarUrl={avatarUrl}
          muted={muted}
          speaking={speaking}
          locked={locked}
          reserved={isReserved}
          speakingTestID={`party-room-seat-${seatId}-speaking`}
        />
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
 * The tooltip hangs out of its tile: the tile is 69 high, while the box runs from 57 to 57 + 103 =
 * 160. So raised lifts the tile over its neighbours, or later ones would be drawn on top of the
 * box. On the anchor, box-none lets a press on the icon through to the seat, while the buttons
 * inside still get theirs.
 */
const styles = StyleSheet.create({
  tile: { width: '31.2%', height: 69, alignItems: 'center' },
  raised: { zIndex: 1 },
  press: { width: '100%', alignItems: 'center', gap: 5 },
  label: { maxWidth: 108, paddingHorizontal: 2, textAlign: 'center' },
  anchor: { position: 'absolute', top: 0, width: ICON, height: ICON, pointerEvents: 'box-none' },
});
