/*
 * Takes one conversation through a failed load, an older page, a newest page that moves on and a
 * last older page. After each successful step the joined texts must show every message once and in
 * order, so a lost, doubled or misplaced one changes the string.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createDialogueWorld } from '../testing/dialogue-world';
import { aConversation, aMessage, aState } from '../testing/records';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => vi.useRealTimers());

const page = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => aMessage(from + index));

it('keeps every message while older pages come and new turns push the newest page on', async () => {
  const world = await createDialogueWorld({ timeline: page(5, 8), hasMore: true, nextBeforeCursor: 'a' });
  const texts = () => world.view.messages.map(({ text }) => text).join('');

  world.service.getState.mockRejectedValueOnce(new Error('offline'));
  await world.view.loadMore();
  expect(world.view).toMatchObject({ hasOlderPageError: true, hasMore: true });

  world.service.getState.mockResolvedValueOnce(
    aState({ timeline: page(3, 4), hasMore: true, nextBeforeCursor: 'b' }),
  );
  await world.view.loadMore();
  expect(texts()).toBe('345678');

  const conversation = aConversation({ revision: 2 });
  // Messages 5 and 6 fall off the newest page here. They stay visible because they are moved to
  // the older timeline, beside 3 and 4.
  world.server.state = aState({ conversation, timeline: page(7, 9), hasMore: true, nextBeforeCursor: 'c' });
  await world.view.refresh();
  expect(texts()).toBe('3456789');

  world.service.getState.mockResolvedValueOnce(aState({ timeline: page(1, 2), nextBeforeCursor: 'b' }));
  await world.view.loadMore();
  // The older page's cursor counts, not the 'c' of the refreshed state. The answer names 'b'
  // again, which ends the paging.
  expect(world.service.getState).toHaveBeenLastCalledWith('b');
  expect(texts()).toBe('123456789');
  expect(world.view.hasMore).toBe(false);
});
