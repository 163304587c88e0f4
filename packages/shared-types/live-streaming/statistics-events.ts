/*
 * Checks the events that a client reports for a live session's statistics, and the receipt for
 * them.
 */
import { z } from 'zod';
import { liveUntrimmedTextIdSchema } from './ids';

/**
 * `entryKind` is not tied to `kind`, so a `host_entered` without it passes too.
 */
export const liveRoomStatisticsEventRequestSchema = z.strictObject({
  sessionId: liveUntrimmedTextIdSchema,
  /** A resent event keeps it. */
  requestId: z.uuid(),
  kind: z.enum(['host_entered', 'before_end']),
  entryKind: z.enum(['initial', 'reentry']).optional(),
});
export type LiveRoomStatisticsEventRequest = z.infer<typeof liveRoomStatisticsEventRequestSchema>;

export const liveRoomStatisticsEventResponseSchema = z.object({
  roomId: liveUntrimmedTextIdSchema,
  sessionId: liveUntrimmedTextIdSchema,
  accepted: z.literal(true),
});
export type LiveRoomStatisticsEventResponse = z.infer<typeof liveRoomStatisticsEventResponseSchema>;
