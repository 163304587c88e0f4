/**
 * Defines the local form of a direct message and the pure functions that work on lists of it.
 * Sorting, merging and upserting return new arrays in time order, and the remaining functions
 * derive contact and read state from such a list.
 */
export const STRANGER_LIMIT = 'CHAT_STRANGER_MESSAGE_LIMIT_REACHED';

export interface DirectLocalMessage {
  id: string;
  kind: 'text';
  sender: 'self' | 'peer';
  status: 'sent' | 'failed';
  text: string;
  timestamp: number;
  errorCode?: string;
  /**
   * Missing when the message has no server sequence; readSequenceOf then counts it as 0.
   */
  sequence?: number;
}

export const sortDirectMessages = <Message extends { timestamp: number }>(messages: readonly Message[]) =>
  [...messages].sort((one, other) => one.timestamp - other.timestamp);

/** Of two with one id, the later counts. */
export const mergeDirectMessages = <Message extends { id: string; timestamp: number }>(
  ...lists: Message[][]
) => sortDirectMessages([...new Map(lists.flat().map((message) => [message.id, message])).values()]);

/**
 * Drops the entry held under the old id and any under the new one, so a message whose id changes
 * is not listed twice.
 */
export const upsertDirectMessage = (
  messages: DirectLocalMessage[],
  id: string,
  message: DirectLocalMessage,
) => sortDirectMessages([...messages.filter((held) => held.id !== id && held.id !== message.id), message]);

const hasPeerMessage = (messages: DirectLocalMessage[]) => messages.some(({ sender }) => sender === 'peer');

export const establishesDirectContactAfterSend = (
  contactEstablished: boolean,
  messages: DirectLocalMessage[],
) => !contactEstablished && hasPeerMessage(messages);

export function shouldShowStrangerNotice(known: {
  contactEstablished: boolean;
  hasLocallyEstablishedContact: boolean;
  historyLoaded: boolean;
  lastMessageSequence: number;
  messages: DirectLocalMessage[];
}) {
  if (known.contactEstablished || known.hasLocallyEstablishedContact) return false;
  // A last sequence of 0 settles it without the history. Otherwise the notice waits for the
  // history, since an unloaded list cannot prove that the peer never wrote.
  return known.lastMessageSequence === 0 || (known.historyLoaded && !hasPeerMessage(known.messages));
}

/**
 * Failed messages do not count: sent 4, failed 9 and sent without a sequence give 4. An empty list
 * gives 0.
 */
export const readSequenceOf = (messages: DirectLocalMessage[]) =>
  Math.max(0, ...messages.map(({ status, sequence = 0 }) => (status === 'sent' ? sequence : 0)));
