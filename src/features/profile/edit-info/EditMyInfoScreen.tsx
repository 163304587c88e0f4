import { useTranslation } from '@/i18n';
import { useMe } from '@/services/me';
import { SubPage } from '@/ui/page/SubPage';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { MyInfoEditor } from './MyInfoEditor';

// The form waits for the record: saved from an empty one, what the server knows would be lost.
export function EditMyInfoScreen() {
  const { t } = useTranslation('profile');
  const { data: me, error, refetch } = useMe();
  return (
    <SubPage title={t('editMyInfo.title')} parent="/(tabs)/profile" backLabel={t('editMyInfo.actions.back')}>
      {me ? (
        <MyInfoEditor me={me} />
      ) : error ? (
        <LoadFailed analytics="profile.edit_my_info.retry" error={error} onRetry={refetch} />
      ) : (
        <Loading />
      )}
    </SubPage>
  );
}
