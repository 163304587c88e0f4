export { matchesMessageCenterCategory } from '../list/message-center-category';
export { notificationKeys } from '../list/notification-keys';
export {
  useClearAllNotifications,
  useMarkAllNotificationsRead,
  useMarkNotificationRead,
} from '../list/notification-mutations';
export {
  clearAllNotifications,
  loadNotificationDetail,
  loadNotificationPage,
  markAllNotificationsRead,
  markNotificationRead,
} from '../list/notifications.service';
export { useNotifications } from '../list/use-notifications';
