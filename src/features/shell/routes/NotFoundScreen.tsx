import { router } from 'expo-router';
import { useTranslation } from '@/i18n';
import { Empty } from '@/ui/states/Empty';
import { NoticePage } from '../failure/NoticePage';

export function NotFoundScreen() {
  const { t } = useTranslation('common');
  return (
    <NoticePage title={t('notFound.title')}>
      <Empty
        title={t('notFound.description')}
        action={{
          label: t('notFound.cta'),
          analytics: 'app.not_found.go_home',
          onPress: () => router.replace('/'),
        }}
      />
    </NoticePage>
  );
}
