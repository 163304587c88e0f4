/*
 * Draws the seat buttons: a microphone toggle while the user has a seat, and a management button
 * when `onManage` is given. A press only sends the command; the icon follows the microphone state
 * that comes back through `ownSlot`.
 */
import { StyleSheet } from 'react-native';
import { useKitTranslation } from '@/i18n/live-kit';
import { mic } from '@/ui/glyphs/mic';
import { micOff } from '@/ui/glyphs/mic-off';
import { people } from '@/ui/glyphs/people';
import { Pressable } from '@/ui/Pressable';
import { UnreadBadge } from '@/ui/UnreadBadge';
import { LiveRoomFooterIcon } from '../../room/LiveRoomFooterIcon';
import { isMicrophoneOn } from './seat-slots';
import type { VoiceSeats } from './use-voice-seats';

interface SeatToolbarProps {
  seats: VoiceSeats;
  /** Only for the host. */
  onManage?: () => void;
}

/** The own microphone, and for a host the seats of the room. */
export function SeatToolbar({ seats, onManage }: SeatToolbarProps) {
  const { t } = useKitTranslation();
  const { ownSlot, isBusy, applicants } = seats;
  const self = ownSlot?.user;
  const isOn = self ? isMicrophoneOn(self) : false;
  // Only an explicit `false` locks the button, so a seat that says nothing about the microphone
  // leaves it usable.
  const isClosed = isBusy || self?.allowOpenMicrophone === false;
  // With no applicants the count becomes `undefined` and is filtered out of the label, so a screen
  // reader hears the title alone; with 3 it hears the title followed by ", 3".
  return (
    <>
      {self && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t(isOn ? 'liveRoom.mute' : 'liveRoom.unmute')}
          analytics="voice_live.seat.microphone"
          disabled={isClosed}
          hitSlop={4}
          onPress={() => void seats.own.toggleMicrophone()}
        >
          <LiveRoomFooterIcon of={isOn ? mic : micOff} disabled={isClosed} />
        </Pressable>
      )}
      {onManage && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={[t('voiceRoom.seatManagement'), applicants.length || undefined]
            .filter(Boolean)
            .join(', ')}
          analytics="voice_live.seat.manage"
          hitSlop={4}
          onPress={onManage}
        >
          <LiveRoomFooterIcon of={people} />
          <UnreadBadge count={applicants.length} style={styles.badge} />
        </Pressable>
      )}
    </>
  );
}

const styles = StyleSheet.create({ badge: { position: 'absolute', top: -4, right: -4 } });
