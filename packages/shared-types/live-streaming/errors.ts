/*
 * Lists the error codes of live rooms and the body in which they are sent. A code outside the list
 * makes the body fail to parse, so a new code has to be added here before clients can read it. The
 * reasons for a denied entry reuse the constants of voice rooms, which keeps both in step.
 */
import { z } from 'zod';
import { VOICE_ROOM_ACCESS_ERROR_CODES } from '../voice-room/access';

export const liveRoomErrorCodeSchema = z.enum([
  'ROBOT_UNAVAILABLE',
  'ROBOT_CAPACITY_EXCEEDED',
  'ROBOT_REVISION_CONFLICT',
  'LIVE_ROOM_ACCESS_DENIED',
  'LIVE_ROOM_UNSUPPORTED_MODE',
  'LIVE_ROOM_NOT_FOUND',
  'LIVE_ROOM_NOT_JOINABLE',
  'LIVE_ROOM_NOT_HOST',
  'LIVE_ROOM_SESSION_STALE',
  'LIVE_ROOM_ACTIVE_SESSION_EXISTS',
  'LIVE_ROOM_IDEMPOTENCY_CONFLICT',
  'LIVE_ROOM_UNAVAILABLE',
  'LIVE_ROOM_CURSOR_EXPIRED',
  'LIVE_ROOM_ROUTE_AMBIGUOUS',
  'LIVE_ROOM_PASSWORD_REQUIRED',
  'LIVE_ROOM_PASSWORD_INVALID',
]);
export type LiveRoomErrorCode = z.infer<typeof liveRoomErrorCodeSchema>;

/** Who has blocked whom, when that is why somebody may not enter. */
export const liveRoomAccessDeniedReasonCodeSchema = z.enum([
  VOICE_ROOM_ACCESS_ERROR_CODES.REQUESTER_BLOCKED_HOST,
  VOICE_ROOM_ACCESS_ERROR_CODES.HOST_BLOCKED_REQUESTER,
]);
export type LiveRoomAccessDeniedReasonCode = z.infer<typeof liveRoomAccessDeniedReasonCodeSchema>;

/**
 * reasonCode is optional and isn't tied to a particular code by the schema, so a reader must cope
 * with its absence even when access is denied.
 */
export const liveRoomErrorResponseSchema = z.object({
  statusCode: z.int(),
  code: liveRoomErrorCodeSchema,
  message: z.string(),
  reasonCode: liveRoomAccessDeniedReasonCodeSchema.optional(),
});
export type LiveRoomErrorResponse = z.infer<typeof liveRoomErrorResponseSchema>;
