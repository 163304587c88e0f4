/*
 * Draws a voice room's seats and decides what a press on one of them opens. A press either shows
 * the person's profile or stores the seat's index and occupant in `picked`, from which the list of
 * choices is worked out anew at each render. Inviting somebody has its own state, `offered`,
 * because it starts from a seat's choices as well as from the seat manager. The sheets and the
 * dialog also need `isInView`, so they close without losing that state when the view is left.
 */
import { useState } from 'react';
import { ConfirmDialog } from '@/features/live-kit/dialogs/ConfirmDialog';
import { useLiveUserLabel } from '@/features/live-kit/display-names';
import type { LiveUser } from '@/features/live-kit/session/live-user';
import { useTranslation } from '@/i18n';
import { ChoiceSheet } from '../../screen/ChoiceSheet';
import { SeatInviteSheet } from './SeatInviteSheet';
import { SeatManager } from './SeatManager';
import { listSeatChoices } from './seat-choices';
import { ANY_SEAT } from './seat-offer';
import type { SeatSlot } from './seat-slots';
import type { VoiceSeats as Seats } from './use-voice-seats';
import { VoiceSeatGrid } from './VoiceSeatGrid';

interface VoiceSeatsProps {
  seats: Seats;
  liveID: string;
  isHost: boolean;
  owner: LiveUser | undefined;
  /** Otherwise its sheets are closed. */
  isInView: boolean;
  isCompact: boolean;
  /** The host looks after all seats at once. */
  isManaging: boolean;
  onClose: () => void;
  onShowPerson: (person: LiveUser) => void;
}

/**
 * The index -1 finds no slot, so until a first press there is nothing to choose and no sheet to
 * open.
 */
const NO_SEAT = { index: ANY_SEAT, isOpen: false };

/** The seats, and the sheets by which somebody asks for one, gives one away or leaves it. */
export function VoiceSeats(props: VoiceSeatsProps) {
  const { seats, liveID, isHost, owner, isInView, isCompact, isManaging, onClose, onShowPerson } = props;
  const { t } = useTranslation('liveKit');
  const { slots, ownSlot, waiting, invitation, reservations, isMuted, isBusy } = seats;
  const hostName = useLiveUserLabel({ userID: owner?.userID, name: owner?.userName });
  // Keeps who sat there at the press, not the slot itself: the slot is read afresh, and the two
  // are compared.
  const [picked, setPicked] = useState<{ index: number; userID?: string; isOpen: boolean }>(NO_SEAT);
  const [offered, setOffered] = useState(NO_SEAT);

  const isOwn = (slot: SeatSlot) => slot.index === ownSlot?.index;
  const isJoining = waiting?.step === 'joining';
  // Whoever has merely asked for a seat may still press a free one, since that is how they reach
  // the choice to cancel. Once they are joining, free seats no longer react.
  const isFreeFor = ({ user, isLocked }: SeatSlot) =>
    !user && !isLocked && !ownSlot && !isMuted && !isJoining;
  // The host may pick every seat, also a locked one, which they could not unlock otherwise.
  const canPick = (slot: SeatSlot) => isHost || isOwn(slot) || isFreeFor(slot);
  const pick = ({ index, user }: SeatSlot) => setPicked({ index, userID: user?.userID, isOpen: true });
  const invite = (index: number) => setOffered({ index, isOpen: true });

  const slot = slots[picked.index];
  // Somebody may sit down or stand up under the user's finger.
  const isUnchanged = slot !== undefined && slot.user?.userID === picked.userID && canPick(slot);
  // Setting state while rendering makes React render again at once, before the outdated choices
  // can be used. It ends there, as `isOpen` is then false. Example: seat 3 was picked with "a" on
  // it; "a" stands up, undefined no longer equals "a", and the sheet closes.
  if (picked.isOpen && !isUnchanged) setPicked({ ...picked, isOpen: false });
  // Listed from the current slot even when the sheet is closed, because closing keeps the index.
  const choices = slot ? listSeatChoices(slot, { seats, isHost, t, onShowPerson, onInvite: invite }) : [];

  return (
    <>
      <VoiceSeatGrid
        slots={slots}
        speakingUsers={seats.speakingUsers}
        reservations={[
          ...reservations,
          ...(waiting ? [{ ...waiting, isRequest: true }] : []),
          ...(invitation ? [invitation] : []),
        ]}
        canPress={(one) => one.user !== null || canPick(one)}
        onPress={(one) => (one.user && !canPick(one) ? onShowPerson(one.user) : pick(one))}
        isCompact={isCompact}
      />
      <SeatManager
        visible={isInView && isManaging}
        seats={seats}
        onClose={onClose}
        onPick={pick}
        onInvite={() => invite(ANY_SEAT)}
        onShowPerson={onShowPerson}
      />
      <ChoiceSheet
        visible={isInView && picked.isOpen}
        choices={choices}
        disabled={isBusy}
        onClose={() => setPicked({ ...picked, isOpen: false })}
      />
      <SeatInviteSheet
        visible={isInView && offered.isOpen}
        liveID={liveID}
        seats={seats}
        seatIndex={offered.index}
        ownerID={owner?.userID}
        onClose={() => setOffered({ ...offered, isOpen: false })}
        onShowPerson={onShowPerson}
      />
      <ConfirmDialog
        visible={isInView && invitation !== null && !isJoining}
        disabled={isBusy}
        message={t('voiceRoom.invitationMessage', { name: hostName })}
        confirmText={t('coGuest.accept')}
        cancelText={t('coGuest.reject')}
        onConfirm={() => void seats.own.acceptInvitation()}
        onCancel={() => void seats.own.rejectInvitation()}
      />
    </>
  );
}
