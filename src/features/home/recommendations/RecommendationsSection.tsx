import type { HomeRecommendationItem } from '@orlavo/shared-types/home-recommendation';
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/colors';
import { Empty } from '@/ui/Empty';
import { LoadFailed } from '@/ui/LoadFailed';
import { Pressable } from '@/ui/Pressable';
import { RemotePicture } from '@/ui/RemotePicture';
import { Bone } from '@/ui/Skeleton';
import { sharedAssets } from '@/ui/shared-assets';
import { Text } from '@/ui/Text';
import { useNavigationSingleFlight } from '@/ui/use-navigation-single-flight';
import { newHomeAssets } from '../pictures';
import { openTracked } from '../today/navigate-from-home';
import { SectionTitle } from '../today/SectionTitle';
import { useHomeRecommendations } from './use-home-recommendations';

export function RecommendationsSection() {
  const { t } = useTranslation('home');
  const { data, error, refetch } = useHomeRecommendations();
  return (
    <View>
      <SectionTitle mark="recommendations">{t('newHome.sections.recommendations')}</SectionTitle>
      {!data &&
        (error ? (
          <LoadFailed compact error={error} analytics="new_home.recommendations.retry" onRetry={refetch} />
        ) : (
          <Bone height={120} radius={20} />
        ))}
      {data?.items.length === 0 && (
        <Empty
          compact
          action={{
            analytics: 'new_home.recommendations.retry',
            label: t('newHome.lucky.retry'),
            onPress: () => void refetch(),
          }}
        />
      )}
      <View style={styles.grid}>
        {data?.items.map((item) => (
          <RecommendationCard key={item.id} item={item} />
        ))}
      </View>
    </View>
  );
}

const BADGES = {
  'live-room': 'live',
  'voice-room': 'voice',
  online: 'online',
  connecting: 'busy',
  offline: null,
} as const;

function RecommendationCard({ item }: { item: HomeRecommendationItem }) {
  const { t } = useTranslation('home');
  const { t: partyText } = useTranslation('party');
  const guard = useNavigationSingleFlight();
  const { subjectId, type } = item;
  const master = item.type === 'master' ? item : null;
  const badge = BADGES[item.type === 'master' ? item.onlineStatus : item.type];
  const figure =
    item.type === 'master'
      ? item.ratingAvg?.toFixed(1)
      : item.metricsAvailable !== false && String(item.hotScore);
  const open = () =>
    master
      ? openTracked('sheet1.p11', { pathname: '/master-detail', params: { masterId: subjectId } })
      : router.navigate({ pathname: '/live-room-entry', params: { roomId: subjectId } });
  return (
    <Pressable
      analytics={{ name: 'new_home.recommendation.press', params: { type } }}
      testID={`recommendation-card-${subjectId}`}
      accessibilityRole="button"
      onPress={() => guard(open)}
      style={styles.card}
    >
      <RemotePicture
        url={item.coverUrl}
        fallback={sharedAssets.avatar}
        style={styles.cover}
        testID={`recommendation-image-${subjectId}`}
      />
      {badge && (
        <Text
          variant="caption2"
          weight="medium"
          style={[styles.badge, styles.light, master ? styles.available : styles.kind]}
        >
          {t(`newHome.recommendations.${badge}`)}
        </Text>
      )}
      {figure ? (
        <View style={[styles.badge, styles.figure]}>
          {master ? <newHomeAssets.star width={12} /> : <newHomeAssets.online width={12} />}
          <Text variant="caption2" weight="medium" style={styles.light}>
            {figure}
          </Text>
        </View>
      ) : null}
      <View style={styles.texts}>
        <Text variant="subhead" weight="semiBold" numberOfLines={1}>
          {item.title}
        </Text>
        {master && (
          <Text variant="caption1" weight="medium" numberOfLines={1} style={styles.specialties}>
            {master.specialties.join(' · ')}
          </Text>
        )}
        {master && (
          <Text
            variant="caption1"
            weight="regular"
            style={styles.muted}
          >{`${master.ordersCount ?? '--'} ${partyText('stats.users')}`}</Text>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 12,
    paddingTop: 4,
  },
  card: { width: '48.3%', borderRadius: 20, overflow: 'hidden', backgroundColor: PALETTE.white },
  cover: { width: '100%', aspectRatio: 1 },
  badge: {
    position: 'absolute',
    top: 8,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: 'hidden',
  },
  available: { left: 8, backgroundColor: '#137A4B' },
  kind: { left: 8, backgroundColor: PALETTE.brand },
  figure: { right: 8, flexDirection: 'row', alignItems: 'center', gap: 3, backgroundColor: '#2B0C55CC' },
  light: { color: PALETTE.white },
  texts: { padding: 10, gap: 2 },
  specialties: { color: PALETTE.brand },
  muted: { color: PALETTE.inkMuted },
});
