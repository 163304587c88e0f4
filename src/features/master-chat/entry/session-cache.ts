/*
 * Keeps one session for each pair of customer and master in a record stored on the device. Reading
 * and writing build the same key from the pair, so a later session replaces the earlier one.
 */
import type { MasterChatSession } from '@orlavo/shared-types/master-chat';
import { paidMasterChatSessionSchema } from '@/features/chat-client/public/sessions';
import { mapOf } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';

/** The last consultation of each customer with each master. */
const lastSessions = storedRecord({
  key: 'master-chat.session-cache.v1',
  lifetime: 'device',
  read: mapOf(paidMasterChatSessionSchema),
});

const pairKey = (customerUserId: string, masterId: string) => `${customerUserId}:${masterId}`;

export async function getCachedMasterChatSession(pair: {
  currentUserId?: string | null;
  masterId?: string | null;
}): Promise<MasterChatSession | null> {
  const { currentUserId, masterId } = pair;
  if (!currentUserId || !masterId) return null;
  const session = lastSessions.get()[pairKey(currentUserId, masterId)];
  // The session must itself name the pair it is filed under, or it counts as absent.
  return session?.customerUserId === currentUserId && session.masterId === masterId ? session : null;
}

export async function setCachedMasterChatSession(given: MasterChatSession) {
  // Throws on a session that does not fit the schema, before the record is touched.
  const session = paidMasterChatSessionSchema.parse(given);
  lastSessions.update((all) => ({ ...all, [pairKey(session.customerUserId, session.masterId)]: session }));
}
