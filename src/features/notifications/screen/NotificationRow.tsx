/*
 * Turns one notification into a list card, choosing the glyph by notification type and translating
 * the unread label. Press state and handler come from the parent and go to the card unchanged.
 */
import type { CompatibleNotificationItem, NotificationType } from '@orlavo/shared-types/notification';
import { useTranslation } from '@/i18n';
import { NotificationListCard } from '@/ui/lists/NotificationListCard';
import type { GlyphShapes } from '@/ui/pictures/Glyph';
import { callOutline } from '@/ui/pictures/glyphs/call-outline';
import { chatbubbleEllipsesOutline } from '@/ui/pictures/glyphs/chatbubble-ellipses-outline';
import { notificationsOutline } from '@/ui/pictures/glyphs/notifications-outline';
import { sparklesOutline } from '@/ui/pictures/glyphs/sparkles-outline';
import { walletOutline } from '@/ui/pictures/glyphs/wallet-outline';

/**
 * Partial on purpose: a type without an entry gets the general bell in NotificationRow, so a new
 * type needs no change here to be shown.
 */
const GLYPHS: Partial<Record<NotificationType, GlyphShapes>> = {
  realtime_call_invitation: callOutline,
  text_consultation_order: chatbubbleEllipsesOutline,
  withdrawal_succeeded: walletOutline,
  withdrawal_failed: walletOutline,
  content_recommendation: sparklesOutline,
};

interface NotificationRowProps {
  notification: CompatibleNotificationItem;
  disabled: boolean;
  isOpening: boolean;
  onPress?: () => void;
}

export function NotificationRow({ notification, ...press }: NotificationRowProps) {
  const { t } = useTranslation('profile');
  const { title, body, createdAt, isRead } = notification;
  // Not every member of the item union has a type field, hence the check with 'in'. Without a type
  // the glyph is also the bell.
  const type = 'type' in notification ? notification.type : undefined;
  return (
    <NotificationListCard
      {...{ title, body, createdAt, isRead }}
      {...press}
      glyph={(type && GLYPHS[type]) ?? notificationsOutline}
      analytics="profile.notifications.open_notification"
      unreadLabel={t('notifications.unreadBadge')}
    />
  );
}
