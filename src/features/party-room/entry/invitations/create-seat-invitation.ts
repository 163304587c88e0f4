import {
  VOICE_ROOM_SEAT_COUNT,
  VOICE_ROOM_SEAT_ERROR_CODES,
  type VoiceRoomJoinEnvelope,
  type VoiceRoomMediaMode,
  type VoiceRoomSnapshot,
} from '@orlavo/shared-types/voice-room';
import type { VoiceRoomManagementInvite } from '@orlavo/shared-types/voice-room-management';
import { createStore } from 'zustand/vanilla';
import { getErrorCode, getErrorMessage } from '@/core/failure';
import type { TextKey } from '@/i18n';
import {
  type ManagementErrorFeedback,
  resolveVoiceRoomManagementErrorFeedback,
} from '../../people/error-feedback';
import { logVoiceRoomError } from '../../runtime/log';
import { setActiveVoiceRoomEnvelope } from '../../runtime/room';
import { beginRoomEntry } from '../../runtime/room-entries';
import { getActiveRoomId } from '../../runtime/room-state';
import { resolveVoiceRoomEntryRestrictionToastKey } from '../entry-restriction';
import { isRoomPasswordRequestCancelled } from '../password/room-password';
import { getVoiceRoomInviteRemainingSeconds } from './timing';

interface SeatInvitationPorts {
  listPending(): Promise<VoiceRoomManagementInvite[]>;
  read(roomId: string): Promise<VoiceRoomSnapshot>;
  respond(inviteId: string, decision: 'accept' | 'reject'): Promise<unknown>;
  join(roomId: string): Promise<VoiceRoomJoinEnvelope>;
  takeSeat(roomId: string, seatIndex: number): Promise<VoiceRoomJoinEnvelope>;
  /** Leaves a room that nobody waits for any more. */
  undo(envelope: VoiceRoomJoinEnvelope): void;
  /** Says itself why not. */
  mayJoin(roomId: string): boolean;
  mayUseMicrophone(): Promise<boolean>;
  openRoom(mediaMode?: VoiceRoomMediaMode): void;
  showInfo(text: TextKey<'party'>): void;
  showError(text: ManagementErrorFeedback): void;
}

interface ShownInvitation {
  invite: VoiceRoomManagementInvite | null;
  /** Once it is there. */
  snapshot: VoiceRoomSnapshot | null;
}

const NOTHING: ShownInvitation = { invite: null, snapshot: null };
const SEAT_GONE: (string | undefined)[] = Object.values(VOICE_ROOM_SEAT_ERROR_CODES);

/** The seat of the invitation first, then those after it, all round. */
export const getVoiceRoomInviteSeatAttemptOrder = (seatIndex: number): number[] =>
  Array.from({ length: VOICE_ROOM_SEAT_COUNT }, (_, step) => (seatIndex + step) % VOICE_ROOM_SEAT_COUNT);

export const isVoiceRoomInviteSeatUnavailableError = (error: unknown): boolean =>
  SEAT_GONE.includes(getErrorCode(error)) || /seat is (occupied|locked)/i.test(getErrorMessage(error));

/** A host's invitations to a seat, shown one at a time and each once. */
export function createSeatInvitation(ports: SeatInvitationPorts) {
  const store = createStore<ShownInvitation>(() => NOTHING);
  const { getState, setState } = store;
  const seen = new Set<string>();

  /** The room's name and its host's follow when they are there. */
  function show(invite: VoiceRoomManagementInvite) {
    seen.add(invite.inviteId);
    setState({ invite, snapshot: null });
    ports.read(invite.roomId).then(
      (snapshot) => getState().invite === invite && setState({ snapshot }),
      () => {},
    );
  }

  /** Answers whether a seat was free. */
  async function sit({ inviteId, roomId, seatIndex }: VoiceRoomManagementInvite, isCurrent: () => boolean) {
    for (const seat of getVoiceRoomInviteSeatAttemptOrder(seatIndex)) {
      if (!isCurrent()) return true;
      try {
        const envelope = await ports.takeSeat(roomId, seat);
        // Whatever the user has turned to, they are on that seat for as long as they are in the room.
        if (getActiveRoomId() === roomId) setActiveVoiceRoomEnvelope(envelope);
        else ports.undo(envelope);
        return true;
      } catch (error) {
        logVoiceRoomError('management-invite:take-seat:failure', error, {
          inviteId,
          roomId,
          seatIndex: seat,
        });
        if (!isVoiceRoomInviteSeatUnavailableError(error)) throw error;
      }
    }
    return false;
  }

  function tell(error: unknown) {
    if (isRoomPasswordRequestCancelled(error)) return;
    const restriction = resolveVoiceRoomEntryRestrictionToastKey(error);
    ports.showError(
      restriction ? { key: restriction } : resolveVoiceRoomManagementErrorFeedback(error, 'invite-accept'),
    );
  }

  async function accept(invite: VoiceRoomManagementInvite) {
    const { isCurrent } = beginRoomEntry();
    try {
      await ports.respond(invite.inviteId, 'accept');
      if (!isCurrent()) return;
      const envelope = await ports.join(invite.roomId);
      if (!isCurrent()) return ports.undo(envelope);
      setActiveVoiceRoomEnvelope(envelope);
      const { mediaMode } = envelope.snapshot.room;
      try {
        const mayTalk = mediaMode !== 'video' && (await ports.mayUseMicrophone());
        if (mayTalk && !(await sit(invite, isCurrent))) ports.showInfo('voiceRoom.toast.inviteSeatFull');
      } catch (error) {
        if (isCurrent()) tell(error);
      }
      // The room sounds by now, with a seat or without.
      if (isCurrent()) ports.openRoom(mediaMode);
    } catch (error) {
      if (isCurrent()) tell(error);
    }
  }

  return {
    store,
    dismiss: () => setState(NOTHING),

    /** Looks for an invitation that hasn't been shown. A newer one takes the place of the one on show. */
    async look(signal: AbortSignal): Promise<void> {
      const invites = await ports.listPending();
      if (signal.aborted) return;
      const invite = invites.find(
        ({ inviteId, reservationExpiresAt }) =>
          !seen.has(inviteId) && getVoiceRoomInviteRemainingSeconds(reservationExpiresAt) > 0,
      );
      if (invite) show(invite);
    },

    async respond(decision: 'accept' | 'reject'): Promise<void> {
      const { invite } = getState();
      if (!invite || (decision === 'accept' && !ports.mayJoin(invite.roomId))) return;
      setState(NOTHING);
      if (decision === 'accept') return accept(invite);
      try {
        await ports.respond(invite.inviteId, 'reject');
      } catch (error) {
        tell(error);
      }
    },
  };
}
