/*
 * Answers two questions about a room: whether it is live, and which part of the app should open
 * it. Both handlers call signedIn before they look anything up.
 */
import type { Sandbox } from '../domain';
import { Refusal } from '../refusal';
import { findRoom } from '../voice-rooms/rooms';
import { rooms } from './rooms';

export default function roomRoutes({ api, store, signedIn }: Sandbox) {
  api.get('/live-streaming/rooms/:roomId', (c) => {
    signedIn(c);
    const room = store.get(rooms).find(({ roomId }) => roomId === c.req.param('roomId'));
    if (!room) throw new Refusal(404, 'LIVE_ROOM_NOT_FOUND', 'There is no such room.');
    return c.json({ roomId: room.roomId, status: room.isOpen ? 'live' : 'ended' });
  });

  api.get('/live-streaming/room-routes/:roomId', (c) => {
    signedIn(c);
    const roomId = c.req.param('roomId');
    // Live rooms come first, so an id found on both lists is treated as live streaming.
    const live = store.get(rooms).find((room) => room.roomId === roomId);
    if (live) {
      const { sessionId, isOpen } = live;
      return c.json({ roomId, sessionId, joinable: isOpen, businessDomain: 'live_streaming' });
    }
    // A voice room has no sessionId in its answer; businessDomain tells the two kinds apart.
    const party = findRoom(store, roomId);
    if (!party) throw new Refusal(404, 'LIVE_ROOM_NOT_FOUND', 'There is no such room.');
    return c.json({ roomId, joinable: party.isOpen, businessDomain: 'legacy_voice_room' });
  });
}
