/*
 * Turns the chat client's messages into rows of the call's chat and merges them into a list
 * without doubles. One message may turn up as a pending row, as an echo and from the history, so
 * the merge compares content as well as ids. Charts handed over without text are hidden from the
 * user and shown once to the master.
 */
import type { MasterChatMessageContext } from '@orlavo/shared-types/master-chat';
import { areSemanticValuesEqual } from '@/core/semantic-equality';
import type { TencentChatMessage } from '@/features/chat-client/public/chat-message';

export interface RoomChatMessage
  extends Pick<TencentChatMessage, 'attributes' | 'context' | 'id' | 'image' | 'text' | 'type'> {
  isLocal: boolean;
  senderUserId: string;
  sentAt: string;
  status?: 'sending' | 'sent' | 'failed';
}

export type ChatViewerRole = 'user' | 'master';

/** The whole text of a message that only hands the master a chart. */
export const CONTEXT_ONLY_TEXT = '\u200B';

export const isContextOnly = ({ text, context }: { text: string; context?: MasterChatMessageContext }) =>
  text === CONTEXT_ONLY_TEXT && !!context;

export const toRoomChatMessage = (
  { attributes, context, id, direction, from, timestamp, text, type, image }: TencentChatMessage,
  chatUserId: string,
): RoomChatMessage => ({
  attributes,
  context,
  id,
  isLocal: direction === 'send' || from === chatUserId,
  senderUserId: from,
  sentAt: new Date(timestamp).toISOString(),
  text,
  type,
  image,
});

/**
 * Blanks sentAt, so the same chart handed over again equals the first, while one from another
 * sender does not.
 */
const chartOf = ({ context, isLocal, senderUserId }: RoomChatMessage) => ({
  ...context,
  sentAt: undefined,
  isLocal,
  senderUserId,
});

/** Gives the list itself where the message adds nothing. */
export function upsertMessage(list: RoomChatMessage[], message: RoomChatMessage, viewerRole: ChatViewerRole) {
  if (isContextOnly(message)) {
    const isKnown = (held: RoomChatMessage) =>
      isContextOnly(held) && areSemanticValuesEqual(chartOf(held), chartOf(message));
    if (viewerRole === 'user' || list.some(isKnown)) return list;
  }
  const isOwnTwin = (held: RoomChatMessage) =>
    message.isLocal &&
    held.isLocal &&
    held.text === message.text &&
    areSemanticValuesEqual(held.context, message.context);

  const known = list.find(({ id }) => id === message.id);
  // Without a matching id, an own row that is still sending counts as the same message if text and
  // context agree: a pending Hi meets m1 with Hi and becomes m1, sent, in the same place.
  const held = known ?? list.find((each) => each.status === 'sending' && isOwnTwin(each));
  if (held) {
    const status = message.status ?? (known ? known.status : 'sent');
    return list.map((each) => (each === held ? { ...message, status } : each));
  }
  // Catches an own message that comes back under a second id with the same sender and time.
  const isRepeated = (each: RoomChatMessage) =>
    each.status === 'sent' &&
    isOwnTwin(each) &&
    each.senderUserId === message.senderUserId &&
    each.sentAt === message.sentAt;
  if (list.some(isRepeated)) return list;
  return [...list, message].sort((one, other) => Date.parse(one.sentAt) - Date.parse(other.sentAt));
}

/**
 * The preview tries thumbnails before full images, first among local files and then remote ones;
 * full tries both full images first. With only thumbnailLocalUri and remoteUri set, preview is the
 * former and full the latter.
 */
export const getImageAddresses = ({ image }: RoomChatMessage) => ({
  preview:
    image?.thumbnailLocalUri || image?.localUri || image?.thumbnailRemoteUri || image?.remoteUri || null,
  full: image?.localUri || image?.remoteUri || image?.thumbnailLocalUri || image?.thumbnailRemoteUri || null,
});
