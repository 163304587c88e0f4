/*
 * Posts a room's password to the server and gives back the checked answer. Room id and password
 * are parsed first, so a malformed one rejects the promise before anything is sent.
 */
import {
  verifyVoiceRoomAccessRequestSchema,
  verifyVoiceRoomAccessResponseSchema,
  voiceRoomIdSchema,
} from '@orlavo/shared-types/voice-room';
import { apiPath, apiPost, buildApiUrl } from '@/services/api';

export const verifyVoiceRoomAccess = async (roomId: string, password: string) =>
  verifyVoiceRoomAccessResponseSchema.parse(
    await apiPost(
      buildApiUrl(apiPath`/voice-rooms/${voiceRoomIdSchema.parse(roomId)}/access/verify`),
      verifyVoiceRoomAccessRequestSchema.parse({ password }),
    ),
  );
