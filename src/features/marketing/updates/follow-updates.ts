/*
 * Turns the server's announcements into refetches of one user's marketing content, joining those
 * that come close together. Waiting clicks are flushed at the start, at a fixed interval and after
 * each batch. The announced set is the batch itself and also tells whether its timer has been
 * started.
 */
import type { MarketingUpdateChannel } from '@orlavo/shared-types/marketing';
import { queryClient } from '@/core/query-client';
import { systemClock } from '@/core/time/clock';
import { marketingKeys } from '../content/marketing-keys';
import { currentMarketingOwner } from '../content/owner';
import { flushMarketingInboxClicks } from '../inbox/inbox-clicks';
import { subscribeMarketingUpdates } from './marketing-updates';

const BATCH_MS = 150;
const FLUSH_MS = 10_000;

/** Fetches what the server announces, and sends the clicks that wait. Gives back its own end. */
export function followMarketingUpdates(userId: string): () => void {
  const owner = currentMarketingOwner();
  const announced = new Set<MarketingUpdateChannel>();
  let cancelBatch = () => {};

  function refresh() {
    if (owner !== currentMarketingOwner()) return;
    for (const channel of announced)
      void queryClient.invalidateQueries({ queryKey: [...marketingKeys.contentRoot(userId), channel] });
    announced.clear();
    void flushMarketingInboxClicks();
  }

  const unsubscribe = subscribeMarketingUpdates((channel) => {
    // Has to come before the adds, which fill the set. The batch runs 150 ms after its first
    // announcement, and later ones don't put it off.
    if (announced.size === 0) cancelBatch = systemClock.at(systemClock.now() + BATCH_MS, refresh);
    if (channel) announced.add(channel);
    else announced.add('in_app').add('popup');
  });
  const stopFlushing = systemClock.every(FLUSH_MS, flushMarketingInboxClicks);
  void flushMarketingInboxClicks();

  return () => {
    // Goes first, so that no announcement can start a new batch after the pending one is
    // cancelled.
    unsubscribe();
    cancelBatch();
    stopFlushing();
  };
}
