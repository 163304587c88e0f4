import type { MarketingContentItem } from '@orlavo/shared-types/marketing';
import { useEffect, useState } from 'react';
import { systemClock } from '@/core/time/clock';
import {
  claimMarketingInAppNotice,
  newMarketingRequestId,
  reportMarketingEvent,
} from '../content/marketing.service';
import { useMarketingContent } from '../content/marketing-queries';
import { expiryOf, isActive } from '../content/marketing-rules';
import { currentMarketingOwner } from '../content/owner';
import { openPressedItem } from '../opens/open-item';

const SHOWN_MS = 5000;

interface NoticeInputs {
  safe: boolean;
  active: boolean;
  /** A popup is held, or being claimed. */
  blocked: boolean;
  /** Must not change: the caller is mounted anew for another one. */
  owner: string;
}

/** Claims the inbox's new items one by one, the oldest first, to show each for a moment. */
export function useMarketingInAppNotice({ safe, active, blocked, owner }: NoticeInputs) {
  const { data: items, fresh, dataUpdatedAt: contentTime } = useMarketingContent('in_app', active);
  const [held, setHeld] = useState<{ item: MarketingContentItem; shownAt?: number } | null>(null);
  const [claimed, setClaimed] = useState<string[]>([]);
  const [isClaiming, setClaiming] = useState(false);
  // A claim that is tried again repeats its request id, so that a lost answer doesn't lose the notice.
  const [attempts] = useState(() => new Map<string, { requestId: string; contentTime: number }>());

  const unread = items.filter(({ channel, isRead }) => channel === 'in_app' && !isRead);
  const candidateId = unread
    .filter(({ inAppNoticeEligible, deliveryId }) => inAppNoticeEligible && !claimed.includes(deliveryId))
    .sort((one, other) => Date.parse(one.createdAt) - Date.parse(other.createdAt))[0]?.deliveryId;
  const isFree = safe && !blocked;

  useEffect(() => {
    if (!isFree || held || isClaiming || !candidateId) return;
    const earlier = attempts.get(candidateId);
    if (earlier?.contentTime === contentTime) return;
    const requestId = earlier?.requestId ?? newMarketingRequestId();
    attempts.set(candidateId, { requestId, contentTime });
    setClaiming(true);
    claimMarketingInAppNotice({ deliveryId: candidateId, requestId }).then(
      (item) => {
        setClaimed((others) => [...others, candidateId]);
        if (item && !item.isRead && isActive(item) && owner === currentMarketingOwner()) setHeld({ item });
        setClaiming(false);
      },
      () => setClaiming(false),
    );
  }, [isFree, held, isClaiming, candidateId, contentTime, attempts, owner]);

  const isValid = unread.some(({ deliveryId }) => deliveryId === held?.item.deliveryId);
  // In the background the list is empty, which says nothing of a notice that has yet to be shown.
  const isOver = active ? fresh && !isValid : held?.shownAt !== undefined;
  useEffect(() => {
    if (!held) return;
    if (isOver) return setHeld(null);
    const end = Math.min(expiryOf(held.item), (held.shownAt ?? Number.POSITIVE_INFINITY) + SHOWN_MS);
    if (Number.isFinite(end)) return systemClock.at(end, () => setHeld(null));
  }, [held, isOver]);

  const item = held && isValid && isFree ? held.item : null;
  return {
    item,
    pending: held !== null || candidateId !== undefined,
    onShown() {
      if (!item || held?.shownAt !== undefined) return;
      setHeld({ item, shownAt: Date.now() });
      reportMarketingEvent({ deliveryId: item.deliveryId }, 'impression');
    },
    onOpen() {
      if (!item || owner !== currentMarketingOwner()) return;
      setHeld(null);
      void openPressedItem(item);
    },
  };
}
