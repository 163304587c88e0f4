import {
  VOICE_ROOM_PASSWORD_LENGTH,
  type VoiceRoomAccessType,
  voiceRoomPasswordSchema,
} from '@orlavo/shared-types/voice-room';

/** Who may come into a room that is being set up. */
export interface RoomAccess {
  accessType: VoiceRoomAccessType;
  password?: string;
}

export const PUBLIC_ACCESS: RoomAccess = { accessType: 'public' };

export const isRoomAccessValid = ({ accessType, password }: RoomAccess): boolean =>
  accessType === 'public' || voiceRoomPasswordSchema.safeParse(password).success;

/** Whatever holds more than digits is refused as a whole, so that a pasted text doesn't become another password. */
export const takePassword = (held: string | undefined, typed: string): string | undefined =>
  /^[0-9]*$/.test(typed) && typed.length <= VOICE_ROOM_PASSWORD_LENGTH ? typed : held;

/** A password that was typed for a room which is public after all stays here. */
export const withoutUnusedPassword = (access: RoomAccess): RoomAccess =>
  access.accessType === 'private' ? access : PUBLIC_ACCESS;
