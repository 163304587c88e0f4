import type { MasterChatSessionListItem } from '@orlavo/shared-types/master-chat';
import { useMemo } from 'react';
import { useCachedMasterChatInbox } from '@/features/chat-client/public/inbox-cache';
import { useMasterChatSessions } from '@/features/chat-client/public/sessions';
import { useCurrentMaster } from '@/features/master/public/queries';
import { useUserId } from '@/store/auth.store';

const NONE: MasterChatSessionListItem[] = [];

/**
 * The consultations in which the user is the master, and for somebody who is none, all: as the server lists them, or
 * as they were when it last did.
 */
export function useParticipantSessions() {
  const appUserId = useUserId();
  const enabled = appUserId !== undefined;
  const masterId = useCurrentMaster({ enabled }).master?.id;
  const listed = useMasterChatSessions({ enabled });
  const inbox = useCachedMasterChatInbox(appUserId);
  const known = listed.data?.sessions ?? inbox?.sessions ?? NONE;
  const sessions = useMemo(
    () => (masterId ? known.filter(({ session }) => session.masterId === masterId) : known),
    [known, masterId],
  );
  return { appUserId, listed, inbox, sessions };
}
