import type {
  NotificationAction,
  NotificationItemV3,
  NotificationResource,
  NotificationType,
} from '@orlavo/shared-types/notification';

/** A notification may lead to more places than its type names. */
export type SentNotification = Omit<NotificationItemV3, 'type' | 'action' | 'resource'> & {
  type: NotificationType;
  action: NotificationAction;
  resource: NotificationResource | null;
};
