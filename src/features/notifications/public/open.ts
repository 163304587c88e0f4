export { executeAppBusinessNotificationOpen } from '../opens/app-business-open';
export { executeBusinessNotificationOpen } from '../opens/business-open';
