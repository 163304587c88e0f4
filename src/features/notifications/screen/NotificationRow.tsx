import type { NotificationItem } from '@orlavo/shared-types/notification';
import { useTranslation } from '@/i18n';
import { NotificationListCard } from '@/ui/lists/NotificationListCard';

interface NotificationRowProps {
  notification: NotificationItem;
  disabled: boolean;
  isOpening: boolean;
  onPress?: () => void;
}

export function NotificationRow({
  notification: { title, body, createdAt, isRead },
  ...press
}: NotificationRowProps) {
  const { t } = useTranslation('profile');
  return (
    <NotificationListCard
      {...{ title, body, createdAt, isRead }}
      {...press}
      analytics="profile.notifications.open_notification"
      unreadLabel={t('notifications.unreadBadge')}
    />
  );
}
