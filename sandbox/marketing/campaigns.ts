import type { MarketingChannel, MarketingContentItem } from '@orlavo/shared-types/marketing';
import { shelf } from '../store';

/** What everybody is offered, the channels that are switched off, and the events that came back. */
export const campaigns = shelf(() => ({
  items: [] as MarketingContentItem[],
  mutedChannels: new Set<MarketingChannel>(),
  eventIds: new Set<string>(),
}));
