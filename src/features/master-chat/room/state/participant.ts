/*
 * Works out which side of a consultation the viewer is on, and whether that side qualifies, from
 * the session and what is known about the viewer.
 */
import type { MasterChatSession } from '@orlavo/shared-types/master-chat';

export interface Viewer {
  userId: string | undefined;
  hasPersonalProfile: boolean;
  master: { id: string; userId: string; status: string } | null;
  isMasterLoading: boolean;
}

export interface MasterChatParticipant {
  kind: 'customer' | 'master' | 'pending-master' | 'none';
  isQualified: boolean;
}

export function resolveRoomParticipant(session: MasterChatSession, viewer: Viewer): MasterChatParticipant {
  const { userId, master } = viewer;
  if (userId === session.customerUserId) return { kind: 'customer', isQualified: viewer.hasPersonalProfile };
  // The customer test above needs no master record, so only other viewers stay undecided while it
  // loads.
  if (viewer.isMasterLoading) return { kind: 'pending-master', isQualified: false };
  const isMaster =
    master?.id === session.masterId && master.userId === userId && master.status === 'approved';
  return { kind: isMaster ? 'master' : 'none', isQualified: isMaster };
}
