/*
 * Describes the list of rooms to browse and the answer that tells which system a single room
 * belongs to. Both answers are told apart by businessDomain: a 'live_streaming' room has a session
 * id, while a 'legacy_voice_room' has null in its place. Code that checks the domain first can
 * therefore rely on the session.
 */
import { z } from 'zod';
import { countSchema, nonEmptyTextSchema, numberLikeSchema } from '../common';
import { liveIdSchema } from './ids';
import { liveRoomAccessTypeSchema, liveRoomCategorySchema, liveRoomMediaModeSchema } from './room';

/**
 * An absent limit becomes 20, but 0 or 51 is refused and not moved into range. The cursor may be
 * left out but not null, so a null nextCursor must not be sent back as it is.
 */
export const liveRoomDiscoveryQuerySchema = z.strictObject({
  mediaMode: liveRoomMediaModeSchema.optional(),
  category: liveRoomCategorySchema.optional(),
  limit: numberLikeSchema.int().min(1).max(50).default(20),
  cursor: z.string().min(1).max(1024).optional(),
});
export type LiveRoomDiscoveryQuery = z.infer<typeof liveRoomDiscoveryQuerySchema>;

/**
 * category is any string here, though the query accepts only known ones, so an unfamiliar category
 * doesn't make the whole page fail. Score and audience may each be null and need a check before
 * use.
 */
const listed = {
  roomId: nonEmptyTextSchema,
  host: z.object({ userId: nonEmptyTextSchema, displayName: z.string(), avatarUrl: z.string().nullable() }),
  title: z.string(),
  category: z.string(),
  coverUrl: z.string().nullable(),
  mediaMode: liveRoomMediaModeSchema,
  accessType: liveRoomAccessTypeSchema,
  metrics: z.object({
    available: z.boolean(),
    hotScore: z.number().min(0).nullable(),
    audienceCount: countSchema.nullable(),
  }),
};

/** A party room, or a live room with its session. */
export const liveRoomDiscoveryItemSchema = z.discriminatedUnion('businessDomain', [
  z.object({ ...listed, businessDomain: z.literal('legacy_voice_room'), sessionId: z.null() }),
  z.object({ ...listed, businessDomain: z.literal('live_streaming'), sessionId: liveIdSchema }),
]);
export type LiveRoomDiscoveryItem = z.infer<typeof liveRoomDiscoveryItemSchema>;

export const liveRoomDiscoveryResponseSchema = z.object({
  items: z.array(liveRoomDiscoveryItemSchema),
  nextCursor: z.string().nullable(),
});
export type LiveRoomDiscoveryResponse = z.infer<typeof liveRoomDiscoveryResponseSchema>;

/**
 * joinable is reported apart from the domain: a room can be found and still not be open to enter.
 */
const routed = { roomId: liveIdSchema, joinable: z.boolean() };

/** Which system of rooms holds a room. */
export const liveRoomRouteResponseSchema = z.discriminatedUnion('businessDomain', [
  z.object({ ...routed, businessDomain: z.literal('legacy_voice_room'), sessionId: z.null() }),
  z.object({
    ...routed,
    businessDomain: z.literal('live_streaming'),
    sessionId: liveIdSchema,
    mediaMode: liveRoomMediaModeSchema.optional(),
  }),
]);
export type LiveRoomRouteResponse = z.infer<typeof liveRoomRouteResponseSchema>;
