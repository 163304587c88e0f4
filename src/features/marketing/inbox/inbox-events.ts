import type { MarketingContentEvent, MarketingContentItem } from '@orlavo/shared-types/marketing';
import { getErrorStatus } from '@/core/failure';
import { queryClient } from '@/core/query-client';
import { getUserId } from '@/store/auth.store';
import { eventOf, loadMarketingContent, recordMarketingEvent } from '../content/marketing.service';
import { marketingKeys } from '../content/marketing-keys';
import { activeMarketingItems } from '../content/marketing-rules';
import { currentMarketingOwner } from '../content/owner';
import { singleFlights } from '../content/single-flights';

type InboxEventType = 'read' | 'dismiss';

/** A delivery that is gone, or not this user's, needs no event any more. */
export function rethrowUnlessGone(error: unknown): void {
  const status = getErrorStatus(error);
  if (status !== 403 && status !== 404) throw error;
}

export async function applyMarketingInboxEvents(
  items: readonly MarketingContentItem[],
  type: InboxEventType,
  owner: string,
  getOwner: () => string,
  record: (deliveryId: string, event: MarketingContentEvent) => Promise<unknown>,
): Promise<void> {
  for (const { channel, deliveryId, isRead } of activeMarketingItems(items)) {
    if (getOwner() !== owner) return;
    if (channel !== 'in_app' || (type === 'read' && isRead)) continue;
    await record(deliveryId, eventOf({ deliveryId }, type)).catch(rethrowUnlessGone);
  }
}

const joinUpdate = singleFlights<void>();

/** Marks every item of the inbox as read, or takes them all away. */
export function updateMarketingInbox(type: InboxEventType): Promise<void> {
  const owner = currentMarketingOwner();
  const userId = getUserId();
  return joinUpdate(`${owner}:${type}`, async () => {
    if (!userId) return;
    try {
      const items = await loadMarketingContent('in_app');
      await applyMarketingInboxEvents(items, type, owner, currentMarketingOwner, recordMarketingEvent);
    } finally {
      if (owner === currentMarketingOwner())
        void queryClient.invalidateQueries({ queryKey: marketingKeys.contentRoot(userId) });
    }
  });
}
