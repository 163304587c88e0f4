import type { Sandbox } from '../domain';
import { Refusal } from '../refusal';
import { rooms } from './rooms';

export default function roomRoutes({ api, store, signedIn }: Sandbox) {
  api.get('/voice-rooms/by-ids', (c) => {
    signedIn(c);
    const ids = c.req.query('ids')?.split(',') ?? [];
    const found = store.get(rooms).filter(({ roomId, sessionId }) => !sessionId && ids.includes(roomId));
    return c.json({
      rooms: found.map(({ roomId, isOpen, hotScore }) => ({
        room: { roomId, status: isOpen ? 'open' : 'closed' },
        hotScore,
      })),
    });
  });

  api.get('/live-streaming/rooms/:roomId', (c) => {
    signedIn(c);
    const room = store
      .get(rooms)
      .find(({ roomId, sessionId }) => sessionId && roomId === c.req.param('roomId'));
    if (!room) throw new Refusal(404, 'LIVE_ROOM_NOT_FOUND', 'There is no such room.');
    return c.json({ roomId: room.roomId, status: room.isOpen ? 'live' : 'ended' });
  });

  api.get('/live-streaming/room-routes/:roomId', (c) => {
    signedIn(c);
    const room = store.get(rooms).find(({ roomId }) => roomId === c.req.param('roomId'));
    if (!room) throw new Refusal(404, 'LIVE_ROOM_NOT_FOUND', 'There is no such room.');
    const { roomId, sessionId, isOpen } = room;
    return c.json({
      roomId,
      sessionId,
      joinable: isOpen,
      businessDomain: sessionId ? 'live_streaming' : 'legacy_voice_room',
    });
  });
}
