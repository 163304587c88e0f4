export { useMarketingContent } from '../content/marketing-queries';
export { updateMarketingInbox } from '../inbox/inbox-events';
export { MarketingInboxSection } from '../inbox/MarketingInboxSection';
