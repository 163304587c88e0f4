import { z } from 'zod';
import { nonEmptyTextSchema } from '../common';
import { voiceRoomSnapshotSchema } from './room';

/** Whoever needs the group chat checks that it is "tencent": an older client's room has another. */
const provider = z.string().optional();
const chatUserId = nonEmptyTextSchema.optional();

export const voiceRoomChatCredentialsSchema = z.object({
  provider,
  sdkAppId: z.int(),
  userId: nonEmptyTextSchema,
  userSig: nonEmptyTextSchema,
  /** Unix time in seconds. */
  expiresAt: z.int().optional(),
});
export type VoiceRoomChatCredentials = z.infer<typeof voiceRoomChatCredentialsSchema>;

export const voiceRoomChatAccessSchema = z.discriminatedUnion('status', [
  z.object({
    status: z.literal('ready'),
    provider,
    chatRoomId: nonEmptyTextSchema,
    /** The id that seats, presence and the host have too. */
    chatUserId: nonEmptyTextSchema,
    conversationId: nonEmptyTextSchema,
    credentials: voiceRoomChatCredentialsSchema,
    canSend: z.boolean(),
  }),
  /** The group is there, but the user can't join it yet. */
  z.object({ status: z.literal('deferred'), provider, chatRoomId: nonEmptyTextSchema, chatUserId }),
  /** There is no group yet. */
  z.object({ status: z.literal('pending'), provider, chatUserId }),
]);
export type VoiceRoomChatAccess = z.infer<typeof voiceRoomChatAccessSchema>;

/** What a user needs to be in the room: the answer to entering, joining, reopening and taking a seat. */
export const voiceRoomJoinEnvelopeSchema = z.object({
  appId: nonEmptyTextSchema,
  selfRtcUid: z.int(),
  rtcRole: z.enum(['broadcaster', 'audience']),
  rtcToken: nonEmptyTextSchema,
  expiresInSeconds: z.number().positive(),
  chat: voiceRoomChatAccessSchema,
  snapshot: voiceRoomSnapshotSchema,
});
export type VoiceRoomJoinEnvelope = z.infer<typeof voiceRoomJoinEnvelopeSchema>;
