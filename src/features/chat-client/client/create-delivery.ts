/*
 * Routes connection, typing and message events from the messaging service to two groups of
 * subscribers: those of one conversation, and those that follow chat messages across
 * conversations. A chat message is matched against the bindings and copied under the local key of
 * each one it belongs to; a group message goes on as mapped. When no binding matches, a paid
 * session named in the message may be looked up and registered, and the message then passes
 * through receiveMessage again. Direct messages that arrive before an incoming subscriber are held
 * for it.
 */
import type {
  CommunicationEvent,
  ImConnectionState,
  ImTypingEvent,
  TencentNativeMessage,
} from '@orlavo/shared-types/im';
import type { MasterChatCredential } from '@orlavo/shared-types/master-chat';
import { readDirectAttributes, readPaidAttribute } from './attributes';
import { mapMessage, type TencentChatMessage } from './chat-message';
import type {
  ClientDependencies,
  ConversationSubscription,
  ConversationType,
  IncomingSubscription,
  PaidBindingResolution,
  ResolvedConversation,
} from './client-types';
import type { TencentConversationBinding } from './conversation-key';
import { belongsTo, isFromPeer, namesPaidBinding } from './membership';

/**
 * A missing type counts as 'chat', as does anything else that isn't 'group'.
 */
const nativeConversationType = (type?: ConversationType) => (type === 'group' ? 'group' : 'chat');

interface Conversations extends Pick<ClientDependencies, 'resolvePaidBinding'> {
  bindings: ReadonlyMap<string, TencentConversationBinding>;
  getCredentials(): MasterChatCredential | undefined;
  register(binding: TencentConversationBinding): void;
  /** False once another device has the login. */
  isOpen(): boolean;
}

/** Hands what the service tells to the conversations that it concerns. */
export function createDelivery({
  bindings,
  getCredentials,
  register,
  isOpen,
  resolvePaidBinding,
}: Conversations) {
  const rooms = new Set<ConversationSubscription>();
  const incoming = new Set<IncomingSubscription>();
  const earlyDirectMessages = new Map<string, TencentChatMessage>();
  let resolutions = new Map<string, Promise<PaidBindingResolution>>();

  const roomsOf = (type: ResolvedConversation['conversationType']) =>
    [...rooms].filter(({ conversationType }) => nativeConversationType(conversationType) === type);

  /** A new consultation reaches its master as a message: looks it up, and then delivers the message. */
  async function resolvePaidMessage(message: TencentNativeMessage) {
    const credentials = getCredentials();
    const sessionId = readPaidAttribute(message.attributes)?.sessionId;
    if (!credentials || !sessionId || !resolvePaidBinding) return;
    // isFromPeer alone would let through a chat with oneself, where the peer's id is also the
    // user's.
    if (!isFromPeer(message, credentials.userId) || message.from === credentials.userId) return;

    // dropPending puts a new map in place, so a lookup compares the map it began with to tell
    // whether it still counts. Messages of one session that arrive together share one lookup.
    const own = resolutions;
    const isCurrent = () => resolutions === own;
    const resolution = own.get(sessionId) ?? resolvePaidBinding(sessionId);
    own.set(sessionId, resolution);
    try {
      const { binding, commit } = await resolution;
      const fits =
        binding.sdkAppId === credentials.sdkAppId && belongsTo(message, binding, credentials.userId);
      if (!isCurrent() || !fits) return;
      await commit(isCurrent);
      if (!isCurrent()) return;
      register(binding);
      // The binding is registered first, because receiveMessage would otherwise find no match
      // again and start another lookup. The login may have been lost during the commit.
      if (isOpen()) receiveMessage(message);
    } finally {
      // Removes only its own entry, since a later message may have put a newer lookup there. A
      // failed one goes too, so the next message tries again.
      if (own.get(sessionId) === resolution) own.delete(sessionId);
    }
  }

  function receiveConnection(state: ImConnectionState) {
    // Walks a copy, so rooms that come or go during a callback don't change this round.
    for (const room of [...rooms])
      room.onConnectionEvent?.(state === 'kickedOffline' ? 'disconnected' : state);
  }

  function receiveTyping({ conversationId, conversationType, from, attributes }: ImTypingEvent) {
    for (const room of roomsOf(conversationType)) {
      const binding = bindings.get(room.conversationId);
      // In a chat the event carries the peer's id, which several bindings may share, so the paid
      // attributes decide. A direct binding never matches, since namesPaidBinding requires the
      // paid domain.
      const isHere =
        conversationType === 'group'
          ? room.conversationId === conversationId
          : binding?.peerUserId === conversationId &&
            from === conversationId &&
            namesPaidBinding(attributes ?? {}, binding);
      if (isHere) room.onTyping?.();
    }
  }

  function receiveMessage(native: TencentNativeMessage) {
    const message = mapMessage(native);
    const ownId = getCredentials()?.userId;
    const isGroup = native.conversationType === 'group';
    const copies = isGroup
      ? [message]
      : [...bindings]
          .filter(([, binding]) => belongsTo(native, binding, ownId))
          .map(([key]) => ({ ...message, conversationId: key }));
    if (copies.length === 0) resolvePaidMessage(native).catch(() => {});

    for (const room of roomsOf(native.conversationType)) {
      const own = copies.filter(({ conversationId }) => conversationId === room.conversationId);
      if (own.length > 0) room.onMessages(own);
    }
    if (isGroup) return;

    const isDirect = isFromPeer(native, ownId) && readDirectAttributes(native.attributes);
    // An unbound direct message is still passed on, as mapped; a bound one takes its first copy,
    // which carries the local key.
    const direct = isDirect ? (copies[0] ?? message) : undefined;
    // Keyed by id, so a repeated message waits once.
    if (direct && incoming.size === 0) earlyDirectMessages.set(direct.id, direct);
    const delivered = direct ? [direct] : copies;
    if (delivered.length > 0) for (const { onMessages } of [...incoming]) onMessages(delivered);
  }

  return {
    receive(event: CommunicationEvent) {
      if (event.type === 'connection') receiveConnection(event.state);
      if (event.type === 'typing' && event.typing) receiveTyping(event);
      if (event.type === 'message') receiveMessage(event.message);
    },

    subscribe(subscription: ConversationSubscription): () => void {
      rooms.add(subscription);
      return () => void rooms.delete(subscription);
    },

    /** The messages between two people, of every conversation. Direct ones wait for their first subscriber. */
    subscribeToIncomingMessages(subscription: IncomingSubscription): () => void {
      incoming.add(subscription);
      // Taken and cleared before the callback runs, so a later subscriber doesn't get them again.
      const early = [...earlyDirectMessages.values()];
      earlyDirectMessages.clear();
      if (early.length > 0) subscription.onMessages(early);
      return () => void incoming.delete(subscription);
    },

    /** Drops what still waits, and leaves the subscribers. */
    dropPending() {
      resolutions = new Map();
      earlyDirectMessages.clear();
    },

    forgetSubscribers() {
      rooms.clear();
      incoming.clear();
    },
  };
}

export type Delivery = ReturnType<typeof createDelivery>;
