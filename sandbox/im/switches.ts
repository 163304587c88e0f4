import type { Sandbox } from '../domain';
import { knownPerson } from '../people/people';
import { addToGroup, admitPair, admitToGroup } from './admission';
import { sendMessage } from './messages';

export default function imSwitches({ store }: Sandbox) {
  const idOf = (phoneNumber: string) => knownPerson(store, phoneNumber).id;
  return {
    /** Lets two people write to each other, as a consultation would. */
    admitPair: (onePhone: string, otherPhone: string) => admitPair(store, idOf(onePhone), idOf(otherPhone)),
    /** With `asMember` they need not join. */
    admitToGroup: (groupId: string, phoneNumber: string, { asMember = false } = {}) =>
      (asMember ? addToGroup : admitToGroup)(store, groupId, idOf(phoneNumber)),
    /** One person writes to another, without a window. Gives the message's id. */
    writeMessage: (fromPhone: string, toPhone: string, text: string, attributes?: Record<string, unknown>) =>
      sendMessage(store, idOf(fromPhone), {
        conversationId: idOf(toPhone),
        conversationType: 'chat',
        text,
        attributes,
      }).id,
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof imSwitches> {}
}
