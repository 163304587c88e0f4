export { NotificationListRoute as default } from '@/features/notifications/routes/NotificationListRoute';
