/*
 * Exercises the reading session without any user interface, with fake services and direct reads of
 * its store. A shared helper brings a session to the point where cards and card back have loaded
 * but the shuffle has not ended; each test goes on from there.
 */
import { expect, test, vi } from 'vitest';
import { createReadingSession, type ReadingServices } from './reading-session';

/**
 * A timer fires after the pending promise callbacks, so both loads have finished once this
 * resolves.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

/**
 * The caller supplies just the confirming service, as dealing and preloading succeed at once.
 */
async function shown(complete: ReadingServices['complete']) {
  const loadReading = vi.fn(async () => ({ readingId: 'one', cards: [] }));
  const session = createReadingSession({ loadReading, preloadCardBack: async () => {}, complete });
  session.show();
  await settle();
  return { session, loadReading };
}

test('deals once, and waits for the end of a shuffle', async () => {
  const { session, loadReading } = await shown(async () => true);
  session.show();
  expect(loadReading).toHaveBeenCalledOnce();
  expect(session.store.getState().isPreparing).toBe(true);
  session.endShuffleCycle();
  expect(session.store.getState().isPreparing).toBe(false);
});

test('confirms once for two presses, and forgets a failure when other cards are drawn', async () => {
  const complete = vi.fn(async () => false);
  const { session } = await shown(complete);
  // The first call sets 'running' before it awaits anything, so the second returns false without
  // reaching the service.
  await Promise.all([session.complete(), session.complete()]);
  expect(complete).toHaveBeenCalledOnce();
  expect(session.store.getState().completion).toBe('failed');
  session.redraw();
  expect(session.store.getState().completion).toBe('idle');
});

test('shows the cards that the server holds in place of those that are confirmed in vain', async () => {
  const confirmed: string[] = [];
  const standing = { readingId: 'two', cards: [] };
  const { session } = await shown(async ({ readingId }) => {
    confirmed.push(readingId);
    // Swaps the reading while its confirmation is still under way. The late failure then belongs
    // to cards no longer shown, and must not mark the new ones as failed.
    if (readingId === 'one') session.follow(standing);
    return readingId === 'two';
  });
  expect(await session.complete()).toBe(false);
  expect(session.store.getState()).toMatchObject({
    reading: standing,
    completion: 'idle',
    isPreparing: true,
  });
  // The replaced cards can be confirmed at once, since `complete` does not look at `isPreparing`.
  expect(await session.complete()).toBe(true);
  expect(confirmed).toEqual(['one', 'two']);
});
