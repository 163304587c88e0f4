import type { DeliveredPush } from '@orlavo/shared-types/relay';
import type { Sandbox } from '../domain';
import { liveStartOf } from '../live/hosting';
import { knownLiveRoom } from '../live/rooms';
import { knownPerson } from '../people/people';
import { addressOf, lineTo, pushing, sendPush } from './deliveries';
import { isPresent, presences, tellOfLiveStart } from './live-starts';

export default function pushSwitches({ store }: Sandbox) {
  const idOf = (phoneNumber: string) => knownPerson(store, phoneNumber).id;
  return {
    /** From now on orders, calls and follows are notified, and what is notified is pushed. */
    deliverPushes() {
      store.get(pushing).isAskedFor = true;
    },
    /** A push with any data, by the messaging service unless the road is "im". */
    sendPush(phoneNumber: string, push: Parameters<typeof sendPush>[2], road?: DeliveredPush['road']) {
      store.get(pushing).isAskedFor = true;
      sendPush(store, idOf(phoneNumber), push, road);
    },
    /** Tells a person that this live room has begun. With `away`, as if they had been gone for a while. */
    remindOfLive(phoneNumber: string, roomId: string, { away = false } = {}) {
      const room = knownLiveRoom(store, roomId);
      if (away) store.get(presences).clear();
      tellOfLiveStart(store, idOf(phoneNumber), liveStartOf(room));
    },
    /** What the sandbox knows of a person's device. */
    pushDeviceOf(phoneNumber: string) {
      const id = idOf(phoneNumber);
      const [token, registrationId] = [addressOf(store, id, 'messaging'), addressOf(store, id, 'im')];
      return {
        hasToken: Boolean(token),
        isBound: Boolean(registrationId),
        isOnLine: lineTo(store, token ?? registrationId ?? '').sockets.length > 0,
        isPresent: isPresent(store, id),
      };
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof pushSwitches> {}
}
