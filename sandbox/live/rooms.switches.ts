import { randomUUID } from 'node:crypto';
import {
  LIVE_ROOM_VIOLATION_ALERT_BUSINESS_ID,
  type LiveRoomViolationAlert,
  liveRoomViolationAlertSchema,
} from '@orlavo/shared-types/live-streaming';
import { actAs } from '../cast/actor';
import type { Sandbox } from '../domain';
import { post } from '../live-hub/chat';
import { roomWith } from '../live-hub/room';
import { FRIENDS } from '../people/friends';
import { knownPerson, personById } from '../people/people';
import { contributionsTo } from './boards/support';
import { LEASE_MS, reportSdkResult, startRoom } from './hosting';
import { refuseLive } from './refusal';
import { bindingOf, liveIdOf, newLiveRoom } from './room';
import { endRoom, knownLiveRoom, liveRooms } from './rooms';
import { audienceCountOf, viewersHere } from './viewing/audience';

export default function liveRoomSwitches({ store }: Sandbox) {
  const roomNamed = (roomId: string) => knownLiveRoom(store, roomId);
  return {
    /** The live sessions of a host, the newest first, as the server knows them. */
    livesOf(phoneNumber: string) {
      const host = knownPerson(store, phoneNumber);
      return store
        .get(liveRooms)
        .filter((room) => room.host === host)
        .map((room) => ({
          roomId: room.roomId,
          sessionId: room.sessionId,
          title: room.title,
          status: room.status,
          sdkResult: room.sdkResult,
          audienceCount: audienceCountOf(room),
          viewers: viewersHere(room).map(({ name }) => name),
          events: room.events,
          messages: [...room.messages.values()].map(({ text }) => text),
          contributions: contributionsTo(store, room),
        }));
    },
    /** Puts them on air with a public video room, without a window of their own. */
    goLive(phoneNumber: string) {
      const host = knownPerson(store, phoneNumber);
      const room = startRoom(store, host, {
        idempotencyKey: randomUUID(),
        title: 'Tea',
        category: 'life',
        coverUrl: null,
        mediaMode: 'video',
        accessType: 'public',
      });
      const liveInfo = { liveID: liveIdOf(room), seatLayoutTemplateID: 600 };
      actAs(store, host).call('createLive', { liveInfo });
      reportSdkResult(store, room, 'started');
      return room;
    },
    /** Lets them in, as entering the room's page does. */
    admitToLive(roomId: string, phoneNumber: string) {
      roomNamed(roomId).admitted.add(knownPerson(store, phoneNumber).id);
    },
    /** As if the operators had closed it. */
    endLive: (roomId: string) => endRoom(store, roomNamed(roomId)),
    /** Ends it, and the same host goes live in it again. */
    restartLive(roomId: string) {
      const { host, title, category, coverUrl, mediaMode, accessType, password, isCast } = roomNamed(roomId);
      endRoom(store, roomNamed(roomId));
      const terms = { host, title, category, coverUrl, mediaMode, accessType, password, isCast };
      const startedAt = store.clock.iso();
      store.get(liveRooms).unshift(newLiveRoom(store, { ...terms, roomId, status: 'live', startedAt }));
    },
    /** The host's heartbeats have stopped long ago: the room ends within seconds. */
    ageLive(roomId: string) {
      roomNamed(roomId).heardAtMs -= LEASE_MS;
    },
    /** So many seeded people are on display in the audience. The SDK doesn't know them. */
    sendViewers(roomId: string, count: number) {
      roomNamed(roomId).robots = FRIENDS.slice(0, count).flatMap(({ id }) => personById(store, id) ?? []);
    },
    /** The content monitoring warns a host in their room. */
    warnHost(phoneNumber: string, content: Partial<LiveRoomViolationAlert['content']> = {}) {
      const host = knownPerson(store, phoneNumber);
      const hubRoom = roomWith(store, host.id);
      if (!hubRoom) throw refuseLive(404, 'LIVE_ROOM_NOT_FOUND', 'They are in no live room.');
      const { roomId, sessionId } = hubRoom.record;
      const { monitorMessageUserId = '', providerRoomId, sdkAppId } = bindingOf(hubRoom.record);
      const alert = liveRoomViolationAlertSchema.parse({
        version: '1.0',
        messageSource: 'live_background',
        messageType: 'violation_alert',
        content: {
          violationType: 'Advertising',
          violationTime: store.clock.iso(),
          violationContent: 'A phone number was shown on screen.',
          handleSuggestion: 'Take it down, and go on.',
          ...content,
        },
        scope: { roomId, sessionId, providerRoomId, sdkAppId },
        alertId: randomUUID(),
        issuedAt: store.clock.iso(),
      });
      const monitor = { userID: monitorMessageUserId, userName: '', nickname: '', avatarURL: '' };
      const businessID = LIVE_ROOM_VIOLATION_ALERT_BUSINESS_ID;
      post(store, hubRoom, monitor, { businessID, data: JSON.stringify(alert) });
    },
    /** Moderation takes a message down, or puts it back. */
    hideLiveMessage(roomId: string, text: string, isHidden = true) {
      const room = roomNamed(roomId);
      for (const message of room.messages.values()) if (message.text === text) message.isHidden = isHidden;
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof liveRoomSwitches> {}
}
