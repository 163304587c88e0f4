import type {
  VoiceRoomJoinEnvelope,
  VoiceRoomMediaMode,
  VoiceRoomSnapshot,
} from '@orlavo/shared-types/voice-room';
import { create } from 'zustand';
import { getErrorStatus } from '@/core/failure';
import type { TextKey } from '@/i18n';
import { getLiveRoomRoute, type RoomRoute } from './room-route';

interface RoomToJoin {
  roomId: string;
  category: string | null;
}

/** One way into a room. It has ended once something else has taken its place, the sign-out included. */
interface Entry {
  isCurrent(): boolean;
}

export interface RoomEntryPorts {
  begin(): Entry;
  /** Whatever is on its way comes too late from now on. */
  endAll(): void;
  enter(roomId: string): Promise<VoiceRoomJoinEnvelope>;
  read(roomId: string): Promise<VoiceRoomSnapshot>;
  /** Takes back an entry that nobody waits for any more. */
  undo(envelope: VoiceRoomJoinEnvelope): void;
  /** Says itself why not. */
  mayJoin(roomId: string): boolean;
  mayBroadcast(
    mediaMode: VoiceRoomMediaMode | undefined,
    rtcRole: VoiceRoomJoinEnvelope['rtcRole'],
  ): Promise<boolean>;
  readPending(): RoomToJoin | null;
  clearPending(): void;
  showClosed(snapshot: VoiceRoomSnapshot): void;
  activate(envelope: VoiceRoomJoinEnvelope): void;
  /** Notes the visit and brings the lists up to date. */
  noteVisit(snapshot: VoiceRoomSnapshot): void;
  open(route: RoomRoute): void;
  goBack(): void;
  showError(key: TextKey<'party'>): void;
  /** The user has closed the password sheet, or has gone elsewhere before. */
  readCancel(error: unknown): 'cancelled' | 'left' | null;
  readRestriction(error: unknown): TextKey<'party'> | null;
  log(event: string, details: object): void;
  warn(event: string, details: object): void;
  logError(event: string, error: unknown, details: object): void;
}

const FALLBACK_ERRORS = {
  '/party-room': 'voiceRoom.errors.inviteJoin',
  '/video-room': 'videoRoom.errors.join',
} as const satisfies Record<RoomRoute, TextKey<'party'>>;

/** The room may have closed: reading it tells. */
export function shouldRefreshVoiceRoomAfterJoinFailure(error: unknown): boolean {
  const status = getErrorStatus(error);
  return status === 404 || status === 409;
}

/**
 * Carries out the join that somebody has asked for. It belongs to no screen: a room that is opened from another
 * may be entered before its own screen is there.
 */
export function createRoomEntry(ports: RoomEntryPorts) {
  const useJoining = create<{ joining: RoomToJoin | null }>(() => ({ joining: null }));

  async function enterOrReadClosed(roomId: string, route: RoomRoute) {
    try {
      return { envelope: await ports.enter(roomId) };
    } catch (error) {
      if (route === '/video-room' || !shouldRefreshVoiceRoomAfterJoinFailure(error)) throw error;
      const snapshot = await ports.read(roomId);
      if (snapshot.room.status !== 'closed') throw error;
      return { closed: snapshot };
    }
  }

  async function join({ roomId }: RoomToJoin, route: RoomRoute, entry: Entry) {
    const { envelope, closed } = await enterOrReadClosed(roomId, route);
    if (!entry.isCurrent()) {
      if (envelope) ports.undo(envelope);
      return;
    }
    if (closed) {
      ports.log('join:pending-effect:closed-after-join-failure', {
        roomId,
        stateVersion: closed.stateVersion,
      });
      ports.showClosed(closed);
      return;
    }
    const { rtcRole, snapshot } = envelope;
    const { mediaMode } = snapshot.room;
    const isAllowed = await ports.mayBroadcast(mediaMode, rtcRole);
    if (!entry.isCurrent()) return ports.undo(envelope);
    if (!isAllowed) {
      // The others would go on seeing the user on their seat.
      ports.undo(envelope);
      throw new Error('Live room broadcaster permission denied');
    }

    const ownRoute = getLiveRoomRoute(mediaMode);
    if (ownRoute === '/video-room' || route === '/party-room') ports.noteVisit(snapshot);
    ports.activate(envelope);
    ports.log('join:pending-effect:success', {
      requestedRoomId: roomId,
      roomId: snapshot.room.roomId,
      rtcRole,
      chatStatus: envelope.chat.status,
      stateVersion: snapshot.stateVersion,
    });
    if (ownRoute !== route) ports.open(ownRoute);
  }

  function fail(error: unknown, roomId: string, route: RoomRoute) {
    const cancel = ports.readCancel(error);
    if (cancel === 'left') return;
    ports.goBack();
    if (cancel) return;
    ports.logError('join:pending-effect:failure', error, { roomId });
    ports.showError(ports.readRestriction(error) ?? FALLBACK_ERRORS[route]);
  }

  return {
    useJoining,

    /** Does nothing while a join runs: its end calls for this again. */
    async start(route: RoomRoute): Promise<void> {
      const room = ports.readPending();
      if (!room) return;
      const { roomId } = room;
      const running = useJoining.getState().joining;
      if (running) {
        ports.warn('join:pending-effect:ignored-in-flight', { inFlightRoomId: running.roomId, roomId });
        return;
      }
      if (route === '/party-room' && !ports.mayJoin(roomId)) {
        ports.warn('join:pending-effect:blocked-host-active-room', { roomId });
        ports.clearPending();
        return;
      }
      const entry = ports.begin();
      useJoining.setState({ joining: room });
      ports.clearPending();
      ports.log('join:pending-effect:start', { roomId });
      try {
        await join(room, route, entry);
      } catch (error) {
        if (entry.isCurrent()) fail(error, roomId, route);
      } finally {
        ports.log('join:pending-effect:finish', { roomId });
        if (useJoining.getState().joining === room) useJoining.setState({ joining: null });
      }
    },

    /** The user is on no room's screen any more. */
    abandon(): void {
      const { joining } = useJoining.getState();
      if (!joining && !ports.readPending()) return;
      ports.endAll();
      ports.clearPending();
      useJoining.setState({ joining: null });
    },
  };
}
