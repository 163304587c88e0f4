import { MARKETING_CHANNELS } from '@orlavo/shared-types/marketing';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { useUserId } from '@/store/auth.store';
import { PALETTE } from '@/ui/look/colors';
import { SubPage } from '@/ui/page/SubPage';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { Text } from '@/ui/text/Text';
import { useMarketingPreferences } from '../content/marketing-queries';
import { marketingPreference } from '../content/marketing-rules';
import { PreferenceRow } from './PreferenceRow';

export function MarketingNotificationsScreen() {
  const { t } = useTranslation('profile');
  const userId = useUserId();
  return (
    <SubPage title={t('marketing.title')} backLabel={t('notifications.actions.back')} parent="/settings">
      <ScrollView contentContainerStyle={styles.body}>
        <Text variant="footnote" weight="regular" style={styles.note}>
          {t(userId ? 'marketing.description' : 'marketing.signIn')}
        </Text>
        {userId && <PreferenceRows key={userId} />}
      </ScrollView>
    </SubPage>
  );
}

function PreferenceRows() {
  const { t } = useTranslation('profile');
  const { data, isPending, error, refetch } = useMarketingPreferences();
  if (isPending) return <Loading />;
  if (!data)
    return (
      <LoadFailed
        analytics="marketing.preferences.retry"
        error={error}
        message={t('marketing.loadError')}
        retryLabel={t('marketing.retry')}
        onRetry={refetch}
      />
    );
  return (
    <View style={styles.card}>
      {MARKETING_CHANNELS.map((channel) => (
        <PreferenceRow
          key={channel}
          channel={channel}
          value={marketingPreference(data.preferences, channel)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, gap: 20, padding: 16 },
  note: { color: PALETTE.inkMuted },
  card: { borderRadius: 20, paddingHorizontal: 16, backgroundColor: PALETTE.white },
});
