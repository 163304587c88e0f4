/*
 * Lets viewers into a live room and gives them what they see around the video: the audience
 * display, the captions and which messages are hidden. The requests name the session and pass
 * checkMayWatch before anything is answered. Captions take a second path: the host's spoken lines
 * arrive through a topic, are kept on the room, and are read from there when a viewer asks.
 */
import {
  liveAudienceDisplayResponseSchema,
  liveRoomAdmissionRequestSchema,
  liveRoomAdmissionResponseSchema,
  liveRoomCaptionsResponseSchema,
  liveRoomMessageVisibilityRequestSchema,
  liveRoomMessageVisibilityResponseSchema,
} from '@orlavo/shared-types/live-streaming';
import type { Context } from 'hono';
import { lineSpoken } from '../../cast/speech';
import { read, reply } from '../../contract';
import type { Sandbox } from '../../domain';
import { newId } from '../../people/people';
import { bindingOf, isHostOf, voiceConfigOf } from '../room';
import { knownSession, liveRoomOf } from '../rooms';
import { checkMayWatch } from './admission';

const DISPLAY_LASTS_MS = 30_000;
const CAPTION_STAYS_MS = 5000;
const CAPTION_LIMIT = 500;

export default function liveViewingRoutes({ api, store, clock, signedIn }: Sandbox) {
  async function watchedRoom(c: Context) {
    const person = signedIn(c);
    const { sessionId, password } = await read(c, liveRoomAdmissionRequestSchema);
    const room = knownSession(store, c.req.param('roomId'), sessionId);
    checkMayWatch(store, room, person, password);
    return { room, person, names: { roomId: room.roomId, sessionId } };
  }

  api.post('/live-streaming/rooms/:roomId/admissions', async (c) => {
    const { room, person, names } = await watchedRoom(c);
    // Reached only after the check has passed. This is the mark that isAdmitted looks for, and
    // putOut takes it away again.
    room.admitted.add(person.id);
    return reply(c, liveRoomAdmissionResponseSchema, {
      ...names,
      status: 'live',
      version: room.version,
      role: isHostOf(room, person) ? 'host' : 'audience',
      binding: bindingOf(room),
      mediaMode: room.mediaMode,
      voiceConfig: voiceConfigOf(room),
      sourceClient: 'mobile',
      coGuestEnabled: true,
      captionsEnabled: room.hasCaptions,
    });
  });

  // The names shown are the room's robots; real viewers aren't listed here.
  api.post('/live-streaming/rooms/:roomId/audience-display', async (c) => {
    const { room, names } = await watchedRoom(c);
    return reply(c, liveAudienceDisplayResponseSchema, {
      ...names,
      expiresAt: clock.iso(DISPLAY_LASTS_MS),
      audiences: room.robots.map(({ id, name, avatarUrl }) => ({
        providerUserId: id,
        displayName: name,
        avatarUrl,
      })),
    });
  });

  api.post('/live-streaming/rooms/:roomId/captions', async (c) => {
    const { room, names } = await watchedRoom(c);
    // Nothing clears an old caption, so its expiry is compared with the clock on every read.
    const isCurrent = room.caption && Date.parse(room.caption.expiresAt) > clock.now();
    const caption = isCurrent ? room.caption : null;
    return reply(c, liveRoomCaptionsResponseSchema, { ...names, enabled: room.hasCaptions, caption });
  });

  lineSpoken.on(store, ({ channel, person, line }) => {
    const room = liveRoomOf(store, channel);
    // Lines from guests, and from rooms without captions, are dropped. A new line replaces the one
    // before, even if that has not expired.
    if (!room?.hasCaptions || !isHostOf(room, person)) return;
    room.caption = {
      id: newId(),
      text: line.text.slice(0, CAPTION_LIMIT),
      language: line.language,
      expiresAt: clock.iso(line.lengthMs + CAPTION_STAYS_MS),
    };
  });

  api.post('/live-streaming/rooms/:roomId/messages/visibility', async (c) => {
    const person = signedIn(c);
    // Reads its own schema because the body also carries message ids, so it repeats the steps of
    // watchedRoom.
    const { sessionId, messageIds, password } = await read(c, liveRoomMessageVisibilityRequestSchema);
    const room = knownSession(store, c.req.param('roomId'), sessionId);
    checkMayWatch(store, room, person, password);
    return reply(c, liveRoomMessageVisibilityResponseSchema, {
      roomId: room.roomId,
      sessionId,
      hiddenMessageIds: messageIds.filter((id) => room.messages.get(id)?.isHidden),
    });
  });
}
