/*
 * Schemas for one operator command on a live room, from request to answer. The action field
 * selects the shape of the request body. The claims repeat the action, session and request id and
 * add the account, guild, room, a hash of the body and a time span. The response carries the same
 * request id, so that an answer can be matched to its command.
 */
import { z } from 'zod';
import { countSchema, trimmedText, utcDateTimeSchema } from '../../common';
import { liveUntrimmedIdSchema, liveUntrimmedTextIdSchema } from '../ids';

// An operator closes a live room for a guild, or takes down one of its messages.

export const mcnLiveRoomCommandActionSchema = z.enum(['force_close', 'hide_message', 'restore_message']);
export type McnLiveRoomCommandAction = z.infer<typeof mcnLiveRoomCommandActionSchema>;

const command = { requestId: z.uuid(), sessionId: liveUntrimmedIdSchema };
const messageCommand = { ...command, messageId: liveUntrimmedTextIdSchema };

/**
 * The action is read first and picks one strict shape, so a force_close with a messageId is
 * refused rather than stripped. The reason is measured after trimming: ' no ' counts as two
 * characters and falls short of three.
 */
export const mcnLiveRoomCommandRequestSchema = z.discriminatedUnion('action', [
  z.strictObject({ action: z.literal('force_close'), ...command, reason: trimmedText(3, 500) }),
  z.strictObject({ action: z.literal('hide_message'), ...messageCommand }),
  z.strictObject({ action: z.literal('restore_message'), ...messageCommand }),
]);
export type McnLiveRoomCommandRequest = z.infer<typeof mcnLiveRoomCommandRequestSchema>;

/**
 * Takes hex digits in either case, unlike bodySha256 below, which has no i flag and refuses a
 * digest in capitals.
 */
const accountIdSchema = z.string().regex(/^[0-9a-f]{24}$/i);

/** What authorises one command. */
export const mcnLiveRoomCommandClaimsSchema = z.strictObject({
  version: z.literal(1),
  principal: z.literal('mcn'),
  accountId: accountIdSchema,
  guildId: accountIdSchema,
  authSessionId: z.string().min(1).max(256),
  roomId: liveUntrimmedIdSchema,
  sessionId: liveUntrimmedIdSchema,
  action: mcnLiveRoomCommandActionSchema,
  requestId: z.uuid(),
  /** Of the command's body. */
  bodySha256: z.string().regex(/^[0-9a-f]{64}$/),
  issuedAt: countSchema,
  expiresAt: countSchema,
});
export type McnLiveRoomCommandClaims = z.infer<typeof mcnLiveRoomCommandClaimsSchema>;

/**
 * Both statuses mean that the command is in effect, so 'already_applied' is to be handled as a
 * success.
 */
export const mcnLiveRoomCommandResponseSchema = z.strictObject({
  roomId: liveUntrimmedIdSchema,
  sessionId: liveUntrimmedIdSchema,
  requestId: z.uuid(),
  action: mcnLiveRoomCommandActionSchema,
  status: z.enum(['applied', 'already_applied']),
  completedAt: utcDateTimeSchema,
});
export type McnLiveRoomCommandResponse = z.infer<typeof mcnLiveRoomCommandResponseSchema>;

export const mcnLiveRoomCommandErrorCodeSchema = z.enum([
  'MCN_COMMAND_INVALID',
  'MCN_COMMAND_UNAUTHENTICATED',
  'MCN_COMMAND_FORBIDDEN',
  'MCN_COMMAND_SESSION_STALE',
  'MCN_COMMAND_NOT_FOUND',
  'MCN_COMMAND_CONFLICT',
  'MCN_COMMAND_IN_PROGRESS',
  'MCN_COMMAND_UNAVAILABLE',
]);
