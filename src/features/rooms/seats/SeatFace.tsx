/*
 * Draws the face of one seat from plain flags, with no state of its own. The first that holds
 * wins, in this order: reserved, occupied, busy, locked, and otherwise the empty seat. The avatar,
 * the speaking ring and the microphone badge are laid into a square of the given size.
 */
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS, roomTextStyles } from '@/ui/look/room-look';
import { Glyph } from '@/ui/pictures/Glyph';
import { hourglassOutline } from '@/ui/pictures/glyphs/hourglass-outline';
import { partyRoomIcons } from '@/ui/pictures/images/party-room-icons';
import { PulseRing } from '@/ui/pictures/PulseRing';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { MicrophoneBadge } from './MicrophoneBadge';
import { VoiceRoomAvatar } from './VoiceRoomAvatar';

const { seat: EmptySeat, tooltipLock: Lock } = partyRoomIcons;

interface SeatFaceProps {
  size: number;
  /**
   * Yields to `reserved` for the face itself, but the microphone badge depends on this flag alone.
   */
  occupied: boolean;
  /** Somebody is about to sit down. */
  busy?: boolean;
  avatarUrl?: string | null;
  muted: boolean;
  /**
   * Shows the ring around an avatar; a reserved or empty seat ignores it.
   */
  speaking: boolean;
  /**
   * Seen only on a seat that is not reserved, occupied or busy.
   */
  locked: boolean;
  /** Kept for somebody who has yet to come. */
  reserved: boolean;
  /** For how long it is kept, where the label doesn't tell. */
  secondsLeft?: number;
  speakingTestID?: string;
}

/** Who sits on a seat, or why nobody does. */
export function SeatFace({
  size,
  occupied,
  busy,
  avatarUrl,
  muted,
  speaking,
  locked,
  reserved,
  secondsLeft,
  speakingTestID,
}: SeatFaceProps) {
  // Half the size makes the disc round whatever the seat measures: 48 gives a radius of 24.
  const disc = [styles.disc, { borderRadius: size / 2 }];
  // In the reserved branch, 12 seconds show as "12", while 0 counts as no number and brings the
  // hourglass, just as a missing value does.
  return (
    <View style={{ width: size, height: size }}>
      {reserved ? (
        <View style={[disc, styles.reserved]}>
          {secondsLeft ? (
            <Text variant="callout" weight="semiBold" style={roomTextStyles.plain}>
              {String(secondsLeft)}
            </Text>
          ) : (
            <Glyph of={hourglassOutline} size={18} color={PALETTE.white} />
          )}
        </View>
      ) : occupied ? (
        <>
          {speaking && <PulseRing size={size} testID={speakingTestID} />}
          <VoiceRoomAvatar avatarUrl={avatarUrl} size={size} />
        </>
      ) : (
        <View style={disc}>
          {busy ? (
            <ActivityIndicator color={PALETTE.white} size="small" />
          ) : locked ? (
            <Lock width={18} height={18} color={PALETTE.white} />
          ) : (
            <EmptySeat width={24} height={24} color={PALETTE.white} />
          )}
        </View>
      )}
      {occupied && <MicrophoneBadge muted={muted} />}
    </View>
  );
}

/**
 * `reserved` is listed after `disc` where both apply, so its border and background colours win.
 */
const styles = StyleSheet.create({
  disc: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: ROOM_COLORS.edge,
    backgroundColor: ROOM_COLORS.glass,
  },
  reserved: { borderColor: PALETTE.brandLight, backgroundColor: 'rgba(152, 72, 255, 0.4)' },
});
