/*
 * Checks how the inbox cache reads damaged or partial data from the device's store, and that it
 * tells its listeners only of real changes.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { keyValueStore } from '@/platform/key-value-store';

import { signInAs, wipeDevice } from '@/store/testing/device';
import { listItem, ME } from '../testing/messaging';
import {
  getCachedMasterChatInbox,
  setCachedMasterChatPreviews,
  setCachedMasterChatSessions,
  subscribeToMasterChatInboxCache,
  updateCachedMasterChatPreview,
} from './inbox-cache';

const INBOX_KEY = 'master-chat.inbox-cache.v1';

beforeEach(() => {
  wipeDevice();
  signInAs(ME);
});

// One session that does not fit discards the whole inbox, while missing previews and a missing
// time are filled in. Previews are repaired singly: a count stored as the text 3 becomes 0, and an
// entry without a conversation id is dropped.
test.each([
  ['x{', null],
  [JSON.stringify({ me: { sessions: [listItem(1), {}] } }), null],
  [JSON.stringify({ me: { sessions: [] } }), { sessions: [], previews: {}, updatedAt: 0 }],
  [
    JSON.stringify({
      me: { sessions: [], previews: { a: { conversationId: 'a', unreadCount: '3' }, b: {} } },
    }),
    {
      sessions: [],
      previews: { a: { conversationId: 'a', text: null, timestamp: null, unreadCount: 0 } },
      updatedAt: 0,
    },
  ],
])('repairs a stored inbox: %#', async (stored, inbox) => {
  keyValueStore.set(INBOX_KEY, stored);
  expect(await getCachedMasterChatInbox(ME)).toEqual(inbox);
});

// Only the first write of the session list changes anything. An update that gives undefined for an
// absent preview, an equal list and an empty set of previews stay silent.
test('writes and tells only what makes a difference', async () => {
  const listener = vi.fn();
  onTestFinished(subscribeToMasterChatInboxCache(listener));
  await updateCachedMasterChatPreview({ appUserId: ME, conversationId: 'a', update: () => undefined });
  await setCachedMasterChatSessions({ appUserId: ME, sessions: [listItem(1)] });
  await setCachedMasterChatSessions({ appUserId: ME, sessions: [listItem(1)] });
  await setCachedMasterChatPreviews({ appUserId: ME, previews: [] });
  expect(listener).toHaveBeenCalledOnce();
});
