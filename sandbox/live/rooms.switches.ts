import type { Sandbox } from '../domain';
import { FRIENDS } from '../people/friends';
import { knownPerson, personById } from '../people/people';
import { audienceCountOf, viewersHere } from './audience';
import { LEASE_MS } from './hosting';
import { newLiveRoom } from './room';
import { endRoom, knownLiveRoom, liveRooms } from './rooms';
import { contributionsTo } from './support';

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
