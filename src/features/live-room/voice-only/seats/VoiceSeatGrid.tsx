/*
 * Draws the stage of a voice room: one speaker in large, and below a grid of the first seats. The
 * speaker is chosen from all slots and the loudness of each user, so somebody beyond the grid can
 * still appear there. Each seat combines its slot with a reservation found by index, and a
 * countdown decides whether that reservation still shows. Presses go back to the caller, who also
 * says which seats can be pressed.
 */
import { StyleSheet, View } from 'react-native';
import { useCountdown } from '@/core/time/countdown';
import { useLiveUserLabel } from '@/features/live-kit/display-names';
import type { SeatUser } from '@/features/live-kit/seats/seat-state';
import { SeatFace, VoiceRoomHost } from '@/features/rooms/public/seats';
import { useTranslation } from '@/i18n';
import { roomTextStyles } from '@/ui/look/room-look';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { findSpeaker, isMicrophoneOn, type SeatSlot } from './seat-slots';

/** The others can still be heard and seen on the stage. */
export const SHOWN_SEATS = 8;
const FACE = 54;

/**
 * Matched to a slot by seatIndex, which counts from 0. If two name the same seat, the first in the
 * list is shown.
 */
interface GridReservation {
  seatIndex: number;
  until: number;
  /** Asked for by the one who looks, and not offered by the host. */
  isRequest?: boolean;
}

interface VoiceSeatGridProps {
  slots: readonly SeatSlot[];
  /** How loud each speaker is. */
  speakingUsers: ReadonlyMap<string, number> | null;
  /** Seats that are kept for somebody, for a while. */
  reservations: readonly GridReservation[];
  /**
   * Asked for each shown seat on every render. A refusal leaves the seat without a handler, and so
   * disabled and without a button role or analytics.
   */
  canPress: (slot: SeatSlot) => boolean;
  onPress: (slot: SeatSlot) => void;
  /** On a low screen the rows stand closer. */
  isCompact?: boolean;
}

/** Who speaks, and the seats of the room below them. */
export function VoiceSeatGrid(props: VoiceSeatGridProps) {
  const { slots, speakingUsers, reservations, canPress, onPress, isCompact } = props;
  // Gets the full list, not the eight of the grid. A speaker who has one of those eight seats is
  // drawn twice, on the stage and in the grid.
  const speaker = findSpeaker(slots, speakingUsers);
  // Needs an open microphone as well as a loudness above 0, so a level left over from before
  // muting doesn't light up the face. No map, or no entry in it, counts as 0.
  const isSpeaking = (user: SeatUser) => isMicrophoneOn(user) && (speakingUsers?.get(user.userID) ?? 0) > 0;
  return (
    <View style={[styles.stage, isCompact && styles.compact]}>
      {speaker && <Speaker user={speaker} isSpeaking={isSpeaking(speaker)} />}
      <View style={[styles.grid, isCompact && styles.compactGrid]} testID="voice-seats">
        {slots.slice(0, SHOWN_SEATS).map((slot) => (
          <Seat
            key={slot.index}
            slot={slot}
            isSpeaking={slot.user !== null && isSpeaking(slot.user)}
            reservation={reservations.find(({ seatIndex }) => seatIndex === slot.index)}
            onPress={canPress(slot) ? () => onPress(slot) : undefined}
          />
        ))}
      </View>
    </View>
  );
}

const nameOf = ({ userID, nickname, userName }: SeatUser) => ({ userID, name: nickname || userName });

function Speaker({ user, isSpeaking }: { user: SeatUser; isSpeaking: boolean }) {
  return (
    <VoiceRoomHost
      avatarUrl={user.avatarURL}
      displayName={useLiveUserLabel(nameOf(user))}
      muted={!isMicrophoneOn(user)}
      speaking={isSpeaking}
      connectionTone="connected"
      testID="voice-speaker"
    />
  );
}

interface SeatProps {
  slot: SeatSlot;
  isSpeaking: boolean;
  reservation: GridReservation | undefined;
  onPress: (() => void) | undefined;
}

/**
 * Shows one place in the grid. A user comes before a lock, and a lock before a reservation, in the
 * text below the face as in the spoken label.
 */
function Seat({ slot: { index, isLocked, user }, isSpeaking, reservation, onPress }: SeatProps) {
  const { t } = useTranslation('liveKit');
  // A hook can't be skipped for an empty seat, so it is called with an empty object; the result is
  // used only when there is a user.
  const name = useLiveUserLabel(user ? nameOf(user) : {});
  // A seat that has been taken or locked has nothing to count down, even while its reservation is
  // still in the list.
  const seconds = useCountdown(user || isLocked ? null : reservation?.until);
  const isMuted = user !== null && !isMicrophoneOn(user);
  const number = index + 1;

  // The visible text. A free seat at index 2 reads "3"; while a reservation runs it says requested
  // or invited instead, and it returns to the number at 0 seconds, even if the reservation has not
  // been removed yet.
  function getLabel() {
    if (user) return name;
    if (isLocked) return t('voiceRoom.lockedSeat');
    if (seconds === 0) return String(number);
    return t(reservation?.isRequest ? 'voiceRoom.requested' : 'voiceRoom.invited');
  }
  // The text for screen readers. Unlike the visible one it adds that a person is muted, and it
  // names an empty seat by its number even while that is reserved.
  function describe() {
    if (user) return isMuted ? `${name}, ${t('voiceRoom.muted')}` : name;
    return t(isLocked ? 'voiceRoom.lockedSeatNumber' : 'voiceRoom.seatNumber', { number });
  }

  return (
    <Pressable
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={describe()}
      analytics={onPress && { name: 'voice_live.seat.open', params: { seat: number } }}
      disabled={!onPress}
      onPress={onPress}
      style={styles.seat}
      testID={`voice-seat-${number}`}
    >
      <SeatFace
        size={FACE}
        occupied={user !== null}
        avatarUrl={user?.avatarURL}
        muted={isMuted}
        speaking={isSpeaking}
        locked={isLocked ?? false}
        reserved={seconds > 0}
        secondsLeft={seconds}
        speakingTestID={`voice-seat-${number}-speaking`}
      />
      <Text variant="caption1" numberOfLines={1} style={[roomTextStyles.overPicture, styles.label]}>
        {getLabel()}
      </Text>
    </Pressable>
  );
}

/**
 * A quarter of the width each puts four seats in a row, so the eight make two rows. With box-none
 * the stage and the grid take no touches themselves: the gaps let them through to what lies
 * beneath, while the seats still respond.
 */
const styles = StyleSheet.create({
  stage: { gap: 24, paddingHorizontal: 12, pointerEvents: 'box-none' },
  compact: { gap: 8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 18, pointerEvents: 'box-none' },
  compactGrid: { rowGap: 8 },
  seat: { width: '25%', alignItems: 'center', gap: 5 },
  label: { maxWidth: '100%', paddingHorizontal: 4, textAlign: 'center' },
});
