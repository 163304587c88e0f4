/*
 * Numbers the messages of a live room, keeps the latest and pushes them to its members. `post`
 * does this for a new message, and `tellMessages` carries both new ones and the history.
 */
import { LIVE_MESSAGES, type LiveMessage, type LiveMessages } from '@orlavo/shared-types/relay';
import { newId } from '../people/people';
import type { Store } from '../store';
import type { HubRoom, Member } from './room';
import { pushToMember } from './tell';

/** So many a newcomer gets. */
const KEPT_MESSAGES = 200;

/**
 * The field `textContent` tells the two apart: a message with it gets type 0, one without it type
 * 1.
 */
type Words = Pick<LiveMessage, 'textContent'> | Pick<LiveMessage, 'businessID' | 'data'>;

export const tellMessages = (store: Store, { info }: HubRoom, member: Member, messages: LiveMessage[]) =>
  pushToMember(store, member, LIVE_MESSAGES, { liveID: info.liveID, messages } satisfies LiveMessages);

/** Reaches everybody in the room, the sender too. */
export function post(store: Store, room: HubRoom, sender: LiveMessage['sender'], words: Words): LiveMessage {
  const message: LiveMessage = {
    liveID: room.info.liveID,
    messageID: newId(),
    sequence: ++room.lastSequence,
    timestampInSecond: Math.floor(store.clock.now() / 1000),
    messageType: 'textContent' in words ? 0 : 1,
    sender,
    ...words,
  };
  room.messages.push(message);
  // Cutting waits for twice the number. The 401st message removes the oldest 200 and leaves 201,
  // while the sequence numbers run on.
  if (room.messages.length > 2 * KEPT_MESSAGES) room.messages.splice(0, KEPT_MESSAGES);
  for (const member of room.members.values()) tellMessages(store, room, member, [message]);
  return message;
}
