/*
 * Serves the three steps of a viewer's engagement with a live room: enter to get a lease,
 * heartbeat to report playback on it, release to give it back. The shared helper finds the person,
 * the parsed body and the room of that session, and the lease functions do the rest. Enter and
 * release go through once under the request's id, while heartbeats rely on the lease's own
 * sequence.
 */
import {
  liveRoomEngagementEnterRequestSchema,
  liveRoomEngagementEnterResponseSchema,
  liveRoomEngagementHeartbeatRequestSchema,
  liveRoomEngagementHeartbeatResponseSchema,
  liveRoomEngagementReleaseRequestSchema,
  liveRoomEngagementReleaseResponseSchema,
} from '@orlavo/shared-types/live-streaming';
import type { Context } from 'hono';
import type { z } from 'zod';
import { read, reply } from '../../contract';
import type { Sandbox } from '../../domain';
import { once } from '../../store';
import { knownSession } from '../rooms';
import { checkMayWatch } from './admission';
import { beatEngagement, enterEngagement, heldLease, releaseEngagement } from './engagement';

export default function liveEngagementRoutes({ api, store, signedIn }: Sandbox) {
  async function ask<S extends z.ZodType<{ sessionId: string; password?: string }>>(c: Context, schema: S) {
    const person = signedIn(c);
    const request = await read(c, schema);
    const room = knownSession(store, c.req.param('roomId'), request.sessionId);
    return { person, request, room };
  }

  api.post('/live-streaming/rooms/:roomId/engagement/enter', async (c) => {
    const { person, request, room } = await ask(c, liveRoomEngagementEnterRequestSchema);
    // Stands outside once, so a repeated enter has to pass the block and password checks again.
    checkMayWatch(store, room, person, request.password);
    const key = `live-engagement ${person.id} ${request.requestId}`;
    const receipt = await once(store, key, () => enterEngagement(store, room, person, request));
    return reply(c, liveRoomEngagementEnterResponseSchema, receipt);
  });

  api.post('/live-streaming/rooms/:roomId/engagement/heartbeat', async (c) => {
    const { person, request, room } = await ask(c, liveRoomEngagementHeartbeatRequestSchema);
    checkMayWatch(store, room, person, request.password);
    const lease = heldLease(store, person, room, request.leaseId);
    return reply(c, liveRoomEngagementHeartbeatResponseSchema, beatEngagement(store, lease, request));
  });

  // Asks for no right to watch, so a viewer can still give the lease back after the live has ended
  // or the host has blocked them.
  api.post('/live-streaming/rooms/:roomId/engagement/release', async (c) => {
    const { person, request, room } = await ask(c, liveRoomEngagementReleaseRequestSchema);
    const key = `live-engagement ${person.id} ${request.requestId}`;
    // The lease is looked up inside the callback because a released lease no longer counts as
    // held: looked up outside, a repeat would be refused as stale.
    const release = () => releaseEngagement(heldLease(store, person, room, request.leaseId));
    return reply(c, liveRoomEngagementReleaseResponseSchema, await once(store, key, release));
  });
}
