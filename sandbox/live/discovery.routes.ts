/*
 * Lets a signed-in viewer page through the open rooms and learn which of two kinds a room ID
 * belongs to. The list is built afresh for each request, then filtered and cut, so the cursor is
 * the ID of the last room seen, not a position.
 */
import {
  liveRoomDiscoveryQuerySchema,
  liveRoomDiscoveryResponseSchema,
  liveRoomRouteResponseSchema,
} from '@orlavo/shared-types/live-streaming';
import { readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { findRoom } from '../voice-rooms/rooms';
import { roomsFor } from './discovery';
import { refuseLive } from './refusal';
import { knownLiveRoom } from './rooms';

export default function liveDiscoveryRoutes({ api, store, signedIn }: Sandbox) {
  api.get('/live-streaming/discovery', (c) => {
    const viewer = signedIn(c);
    const { limit, cursor, category, mediaMode } = readQuery(c, liveRoomDiscoveryQuerySchema);
    const found = roomsFor(store, viewer)
      .filter((room) => !category || room.category === category)
      .filter((room) => !mediaMode || room.mediaMode === mediaMode);
    // Without a cursor this is -1 and the page begins at 0. With five rooms, a limit of 2 and the
    // second room as cursor, the page is slice(2, 4), and 5 > 4 makes the fourth room the next
    // cursor.
    const last = found.findIndex(({ roomId }) => roomId === cursor);
    // A room that has left the filtered list marks no place to go on from.
    if (cursor && last < 0) throw refuseLive(409, 'LIVE_ROOM_CURSOR_EXPIRED', 'Begin again.');
    const items = found.slice(last + 1, last + 1 + limit);
    const nextCursor = found.length > last + 1 + limit ? (items.at(-1)?.roomId ?? null) : null;
    return reply(c, liveRoomDiscoveryResponseSchema, { items, nextCursor });
  });

  api.get('/live-streaming/room-routes/:roomId', (c) => {
    signedIn(c);
    const roomId = c.req.param('roomId');
    const party = findRoom(store, roomId);
    if (party) {
      const route = { roomId, sessionId: null, joinable: party.isOpen };
      return reply(c, liveRoomRouteResponseSchema, { ...route, businessDomain: 'legacy_voice_room' });
    }
    const { sessionId, status, mediaMode } = knownLiveRoom(store, roomId);
    return reply(c, liveRoomRouteResponseSchema, {
      businessDomain: 'live_streaming',
      roomId,
      sessionId,
      joinable: status === 'live',
      mediaMode,
    });
  });
}
