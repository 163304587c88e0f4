export { NotificationListRoute as default } from '@/features/notifications/screen/NotificationListRoute';
