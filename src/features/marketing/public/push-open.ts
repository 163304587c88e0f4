export { executeMarketingPushOpen } from '../opens/open-push';
