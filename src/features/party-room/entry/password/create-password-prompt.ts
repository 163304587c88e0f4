import { VOICE_ROOM_ACCESS_ERROR_CODES, voiceRoomPasswordSchema } from '@orlavo/shared-types/voice-room';
import { createStore } from 'zustand/vanilla';
import { getErrorCode, getErrorStatus } from '@/core/failure';
import type { RoomPasswordStatus } from '@/features/rooms/public/password';
import type { RoomPasswordRequest } from './room-password';

interface Prompt {
  request: RoomPasswordRequest | null;
  value: string;
  status: RoomPasswordStatus;
  /** What the sheet rises over. It keeps its look while it goes. */
  isOverRoom: boolean;
}

interface PasswordPromptOptions {
  isInRoom: () => boolean;
  verify: (roomId: string, password: string) => Promise<unknown>;
  /** The room can't be joined, whatever the password. */
  showFailure: (error: unknown) => void;
}

const CLOSED = { request: null, value: '', status: 'default' } as const;

/** Asks for a private room's password until the server takes one, or the user gives up. */
export function createPasswordPrompt({ isInRoom, verify, showFailure }: PasswordPromptOptions) {
  const store = createStore<Prompt>(() => ({ ...CLOSED, isOverRoom: false }));
  const { getState, setState } = store;

  /** Whoever waits for the room hears that the user has cancelled, unless they have been told already. */
  function cancel() {
    const { request } = getState();
    setState(CLOSED);
    request?.reject();
  }

  return {
    store,
    cancel,

    ask(request: RoomPasswordRequest) {
      cancel();
      setState({ request, isOverRoom: isInRoom() });
    },

    type: (value: string) => setState({ value, status: 'default' }),

    async submit() {
      const { request, value, status } = getState();
      if (!request || status === 'joining' || !voiceRoomPasswordSchema.safeParse(value).success) return;
      setState({ status: 'joining' });
      const isWanted = () => getState().request === request;
      try {
        await verify(request.roomId, value);
        if (!isWanted()) return;
        setState(CLOSED);
        request.resolve(value);
      } catch (error) {
        if (!isWanted()) return;
        if (getErrorCode(error) === VOICE_ROOM_ACCESS_ERROR_CODES.INCORRECT) {
          setState({ status: 'incorrect' });
          return;
        }
        if (getErrorStatus(error) === 429) {
          setState({ status: 'tooManyTries' });
          return;
        }
        showFailure(error);
        cancel();
      }
    },
  };
}
