import type {
  VoiceRoomJoinEnvelope,
  VoiceRoomMediaMode,
  VoiceRoomSnapshot,
} from '@orlavo/shared-types/voice-room';
import { create } from 'zustand';
import type { TextKey } from '@/i18n';
import type { VoiceRoomInviteIntent } from '@/store/room-invite-intent';
import { logVoiceRoomDebug, logVoiceRoomError, logVoiceRoomWarning } from '../../runtime/log';
import {
  minimizeActiveVoiceRoom,
  setActiveVoiceRoomEnvelope,
  setActiveVoiceRoomSnapshot,
} from '../../runtime/room';
import { beginRoomEntry } from '../../runtime/room-entries';
import { getActiveRoom, getActiveRoomId } from '../../runtime/room-state';
import { resolveVoiceRoomEntryRestrictionToastKey } from '../entry-restriction';
import { isRoomPasswordRequestCancelled } from '../password/room-password';

interface InvitationPorts {
  read(roomId: string): Promise<VoiceRoomSnapshot>;
  join(roomId: string): Promise<VoiceRoomJoinEnvelope>;
  takeSeat(roomId: string, seatIndex: number): Promise<VoiceRoomJoinEnvelope>;
  /** Leaves a room that nobody waits for any more. */
  undo(envelope: VoiceRoomJoinEnvelope): void;
  /** Says itself why not. */
  mayJoin(roomId: string): boolean;
  mayUseMicrophone(): Promise<boolean>;
  isRoomInView(): boolean;
  openRoom(mediaMode?: VoiceRoomMediaMode): void;
  tell(text: TextKey<'party'>): void;
  /** The next start of the app needn't bring the invitation back. */
  forget(): void;
}

interface InvitationState {
  invite: VoiceRoomInviteIntent | null;
  /** The room, once it is there to be shown. */
  snapshot: VoiceRoomSnapshot | null;
  isAccepting: boolean;
}

const NOTHING: InvitationState = { invite: null, snapshot: null, isAccepting: false };

const getKey = ({ roomId, seatIndex }: VoiceRoomInviteIntent) => `${roomId}:${seatIndex ?? 'audience'}`;

/** One invitation at a time, from its link to the room. A newer one takes its place. */
export function createInvitation(ports: InvitationPorts) {
  const useInvitation = create<InvitationState>(() => NOTHING);
  const { getState, setState } = useInvitation;
  let owner: string | null = null;
  let received: VoiceRoomInviteIntent | null = null;
  let loading: VoiceRoomInviteIntent | null = null;
  // They don't come back while the app runs. One that fails does, when its link is opened again.
  let answered = new Set<string>();

  const isHeld = (invite: VoiceRoomInviteIntent) => getState().invite === invite;

  function drop(invite: VoiceRoomInviteIntent) {
    if (!isHeld(invite)) return;
    setState(NOTHING);
    ports.forget();
  }

  function end(invite: VoiceRoomInviteIntent) {
    answered.add(getKey(invite));
    drop(invite);
  }

  async function load(invite: VoiceRoomInviteIntent) {
    loading = invite;
    try {
      const snapshot = await ports.read(invite.roomId);
      if (isHeld(invite)) setState({ snapshot });
    } catch (error) {
      if (!isHeld(invite)) return;
      logVoiceRoomError('join:invite:snapshot-failure', error, invite);
      ports.tell('voiceRoom.errors.inviteLoad');
      drop(invite);
    }
  }

  async function sit({ roomId }: VoiceRoomInviteIntent, seatIndex: number, isCurrent: () => boolean) {
    if (!(await ports.mayUseMicrophone()) || !isCurrent()) return;
    const envelope = await ports.takeSeat(roomId, seatIndex);
    // Whatever the user has turned to, they are on that seat for as long as they are in the room.
    if (getActiveRoomId() === roomId) setActiveVoiceRoomEnvelope(envelope);
    else ports.undo(envelope);
  }

  function fail(error: unknown, invite: VoiceRoomInviteIntent, isCurrent: () => boolean) {
    answered.delete(getKey(invite));
    if (!isCurrent() || isRoomPasswordRequestCancelled(error)) return;
    logVoiceRoomError('join:invite:failure', error, invite);
    ports.tell(resolveVoiceRoomEntryRestrictionToastKey(error) ?? 'voiceRoom.errors.inviteJoin');
  }

  async function join(invite: VoiceRoomInviteIntent, isCurrent: () => boolean) {
    const { roomId, seatIndex } = invite;
    const envelope = await ports.join(roomId);
    if (!isCurrent()) return ports.undo(envelope);
    setActiveVoiceRoomEnvelope(envelope);
    const { mediaMode } = envelope.snapshot.room;
    if (seatIndex !== null && mediaMode !== 'video') {
      await sit(invite, seatIndex, isCurrent).catch((error) => fail(error, invite, isCurrent));
    }
    // The room sounds by now, so the user needs its screen, or its small window.
    if (isCurrent()) ports.openRoom(mediaMode);
    else if (getActiveRoomId() === roomId && !ports.isRoomInView()) minimizeActiveVoiceRoom();
  }

  return {
    useInvitation,

    /** Takes in the newest invitation, and goes on as far as this user may: their onboarding comes first. */
    follow(user: { id: string; isReady: boolean }, newest: VoiceRoomInviteIntent): void {
      if (owner !== user.id) {
        owner = user.id;
        answered = new Set();
        setState(NOTHING);
      }
      if (received !== newest) {
        received = newest;
        const isKnown = answered.has(getKey(newest)) && getActiveRoomId() !== newest.roomId;
        if (isKnown) ports.forget();
        else setState({ ...NOTHING, invite: newest });
      }
      const { invite, isAccepting } = getState();
      if (!invite || !user.isReady || isAccepting) return;
      if (getActiveRoomId() === invite.roomId) {
        end(invite);
        ports.openRoom(getActiveRoom()?.mediaMode);
      } else if (loading !== invite) void load(invite);
    },

    dismiss(): void {
      const { invite } = getState();
      if (invite) end(invite);
    },

    async accept(): Promise<void> {
      const { invite, snapshot, isAccepting } = getState();
      if (!invite || !snapshot || isAccepting) return;
      if (!ports.mayJoin(invite.roomId)) {
        logVoiceRoomWarning('join:invite:blocked-host-active-room', invite);
        return;
      }
      const entry = beginRoomEntry();
      const isCurrent = () => isHeld(invite) && entry.isCurrent();
      answered.add(getKey(invite));
      setState({ isAccepting: true });
      logVoiceRoomDebug('join:invite:start', invite);
      try {
        if (snapshot.room.status === 'closed') {
          setActiveVoiceRoomSnapshot(snapshot);
          ports.openRoom(snapshot.room.mediaMode);
        } else await join(invite, isCurrent);
      } catch (error) {
        fail(error, invite, isCurrent);
      }
      logVoiceRoomDebug('join:invite:finish', invite);
      drop(invite);
    },
  };
}
