/*
 * Turns the room's snapshot into the props of each seat beside the host's, and ties presses to the
 * seat actions. What a press does and which controls a seat offers follow from the seat, the
 * active envelope and whether the user is the host. Open controls and running requests live in the
 * actions' store; the locally reported reservation and the person about to be banned live in this
 * hook.
 */
import type { VoiceRoomSeat, VoiceRoomSnapshot } from '@orlavo/shared-types/voice-room';
import { useState } from 'react';
import { useTranslation } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import { useRoomBackKey } from '../leaving/use-room-back-key';
import { isVoiceRoomSeatOwnedByEnvelope } from '../runtime/own-seat';
import { useShownRoom } from '../runtime/shown-room';
import { createRoomSeatActions } from './room-seat-actions';
import { controlsOf, type LocalSeatReservation, placeSeats, pressOf, reservationOf } from './seat-items';
import type { VoiceRoomSeatProps } from './VoiceRoomSeat';

interface RoomSeatsOptions {
  snapshot: VoiceRoomSnapshot;
  isHost: boolean;
  onInvite: (seatIndex: number) => void;
}

/** The seats as this user sees them, with what they may do there. */
export function useRoomSeats({ snapshot, isHost, onInvite }: RoomSeatsOptions) {
  const { t } = useTranslation('party');
  // The function is passed and not called, so React runs it for the first render only. A new set
  // on each render would lose the open controls and the guards against overlapping requests.
  const [actions] = useState(createRoomSeatActions);
  const { inFlight, isMicrophoneBusy, takenSeatIndex, openSeatIndex } = actions.useSeatActions();
  // While controls are open, the back key is given the closing of them.
  useRoomBackKey(openSeatIndex !== null, actions.closeControls);
  // Filled through onReservationChange. A running reservation in the snapshot itself goes before
  // it.
  const [reservation, setReservation] = useState<LocalSeatReservation | null>(null);
  // The seat as it was when the ban was pressed. Later snapshots don't change it, so the
  // confirmation still concerns the same person if somebody else sits down there.
  const [banTarget, setBanTarget] = useState<VoiceRoomSeat | null>(null);
  const envelope = useShownRoom((state) => state.activeEnvelope);
  const speakerRtcUid = useShownRoom((state) => state.activeSpeakerRtcUid);
  const { roomId } = snapshot.room;
  // Without an envelope no seat is the user's own.
  const isOwn = (seat: VoiceRoomSeat) => envelope !== null && isVoiceRoomSeatOwnedByEnvelope(seat, envelope);

  function press(seat: VoiceRoomSeat) {
    // Without an active room a press does nothing, not even on a free seat.
    if (!envelope) return;
    const isReserved = reservationOf(seat, reservation) !== null;
    // A reservation goes first, for the host as well. The outcome 'nothing' has no case and simply
    // falls through.
    switch (pressOf(seat, { isReserved, isHost, isOwn: isOwn(seat) })) {
      case 'reserved':
        return showErrorToast(t('voiceRoom.errors.inviteSeatReserved'));
      case 'locked':
        return showErrorToast(t('voiceRoom.errors.lockedSeatUnavailable'));
      case 'controls':
        return actions.toggleControls(seat.seatIndex);
      case 'take':
        return void actions.takeSeat(roomId, seat.seatIndex);
    }
  }

  // Gives a seat only the handlers that its controls need; a seat without controls gets none.
  const handlersOf = (seat: VoiceRoomSeat, controls: ReturnType<typeof controlsOf>) => {
    const lock = { onLockPress: () => void actions.toggleLock(roomId, seat) };
    switch (controls) {
      case 'self':
        return { onDisconnectPress: () => void actions.leaveSeat(roomId, seat) };
      case 'host-locked':
        return lock;
      case 'host-empty':
        return {
          ...lock,
          onInvitePress() {
            // The controls close before the caller takes over with the index.
            actions.closeControls();
            onInvite(seat.seatIndex);
          },
        };
      case 'host-occupied':
        return {
          onMutePress: () => void actions.toggleHostMute(roomId, seat),
          onMicBanPress() {
            // The ban would be ignored while another action runs, so the question isn't asked then
            // either.
            if (inFlight) return;
            actions.closeControls();
            setBanTarget(seat);
          },
          onRemoveUserPress: () => void actions.removeFromSeat(roomId, seat),
        };
      default:
        return {};
    }
  };

  const labelOf = ({ displayName, locked, seatIndex, userId }: VoiceRoomSeat) => {
    // An empty name gives way to the seat's number as well.
    if (userId !== null) return displayName || String(seatIndex);
    return locked ? t('voiceRoom.labels.lockedSeat') : String(seatIndex);
  };

  // Columns follow the position in the filtered list, not the seat's number: if the host sits on
  // 0, seats 1, 2 and 3 stand left, center and right, and 4 is on the left again.
  const items = placeSeats(snapshot).map(({ seat, placement }) => {
    const seatId = String(seat.seatIndex);
    const controls = controlsOf(seat, envelope, isHost);
    return {
      key: seatId,
      seatId,
      analytics: { name: 'party.party_room.open_seat_controls', params: { seat_id: seatId } },
      avatarUrl: seat.avatarUrl,
      muted: seat.muted,
      hostMuted: seat.hostMuted,
      locked: seat.locked,
      occupied: seat.userId !== null,
      busy: takenSeatIndex === seat.seatIndex,
      displayLabel: labelOf(seat),
      reservation: reservationOf(seat, reservation),
      speaking: seat.rtcUid !== null && seat.rtcUid === speakerRtcUid,
      lockLoading: inFlight?.action === 'lock' && inFlight.seatIndex === seat.seatIndex,
      tooltipVariant: controls,
      tooltipVisible: openSeatIndex === seat.seatIndex,
      tooltipPlacement: placement,
      onPress: () => press(seat),
      ...handlersOf(seat, controls),
    } satisfies VoiceRoomSeatProps & { key: string };
  });

  return {
    items,
    ownSeat: snapshot.seats.find(isOwn),
    isMicrophoneBusy,
    areControlsOpen: openSeatIndex !== null,
    closeControls: actions.closeControls,
    toggleMicrophone: (seat: VoiceRoomSeat) => void actions.toggleMicrophone(roomId, seat),
    onReservationChange: setReservation,
    banConfirmation: {
      visible: banTarget !== null,
      disabled: inFlight !== null,
      onCancel: () => setBanTarget(null),
      onConfirm() {
        // The seat is handed over as an argument, so clearing the target right after doesn't
        // disturb the request.
        if (banTarget) void actions.banMicrophone(roomId, banTarget);
        setBanTarget(null);
      },
    },
  };
}
