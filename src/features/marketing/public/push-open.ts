export { navigateMarketingJump, resolveMarketingJump } from '../opens/marketing-jump';
export { executeMarketingPushOpen } from '../opens/open-push';
