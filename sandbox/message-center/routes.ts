import {
  type MessageCenterCategory,
  messageCenterSummaryResponseSchema,
} from '@orlavo/shared-types/message-center';
import type { NotificationType } from '@orlavo/shared-types/notification';
import { reply } from '../contract';
import type { Sandbox } from '../domain';
import { notificationsOf } from '../notifications/notifications';

const SERVICE_TYPES: NotificationType[] = [
  'realtime_call_invitation',
  'text_consultation_order',
  'withdrawal_succeeded',
  'withdrawal_failed',
];

export default function messageCenter({ api, store, signedIn }: Sandbox) {
  api.get('/message-center/summary', (c) => {
    const notifications = notificationsOf(store, signedIn(c).id);
    const summarize = (category: MessageCenterCategory) => {
      const items = notifications.filter(
        ({ type }) =>
          category !== 'new_followers' && SERVICE_TYPES.includes(type) === (category === 'service'),
      );
      return {
        category,
        unreadCount: items.filter(({ isRead }) => !isRead).length,
        latestPreview: items[0]?.body ?? null,
        latestAt: items[0]?.createdAt ?? null,
      };
    };
    const categories = [summarize('new_followers'), summarize('system'), summarize('service')];
    return reply(c, messageCenterSummaryResponseSchema, {
      categories,
      directConversations: { items: [], nextCursor: null },
      totalUnreadCount: categories.reduce((total, { unreadCount }) => total + unreadCount, 0),
    });
  });
}
