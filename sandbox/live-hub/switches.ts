import type { LiveMessage } from '@orlavo/shared-types/relay';
import type { Sandbox } from '../domain';
import { liveIdOf } from '../live/room';
import { roomHostedBy } from '../live/rooms';
import { knownPerson } from '../people/people';
import { forbidden } from '../relay/refusal';
import { post } from './chat';
import { roomWith } from './room';
import { seating } from './seats/seats';

const NOBODY = { userID: '', userName: '', nickname: '', avatarURL: '' };

export default function liveHubSwitches({ store }: Sandbox) {
  function roomOf(phoneNumber: string) {
    const room = roomWith(store, knownPerson(store, phoneNumber).id);
    if (!room) throw forbidden('They are in no live room');
    return room;
  }
  return {
    /** A message in the live room that this person is in, from whomever: `{ sender, textContent }`, or with `businessID` and `data`. */
    postInLive: (
      phoneNumber: string,
      {
        sender,
        ...words
      }: Partial<Omit<LiveMessage, 'sender'>> & { sender?: Partial<LiveMessage['sender']> },
    ) => post(store, roomOf(phoneNumber), { ...NOBODY, ...sender }, words),
    /** Who is in this person's live room, and what each sends. */
    membersOfLive: (phoneNumber: string) =>
      [...roomOf(phoneNumber).members.values()].map(({ person, microphone, camera }) => ({
        userID: person.id,
        microphone,
        camera,
      })),
    /** Guests get their seats so long after the host's word. */
    delaySeats(delayMs: number) {
      store.get(seating).delayMs = delayMs;
    },
    /** The id by which this host's live is known to the SDK. */
    liveIdOf(phoneNumber: string) {
      const room = roomHostedBy(store, knownPerson(store, phoneNumber));
      return room && liveIdOf(room);
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof liveHubSwitches> {}
}
