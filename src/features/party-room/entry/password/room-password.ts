import { VOICE_ROOM_PASSWORD_REQUIRED_CODE, voiceRoomPasswordSchema } from '@orlavo/shared-types/voice-room';
import { getErrorCode } from '@/core/failure';

type RoomPasswordErrorCode =
  'VOICE_ROOM_ACCESS_BUSY' | 'VOICE_ROOM_ACCESS_UNAVAILABLE' | 'VOICE_ROOM_ACCESS_CANCELLED';

export interface RoomPasswordRequest {
  roomId: string;
  resolve(password: string): void;
  /** Without an error, the user has cancelled. */
  reject(error?: unknown): void;
}

type Handler = (request: RoomPasswordRequest) => void;

export const roomPasswordRequestError = (code: RoomPasswordErrorCode, contextChanged = false) =>
  Object.assign(new Error(code), { code, contextChanged });

/** Also true when the sheet went away by itself: then `contextChanged` is set. */
export const isRoomPasswordRequestCancelled = (error: unknown): boolean =>
  getErrorCode(error) === 'VOICE_ROOM_ACCESS_CANCELLED';

let handler: Handler | null = null;
let pending: { request: RoomPasswordRequest; password: Promise<string> } | null = null;
// Whoever waits for a room while the sheet changes hands is no longer asked, and no longer wanted.
let context = 0;

function changeHandler(next: Handler | null) {
  handler = next;
  context += 1;
  pending?.request.reject(roomPasswordRequestError('VOICE_ROOM_ACCESS_CANCELLED', true));
}

/** The one who shows the password sheet. */
export function subscribeRoomPasswordRequests(next: Handler): () => void {
  changeHandler(next);
  return () => {
    if (handler === next) changeHandler(null);
  };
}

function createRequest(
  roomId: string,
  resolve: (password: string) => void,
  reject: (error: unknown) => void,
): RoomPasswordRequest {
  // Only the first answer counts.
  function end() {
    const isOpen = pending?.request === request;
    if (isOpen) pending = null;
    return isOpen;
  }
  const request: RoomPasswordRequest = {
    roomId,
    resolve(answer) {
      const { data } = voiceRoomPasswordSchema.safeParse(answer);
      if (data === undefined) request.reject(roomPasswordRequestError('VOICE_ROOM_ACCESS_UNAVAILABLE'));
      else if (end()) resolve(data);
    },
    reject(error = roomPasswordRequestError('VOICE_ROOM_ACCESS_CANCELLED')) {
      if (end()) reject(error);
    },
  };
  return request;
}

/** Asks the user. Two who ask for the same room get the same answer. */
export function requestRoomPasswordVerification(roomId: string): Promise<string> {
  if (pending?.request.roomId === roomId) return pending.password;
  if (pending) return Promise.reject(roomPasswordRequestError('VOICE_ROOM_ACCESS_BUSY'));
  if (!handler) return Promise.reject(roomPasswordRequestError('VOICE_ROOM_ACCESS_UNAVAILABLE'));

  let request!: RoomPasswordRequest;
  const password = new Promise<string>((resolve, reject) => {
    request = createRequest(roomId, resolve, reject);
  });
  pending = { request, password };
  try {
    handler(request);
  } catch {
    request.reject(roomPasswordRequestError('VOICE_ROOM_ACCESS_UNAVAILABLE'));
  }
  return password;
}

/** Sends a request, and once more with the password if the room turns out to be private. */
export async function withRoomPasswordVerification<Answer>(
  roomId: string,
  send: (password?: string) => Promise<Answer>,
): Promise<Answer> {
  const own = context;
  const checkContext = () => {
    if (own !== context) throw roomPasswordRequestError('VOICE_ROOM_ACCESS_CANCELLED', true);
  };
  try {
    return await send();
  } catch (error) {
    if (getErrorCode(error) !== VOICE_ROOM_PASSWORD_REQUIRED_CODE) throw error;
  }
  checkContext();
  const password = await requestRoomPasswordVerification(roomId);
  checkContext();
  return send(password).finally(checkContext);
}
