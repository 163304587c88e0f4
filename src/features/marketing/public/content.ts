export { marketingKeys } from '../content/marketing-keys';
export { useMarketingContent } from '../content/marketing-queries';
export { updateMarketingInbox } from '../inbox/inbox-events';
export { mergeMarketingMessageCategories } from '../inbox/message-categories';
