import type { MarketingContentItem } from '@orlavo/shared-types/marketing';

/** The inbox items that one owner has opened, and those of them that the server has yet to hear of. */
export interface ClickRecord {
  owner: string;
  clicked: Set<string>;
  pending: Set<string>;
  flush?: Promise<void>;
}

const recordFor = (owner: string): ClickRecord => ({ owner, clicked: new Set(), pending: new Set() });

let record = recordFor('');

export const getClickRecord = (): ClickRecord => record;

export function resetMarketingInboxClicks(owner = ''): void {
  record = recordFor(owner);
}

export function applyMarketingClickedReads(
  items: MarketingContentItem[],
  owner: string,
): MarketingContentItem[] {
  const isNewlyRead = ({ channel, isRead, deliveryId }: MarketingContentItem) =>
    channel === 'in_app' && !isRead && record.clicked.has(deliveryId);
  if (owner !== record.owner || !items.some(isNewlyRead)) return items;
  return items.map((item) => (isNewlyRead(item) ? { ...item, isRead: true } : item));
}
