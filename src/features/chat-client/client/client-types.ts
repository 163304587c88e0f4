import type { CommunicationEvent, ImConnectionState, ImConversation } from '@orlavo/shared-types/im';
import type { MasterChatCredential, MasterChatMessageContext } from '@orlavo/shared-types/master-chat';
import type { Attributes } from './attributes';
import type { TencentChatMessage } from './chat-message';
import type { TencentConversationBinding } from './conversation-key';

export type RecoveryReason = 'expired' | 'kickedOffline';

export interface CommunicationKit {
  callCommunicationAPI(name: string, params?: object): Promise<unknown>;
  subscribeCommunication(listener: (event: CommunicationEvent) => void): { remove(): void };
}

export interface PaidBindingResolution {
  binding: TencentConversationBinding;
  /** Records the consultation for the screens, unless the client has moved on. */
  commit(isCurrent: () => boolean): Promise<void>;
}

export interface ClientDependencies {
  /** Resolves once the device's one login holds these credentials. */
  ensureSession(credentials: MasterChatCredential): Promise<void>;
  isSessionConnected(credentials: MasterChatCredential): boolean;
  onSessionInvalidated?(credentials: MasterChatCredential, reason: RecoveryReason): void;
  /** Looks up a consultation that a message names and nobody has registered. */
  resolvePaidBinding?(sessionId: string): Promise<PaidBindingResolution>;
  loadSDK?(): Promise<CommunicationKit>;
}

/** "chatroom" is refused. Without a type, a conversation is between two people. */
export type ConversationType = 'group' | 'chatroom' | 'peer' | 'chat';

export interface ConversationAddress {
  /** A conversation key, or a group's id. */
  conversationId: string;
  conversationType?: ConversationType;
}

export interface ResolvedConversation extends ImConversation {
  binding: TencentConversationBinding | null;
}

export interface PageRequest {
  conversationType?: ConversationType;
  cursor?: string | null;
  pageSize: number;
}

export interface TextDraft extends ConversationAddress {
  text: string;
  attributes?: Attributes;
  context?: MasterChatMessageContext;
  /** By which a consultation's message is known again, however its sending ends. */
  clientMessageId?: string;
}

export interface FailedText extends ConversationAddress {
  text: string;
  clientMessageId: string;
  errorCode: string;
  timestamp?: number;
}

export interface IncomingSubscription {
  onMessages(messages: TencentChatMessage[]): void;
}

export interface ConversationSubscription extends ConversationAddress, IncomingSubscription {
  onTyping?(): void;
  /** A kick arrives as "disconnected". */
  onConnectionEvent?(state: Exclude<ImConnectionState, 'kickedOffline'>): void;
}
