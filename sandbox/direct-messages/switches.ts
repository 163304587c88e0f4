/*
 * Lets a flow get the id of the conversation between two people, and write a letter from one to
 * the other, both in the sandbox's store.
 */
import type { Sandbox } from '../domain';
import { conversationWith } from './conversations';
import { write } from './letters';

export default function directMessageSwitches({ store }: Sandbox) {
  return {
    directConversation: (personId: string, targetId: string) =>
      conversationWith(store, personId, targetId).id,
    writeDirectMessage: (fromId: string, toId: string, text: string) => write(store, fromId, toId, text),
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof directMessageSwitches> {}
}
