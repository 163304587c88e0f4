import type { Sandbox } from '../domain';
import { knownPerson } from '../people/people';
import { admit, expel, sendData, VOICE } from './channels';
import { linking } from './links';
import { type Admission, describeMember, membershipsOf } from './members';

export default function channelSwitches({ store }: Sandbox) {
  const idOf = (phoneNumber: string) => knownPerson(store, phoneNumber).id;
  const channelsOf = (phoneNumber: string) => membershipsOf(store, idOf(phoneNumber));
  return {
    /** What a route does for a call or a room. Unless it is told otherwise, the person may speak. */
    admit: (phoneNumber: string, channel: string, terms: Partial<Admission> = { mayPublish: VOICE }) =>
      admit(store, channel, idOf(phoneNumber), terms),
    /** The channels that this person is in, and what they publish there. */
    channelsOf: (phoneNumber: string) => channelsOf(phoneNumber).map(describeMember),
    /** Puts this person out of their call or room, as the media server would. */
    expel(phoneNumber: string) {
      for (const { channel, person } of channelsOf(phoneNumber)) expel(store, channel, person.id);
    },
    /** A data packet for everybody in this person's call or room: `sendData(phone, { userId: 'ct_9', cmdId: 1, data })`. */
    sendData(phoneNumber: string, packet: Parameters<typeof sendData>[2]) {
      for (const { channel } of channelsOf(phoneNumber)) sendData(store, channel, packet);
    },
    /** Lets browsers find each other on 127.0.0.1 only. Every flow begins with it. */
    keepMediaOnLoopback() {
      store.get(linking).isLoopbackOnly = true;
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof channelSwitches> {}
}
