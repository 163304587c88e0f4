import type {
  NotificationAction,
  NotificationItemV3,
  NotificationResource,
  NotificationType,
} from '@orlavo/shared-types/notification';
import type { Notice } from './words';

/** A notification may lead to more places than its type names, and is read in any language. */
export type SentNotification = Omit<
  NotificationItemV3,
  'type' | 'action' | 'resource' | 'content' | keyof Notice
> &
  Notice & {
    type: NotificationType;
    action: NotificationAction;
    resource: NotificationResource | null;
  };
