/*
 * Remembers which inbox items were opened and delivers those clicks to the server in turn. Marking
 * adds to the record and repaints the cached lists; flushing works off what is pending. A record
 * serves one owner and is replaced, not emptied, so a flush still running can tell by identity
 * that its record is out of date.
 */
import type { MarketingContentItem } from '@orlavo/shared-types/marketing';
import { queryClient } from '@/core/query-client';
import { getUserId } from '@/store/auth.store';
import {
  applyMarketingClickedReads,
  type ClickRecord,
  getClickRecord,
  resetMarketingInboxClicks,
} from '../content/clicked-items';
import { eventOf, recordMarketingEvent } from '../content/marketing.service';
import { marketingKeys } from '../content/marketing-keys';
import { bearing, currentMarketingOwner, getAccessToken } from '../content/owner';
import { rethrowUnlessGone } from './inbox-events';

export const marketingClickOwner = currentMarketingOwner;

/** The item shows as read at once; the server hears of it with the next flush. */
export function markMarketingInboxClicked({ channel, deliveryId }: MarketingContentItem): void {
  const userId = getUserId();
  if (!userId || channel !== 'in_app') return;
  const owner = marketingClickOwner();
  if (getClickRecord().owner !== owner) resetMarketingInboxClicks(owner);
  const { clicked, pending } = getClickRecord();
  // Asked before the id joins clicked: an item opened again after its click was sent isn't queued
  // twice.
  if (!clicked.has(deliveryId)) pending.add(deliveryId);
  clicked.add(deliveryId);
  queryClient.setQueriesData<MarketingContentItem[]>(
    { queryKey: marketingKeys.contentRoot(userId) },
    (items) => {
      const marked = items && applyMarketingClickedReads(items, owner);
      // Writing a list back unchanged would pass it off as newly fetched.
      return marked === items ? undefined : marked;
    },
  );
}

/** Never rejects: what couldn't be sent waits for the next flush. */
export function flushMarketingInboxClicks(): Promise<void> {
  const record = getClickRecord();
  // Clicks left by another owner are dropped, since they can't be sent under this account.
  if (record.owner !== marketingClickOwner()) {
    resetMarketingInboxClicks();
    return Promise.resolve();
  }
  // Callers that come during a flush share its promise.
  record.flush ??= sendPending(record)
    .catch(() => {})
    .finally(() => {
      record.flush = undefined;
    });
  return record.flush;
}

async function sendPending(record: ClickRecord) {
  // A Set's iteration also reaches entries added meanwhile, so a click made during the flush still
  // goes out with it.
  for (const deliveryId of record.pending) {
    const token = getAccessToken();
    // Checked again on each turn, because the account or token may have changed during the last
    // request.
    if (!token || record !== getClickRecord() || record.owner !== marketingClickOwner()) return;
    const click = eventOf({ deliveryId }, 'click');
    await recordMarketingEvent(deliveryId, click, { headers: bearing(token) }).catch(rethrowUnlessGone);
    // Reached only if the error wasn't rethrown; otherwise this id and those after it stay
    // pending.
    record.pending.delete(deliveryId);
  }
}
