export { notificationKeys } from '../list/notification-keys';
