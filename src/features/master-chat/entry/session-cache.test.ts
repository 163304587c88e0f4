/*
 * Stores two sessions in turn and reads them back by customer and master.
 */
import { expect, test } from 'vitest';
import { listItem, ME, PEER } from '@/features/chat-client/public/testing';
import { getCachedMasterChatSession, setCachedMasterChatSession } from './session-cache';

test("remembers each customer's last session with a master", async () => {
  await setCachedMasterChatSession(listItem(1).session);
  await setCachedMasterChatSession(listItem(2).session);
  expect(await getCachedMasterChatSession({ currentUserId: PEER, masterId: 'chen' })).toEqual(
    listItem(2).session,
  );
  // Same master, other customer: the answer is null and not the session that PEER has just been
  // given.
  expect(await getCachedMasterChatSession({ currentUserId: ME, masterId: 'chen' })).toBeNull();
});
