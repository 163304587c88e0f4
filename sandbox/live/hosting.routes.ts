/*
 * Carries a host's broadcast over HTTP: ask to start, confirm what the SDK did, send heartbeats,
 * end. The start answer holds the room, session and operation IDs that the confirmation must send
 * back; heartbeat and end need the room and its session. The handlers check who is asking and
 * whether the IDs fit, while the changes of state happen in the hosting and rooms modules.
 */
import {
  liveRoomBusinessCapabilitiesResponseSchema,
  liveRoomEndRequestSchema,
  liveRoomHeartbeatRequestSchema,
  liveRoomHeartbeatResponseSchema,
  liveRoomOperationResponseSchema,
  liveRoomSnapshotSchema,
  liveRoomStartConfirmationRequestSchema,
  liveRoomStartIntentRequestSchema,
  liveRoomStartIntentResponseSchema,
} from '@orlavo/shared-types/live-streaming';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { checkPictures } from '../media';
import { LEASE_MS, operationOf, reportSdkResult, snapshotOf, startRoom } from './hosting';
import { refuseLive } from './refusal';
import { isHostOf } from './room';
import { endRoom, hostedLiveRoom, knownLiveRoom, liveRooms } from './rooms';
import { capabilitiesOf } from './session/access';

export default function liveHostingRoutes({ api, store, clock, signedIn }: Sandbox) {
  api.get('/live-streaming/business-capabilities', (c) => {
    const { enabled, canBroadcast } = capabilitiesOf(store, signedIn(c));
    return reply(c, liveRoomBusinessCapabilitiesResponseSchema, {
      route: 'tencent',
      available: enabled,
      canCreate: canBroadcast,
      canView: enabled,
      mediaModes: ['video', 'voice'],
      accessTypes: ['public', 'private'],
    });
  });

  api.post('/live-streaming/start-intents', async (c) => {
    const host = signedIn(c);
    const intent = await read(c, liveRoomStartIntentRequestSchema);
    checkPictures(intent.coverUrl);
    const room = startRoom(store, host, intent);
    return reply(c, liveRoomStartIntentResponseSchema, operationOf(room, room.startOperationId));
  });

  // Looks through the rooms that the caller hosts, so another person's operation gets the same 404
  // as an unknown one. One room answers to two IDs, that of its start and that of its end.
  api.get('/live-streaming/operations/:id', (c) => {
    const person = signedIn(c);
    const id = c.req.param('id');
    const room = store
      .get(liveRooms)
      .find((one) => isHostOf(one, person) && [one.startOperationId, one.endOperationId].includes(id));
    if (!room) throw refuseLive(404, 'LIVE_ROOM_NOT_FOUND', 'There is no such operation.');
    return reply(c, liveRoomOperationResponseSchema, operationOf(room, id));
  });

  api.get('/live-streaming/rooms/:roomId', (c) => {
    signedIn(c);
    return reply(c, liveRoomSnapshotSchema, snapshotOf(knownLiveRoom(store, c.req.param('roomId'))));
  });

  api.post('/live-streaming/rooms/:roomId/start-confirmation', async (c) => {
    const host = signedIn(c);
    const { sessionId, operationId, sdkResult } = await read(c, liveRoomStartConfirmationRequestSchema);
    const room = hostedLiveRoom(store, host, c.req.param('roomId'), sessionId);
    // The session alone isn't enough: the confirmation must also name the operation that began it.
    if (operationId !== room.startOperationId)
      throw refuseLive(409, 'LIVE_ROOM_SESSION_STALE', 'This is not the start of this session.');
    // A report that comes after the room has left "preparing" changes nothing, and the host still
    // gets the snapshot, with the status as it now is.
    reportSdkResult(store, room, sdkResult);
    return reply(c, liveRoomSnapshotSchema, snapshotOf(room));
  });

  api.post('/live-streaming/rooms/:roomId/heartbeat', async (c) => {
    const host = signedIn(c);
    const { sessionId } = await read(c, liveRoomHeartbeatRequestSchema);
    const room = hostedLiveRoom(store, host, c.req.param('roomId'), sessionId);
    // Must be performance.now(), since the lease is measured against it and not against the
    // sandbox's clock.
    room.heardAtMs = performance.now();
    // A room that is already over still gets an answer, with a null lease, so the host's app can
    // learn of the end from its next heartbeat.
    return reply(c, liveRoomHeartbeatResponseSchema, {
      status: room.status,
      version: room.version,
      leaseExpiresAt: room.status === 'live' ? clock.iso(LEASE_MS) : null,
    });
  });

  api.post('/live-streaming/rooms/:roomId/end', async (c) => {
    const host = signedIn(c);
    const { sessionId } = await read(c, liveRoomEndRequestSchema);
    const room = hostedLiveRoom(store, host, c.req.param('roomId'), sessionId);
    endRoom(store, room);
    return reply(c, liveRoomSnapshotSchema, snapshotOf(room));
  });
}
