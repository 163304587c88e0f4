export { updateMarketingInbox } from '../inbox/inbox-events';
export { MarketingInboxSection } from '../inbox/MarketingInboxSection';
export { useMarketingInbox } from '../inbox/use-marketing-inbox';
