import type {
  LiveRoomAdmissionResponse,
  LiveRoomMediaMode,
  LiveRoomVoiceConfig,
} from '@orlavo/shared-types/live-streaming';
import { createStore } from 'zustand/vanilla';
import { getErrorStatus } from '@/core/failure';
import type { RoomPasswordStatus } from '@/features/rooms/public/password';
import type { TextKey } from '@/i18n';
import { roomMediaMetadata } from '../hosting/server/live-room-flow';
import type { LiveAudienceFeed } from '../people/audience/use-live-audience-display';
import {
  isLiveRoomOver,
  liveRoomBusinessErrorCode,
  resolveLiveRoomAdmissionToastKey,
} from '../server/live-room-errors';
import type { BusinessLiveErrorKey } from '../stay/business-live-context';

/** The room as the server has opened it to this viewer. */
export interface AdmittedRoom {
  /** What every request about the room is made with. It holds the password of a private one. */
  feed: LiveAudienceFeed;
  /** The room and its host in the SDK. */
  liveID: string;
  hostID: string;
  mediaMode: LiveRoomMediaMode;
  voiceConfig?: LiveRoomVoiceConfig;
  /** Viewers may join the host on a seat. */
  takesGuests: boolean;
  /** The host streams from a computer. */
  isFromDesktop: boolean;
  /** The server writes the captions. Everywhere else the host's phone does. */
  hasServerCaptions: boolean;
}

interface Admission {
  room: AdmittedRoom | null;
  failure: BusinessLiveErrorKey | null;
  isPasswordAsked: boolean;
  password: string;
  passwordStatus: RoomPasswordStatus;
}

interface AdmissionPorts {
  accountId: string;
  roomId: string;
  sessionId: string;
  /** A page for voice rooms can't show another. */
  isVoiceOnly: boolean;
  request: (roomId: string, sessionId: string, password?: string) => Promise<LiveRoomAdmissionResponse>;
  /** False once the room is being left, or belongs to an earlier sign-in. */
  isCurrent: () => boolean;
  onAdmitted: (room: AdmittedRoom) => void;
  /** The room is the user's own. */
  onHost: (mediaMode: LiveRoomMediaMode) => void;
  /** The user may not enter. */
  onDenied: (reason: TextKey) => void;
}

const NOT_ASKED: Admission = {
  room: null,
  failure: null,
  isPasswordAsked: false,
  password: '',
  passwordStatus: 'default',
};

/** Asks the server to let the viewer in, and the viewer for a private room's password. */
export function createAdmission(ports: AdmissionPorts) {
  const { accountId, roomId, sessionId, request } = ports;
  const store = createStore<Admission>(() => NOT_ASKED);
  const { getState, setState } = store;
  let run: object | null = null;

  function take(answer: LiveRoomAdmissionResponse, password?: string) {
    const { binding, coGuestEnabled, captionsEnabled, sourceClient } = answer;
    const { mediaMode = 'video', voiceConfig } = roomMediaMetadata(answer);
    if (ports.isVoiceOnly && mediaMode !== 'voice') throw new Error('ROOM_MODE_MISMATCH');
    if (answer.role === 'host') return ports.onHost(mediaMode);
    const room: AdmittedRoom = {
      feed: { accountId, roomId, sessionId, ...(password && { password }) },
      liveID: binding.providerRoomId,
      hostID: binding.providerUserId,
      mediaMode,
      voiceConfig,
      takesGuests: coGuestEnabled !== false,
      isFromDesktop: sourceClient === 'desktop' && mediaMode === 'video',
      hasServerCaptions: captionsEnabled === true,
    };
    setState({ ...NOT_ASKED, room });
    ports.onAdmitted(room);
  }

  function fail(error: unknown) {
    const denied = resolveLiveRoomAdmissionToastKey(error);
    if (denied) return ports.onDenied(denied);
    setState({ ...NOT_ASKED, failure: isLiveRoomOver(error) ? 'business.ended' : 'unavailable' });
  }

  async function ask(password?: string) {
    const own = run;
    const isWanted = () => run === own && ports.isCurrent();
    try {
      const answer = await request(roomId, sessionId, password);
      if (isWanted()) take(answer, password);
    } catch (error) {
      if (!isWanted()) return;
      const code = liveRoomBusinessErrorCode(error);
      if (code === 'LIVE_ROOM_PASSWORD_REQUIRED' && !password) setState({ isPasswordAsked: true });
      else if (code === 'LIVE_ROOM_PASSWORD_INVALID' && password) setState({ passwordStatus: 'incorrect' });
      else if (getErrorStatus(error) === 429 && password) setState({ passwordStatus: 'tooManyTries' });
      else fail(error);
    }
  }

  return {
    store,

    /** Gives back its own end. */
    start() {
      run = {};
      setState(NOT_ASKED);
      void ask();
      return () => {
        run = null;
      };
    },

    /** The page couldn't enter the room that was opened to it. */
    giveUp: () => setState({ ...NOT_ASKED, failure: 'unavailable' }),

    type: (password: string) => setState({ password, passwordStatus: 'default' }),

    submitPassword() {
      const { password, passwordStatus } = getState();
      if (passwordStatus === 'joining' || !run || !ports.isCurrent()) return;
      setState({ passwordStatus: 'joining' });
      void ask(password);
    },
  };
}
