import { z } from 'zod';

export const VOICE_ROOM_PASSWORD_LENGTH = 6;

/** Stands in paths, so it may hold nothing that leads out of its segment. */
export const voiceRoomIdSchema = z
  .string()
  .regex(/^[^/\\?#%]+$/)
  .refine((id) => id !== '.' && id !== '..');

/** Party rooms and live rooms lock alike. */
export const voiceRoomPasswordSchema = z.string().regex(/^[0-9]{6}$/);

export const VOICE_ROOM_ACCESS_ERROR_CODES = {
  REQUESTER_BLOCKED_HOST: 'VOICE_ROOM_REQUESTER_BLOCKED_HOST',
  HOST_BLOCKED_REQUESTER: 'VOICE_ROOM_HOST_BLOCKED_REQUESTER',
  INCORRECT: 'VOICE_ROOM_PASSWORD_INCORRECT',
} as const;
