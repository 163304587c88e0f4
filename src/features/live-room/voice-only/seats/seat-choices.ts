/*
 * Turns one seat into the labelled actions its sheet offers. The order of the checks matters: the
 * user's own seat, then a viewer's free seat, then the host's view of others and of empty seats.
 * The actions call the commands in `seats` without waiting for them, as those tell of failures
 * themselves.
 */
import type { SeatUser } from '@/features/live-kit/seats/seat-state';
import type { Translate } from '@/i18n';
import type { Choice } from '../../screen/ChoiceSheet';
import { isMicrophoneOn, type SeatSlot } from './seat-slots';
import type { VoiceSeats } from './use-voice-seats';

interface SeatChoices {
  seats: VoiceSeats;
  isHost: boolean;
  t: Translate<'liveKit'>;
  onShowPerson: (user: SeatUser) => void;
  onInvite: (seatIndex: number) => void;
}

/** What can be done about one seat. */
export function listSeatChoices(slot: SeatSlot, room: SeatChoices): Choice[] {
  const { seats, isHost, t } = room;
  const { own, host, ownSlot, waiting } = seats;
  const { index, user, isLocked } = slot;

  // Comes before the host's choices, so a host isn't offered to take themselves down. Being the
  // host on a locked microphone leaves the list empty.
  if (user && user.userID === ownSlot?.user?.userID) {
    const choices: Choice[] = [];
    if (user.allowOpenMicrophone !== false)
      choices.push([
        t(isMicrophoneOn(user) ? 'liveRoom.mute' : 'liveRoom.unmute'),
        () => void own.toggleMicrophone(),
      ]);
    if (!isHost) choices.push([t('voiceRoom.leaveSeat'), () => void own.leave()]);
    return choices;
  }
  if (!isHost) {
    // One application at a time: whichever free seat is pressed, the choice is to cancel the one
    // that waits.
    if (waiting) return [[t('voiceRoom.cancelApplication'), () => void own.cancel()]];
    return [[t('voiceRoom.applyForSeat'), () => void own.apply(index)]];
  }
  if (user) {
    const isBarred = user.allowOpenMicrophone === false;
    return [
      [t('voiceRoom.viewProfile'), () => room.onShowPerson(user)],
      [t('voiceRoom.kickSeat'), () => void host.takeDown(user)],
      [
        t(isBarred ? 'voiceRoom.unlockMicrophone' : 'voiceRoom.remoteMute'),
        () => void host.setMicrophoneLocked(user, !isBarred),
      ],
    ];
  }
  const lock: Choice = [
    t(isLocked ? 'voiceRoom.unlockSeat' : 'voiceRoom.lockSeat'),
    () => void host.setLocked(index, !isLocked),
  ];
  // Nobody can be invited to a locked seat, so it must be unlocked first.
  return isLocked ? [lock] : [[t('voiceRoom.inviteToSeat'), () => room.onInvite(index)], lock];
}
