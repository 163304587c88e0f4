/*
 * Puts the seat controls into the room's footer: a microphone button for whoever sits on a seat,
 * and a button to manage the seats when a handler for it is given. Both read the shared seats
 * object, which also carries out the toggling.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { mic } from '@/ui/pictures/glyphs/mic';
import { micOff } from '@/ui/pictures/glyphs/mic-off';
import { people } from '@/ui/pictures/glyphs/people';
import { UnreadBadge } from '@/ui/text/UnreadBadge';
import { RoomFooterButton } from '../../screen/frame/RoomFooterButton';
import { isMicrophoneOn } from './seat-slots';
import type { VoiceSeats } from './use-voice-seats';

interface SeatToolbarProps {
  seats: VoiceSeats;
  /** Only for the host. */
  onManage?: () => void;
}

/** The own microphone, and for a host the seats of the room. */
export function SeatToolbar({ seats, onManage }: SeatToolbarProps) {
  const { t } = useTranslation('liveKit');
  const { ownSlot, isBusy, applicants } = seats;
  // Undefined for somebody without a seat, who then gets no microphone button.
  const self = ownSlot?.user;
  const isOn = self ? isMicrophoneOn(self) : false;
  // Only an explicit false closes the microphone; an undefined permission leaves it open. While
  // busy, muting is held back as well as unmuting.
  const isClosed = isBusy || self?.allowOpenMicrophone === false;
  return (
    <>
      {self && (
        <RoomFooterButton
          icon={isOn ? mic : micOff}
          label={t(isOn ? 'liveRoom.mute' : 'liveRoom.unmute')}
          analytics="voice_live.seat.microphone"
          disabled={isClosed}
          onPress={() => void seats.own.toggleMicrophone()}
        />
      )}
      {onManage && (
        <RoomFooterButton
          icon={people}
          label={[t('voiceRoom.seatManagement'), applicants.length || undefined].filter(Boolean).join(', ')}
          analytics="voice_live.seat.manage"
          onPress={onManage}
        >
          <UnreadBadge count={applicants.length} style={styles.badge} />
        </RoomFooterButton>
      )}
    </>
  );
}

/**
 * Lifts the badge over the button's corner without taking up room in the footer.
 */
const styles = StyleSheet.create({ badge: { position: 'absolute', top: -4, right: -4 } });
