/*
 * Takes what a host's app reports about its own room, and the host's orders to block or remove
 * somebody. Each request passes the same check of person, body and session before its handler
 * changes the stored LiveRoom in place. Reports can be repeated: an event or message whose id is
 * already stored is not stored again.
 */
import {
  liveRoomBlockRequestSchema,
  liveRoomBlockResponseSchema,
  liveRoomMemberRemovalRequestSchema,
  liveRoomMemberRemovalResponseSchema,
  liveRoomMessageBatchResponseSchema,
  liveRoomMessageBatchSchema,
  liveRoomStatisticsEventRequestSchema,
  liveRoomStatisticsEventResponseSchema,
} from '@orlavo/shared-types/live-streaming';
import type { Context } from 'hono';
import type { z } from 'zod';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { personById } from '../people/people';
import { Refusal } from '../refusal';
import { block } from '../safety/blocks';
import { hostedLiveRoom } from './rooms';
import { putOut } from './viewing/admission';

/** What the host's app tells the server about the room, and asks it to do. */
export default function liveManagementRoutes({ api, store, signedIn }: Sandbox) {
  // The body's sessionId is compared with the room's latest session, so a late report about an
  // earlier live gets a 409 and doesn't land in the new one.
  async function ownRoom<S extends z.ZodType<{ sessionId: string }>>(c: Context, schema: S) {
    const host = signedIn(c);
    const request = await read(c, schema);
    return { host, request, room: hostedLiveRoom(store, host, c.req.param('roomId'), request.sessionId) };
  }

  api.post('/live-streaming/rooms/:roomId/statistics-events', async (c) => {
    const { request, room } = await ownRoom(c, liveRoomStatisticsEventRequestSchema);
    // A repeated requestId is skipped, yet answered just like a new one.
    if (!room.events.some(({ requestId }) => requestId === request.requestId)) room.events.push(request);
    const { roomId, sessionId } = room;
    return reply(c, liveRoomStatisticsEventResponseSchema, { roomId, sessionId, accepted: true });
  });

  api.post('/live-streaming/rooms/:roomId/messages', async (c) => {
    const { request, room } = await ownRoom(c, liveRoomMessageBatchSchema);
    // Leaving out known messages also keeps isHidden on one that moderation has taken down. With
    // m1 stored, a batch of m1 and m2 answers accepted: 1.
    const fresh = request.messages.filter(({ messageId }) => !room.messages.has(messageId));
    for (const message of fresh) room.messages.set(message.messageId, { ...message, isHidden: false });
    return reply(c, liveRoomMessageBatchResponseSchema, { accepted: fresh.length });
  });

  api.post('/live-streaming/rooms/:roomId/management/blacklist/block', async (c) => {
    const { host, request, room } = await ownRoom(c, liveRoomBlockRequestSchema);
    const target = personById(store, request.targetUserId);
    // An unknown id and the host's own id get the same 404.
    if (!target || target === host) throw new Refusal(404, 'NOT_FOUND', 'There is nobody to block.');
    block(store, host.id, target.id);
    putOut(store, room, target);
    return reply(c, liveRoomBlockResponseSchema, { userId: target.id, blocked: true, syncStatus: 'synced' });
  });

  api.post('/live-streaming/rooms/:roomId/management/member-removals', async (c) => {
    const { request, room } = await ownRoom(c, liveRoomMemberRemovalRequestSchema);
    const providerUserId = request.targetProviderUserId;
    // Has to be looked up before the filter below drops the id. For anyone who isn't among the
    // robots nothing changes, and the status is 'not_robot'.
    const robot = room.robots.some(({ id }) => id === providerUserId);
    room.robots = room.robots.filter(({ id }) => id !== providerUserId);
    return reply(c, liveRoomMemberRemovalResponseSchema, {
      providerUserId,
      robot,
      status: robot ? 'requested' : 'not_robot',
    });
  });
}
