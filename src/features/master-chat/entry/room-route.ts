import type { MasterChatSession } from '@orlavo/shared-types/master-chat';
import { getPaidMasterChatPeer } from '../im/conversation-key';

export const roomRouteOf = (session: MasterChatSession) =>
  ({
    pathname: '/master-chat/[sessionId]',
    params: { sessionId: session.sessionId, peerUserId: getPaidMasterChatPeer(session) },
  }) as const;
