/*
 * Builds the route into the room of a session, with the session's id and its peer's user id as
 * params.
 */
import type { MasterChatSession } from '@orlavo/shared-types/master-chat';
import { getPaidMasterChatPeer } from '@/features/chat-client/public/conversation-key';

export const roomRouteOf = (session: MasterChatSession) =>
  ({
    pathname: '/master-chat/[sessionId]',
    params: { sessionId: session.sessionId, peerUserId: getPaidMasterChatPeer(session) },
  }) as const;
