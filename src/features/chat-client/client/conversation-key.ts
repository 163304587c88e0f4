import type { MasterChatSession, MasterChatTransport } from '@orlavo/shared-types/master-chat';

/**
 * The messaging service has one conversation for two people. A binding picks out of it the messages of one
 * consultation, or of their direct conversation.
 */
export interface TencentConversationBinding
  extends Pick<MasterChatTransport, 'sdkAppId' | 'environment' | 'generation' | 'peerUserId'> {
  domain: 'paid' | 'direct';
  /** The consultation's session id, or the direct conversation's id. */
  businessConversationId: string;
}

/** Names a binding. It is only ever compared as a whole; the type keeps a user id from passing for one. */
type ConversationKey = `tencent:${string}`;

export interface ConversationPreview {
  /** A conversation key. */
  conversationId: string;
  text: string | null;
  timestamp: number | null;
  unreadCount: number;
}

export function getTencentConversationKey(binding: TencentConversationBinding): ConversationKey {
  const { sdkAppId, environment, domain, generation, businessConversationId, peerUserId } = binding;
  return `tencent:${sdkAppId}:${environment}:${domain}:${generation}:${businessConversationId}:${peerUserId}`;
}

export const isConversationKey = (id: string): id is ConversationKey => id.startsWith('tencent:');

export const getPaidMasterChatBinding = (session: MasterChatSession): TencentConversationBinding => ({
  ...session.transport,
  domain: 'paid',
  businessConversationId: session.sessionId,
});

/** The consultation's conversation key, which is not the other person's id. */
export const getPaidMasterChatPeer = (session: MasterChatSession) =>
  getTencentConversationKey(getPaidMasterChatBinding(session));

export const getPaidMasterChatPreviewKey = getPaidMasterChatPeer;
