import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { useMe } from '@/services/me';
import { ActivityIndicator } from '@/ui/ActivityIndicator';
import { PALETTE } from '@/ui/colors';
import { FONT_FAMILY } from '@/ui/fonts';
import { OrlavoButton } from '@/ui/OrlavoButton';
import { Text } from '@/ui/Text';
import { ProfileSubPage } from '../components/ProfileSubPage';
import { MyInfoEditor } from './MyInfoEditor';

export function EditMyInfoScreen() {
  const { t } = useTranslation(['profile', 'common']);
  const { data: me, isError, refetch } = useMe();
  return (
    <ProfileSubPage
      title={t('editMyInfo.title')}
      parent="/(tabs)/profile"
      backLabel={t('editMyInfo.actions.back')}
    >
      {me ? (
        <MyInfoEditor me={me} />
      ) : (
        // Saved from an empty form, what the server knows would be lost.
        <View style={styles.waiting}>
          {isError ? (
            <>
              <Text style={styles.failure}>{t('common:unhandledApiError.server')}</Text>
              <View style={styles.retry}>
                <OrlavoButton analytics="profile.edit_my_info.retry" onPress={() => void refetch()}>
                  {t('common:embeddedBrowser.actions.retry')}
                </OrlavoButton>
              </View>
            </>
          ) : (
            <ActivityIndicator size="large" color={PALETTE.brand} />
          )}
        </View>
      )}
    </ProfileSubPage>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  failure: {
    color: PALETTE.greyDark,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 15,
    lineHeight: 23,
    textAlign: 'center',
  },
  retry: { width: 140 },
});
