import { useTranslation } from '@/i18n';
import { TalkPlaceholder } from './TalkPlaceholder';

export function HistoryFailed({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation('chat');
  return (
    <TalkPlaceholder
      text={t('errors.generic')}
      action={{
        label: t('directMessaging.messageCenter.retry'),
        analytics: 'chat.chat.retry_history',
        onPress: onRetry,
        testID: 'chat-history-retry',
      }}
    />
  );
}
