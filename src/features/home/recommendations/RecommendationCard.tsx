import type { HomeRecommendationItem } from '@orlavo/shared-types/home-recommendation';
import { StyleSheet, View } from 'react-native';
import { formatBoundedRating } from '@/core/bounded-rating';
import { openLiveRoom } from '@/features/live-streaming/public/open-room';
import { resolveMasterSpecialties, useMasterSpecialtiesCatalog } from '@/features/master/public/specialties';
import {
  ProfileRecommendationCardContent,
  profileRecommendationCardStyles as shared,
} from '@/features/party/public/recommendation-card';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/colors';
import { Pressable } from '@/ui/Pressable';
import { RemotePicture } from '@/ui/RemotePicture';
import { sharedAssets } from '@/ui/shared-assets';
import { Text } from '@/ui/Text';
import { useNavigationSingleFlight } from '@/ui/use-navigation-single-flight';
import { newHomeAssets } from '../pictures';
import { DOWNWARDS } from '../today/glass';
import { openTracked } from '../today/navigate-from-home';

type MasterItem = Extract<HomeRecommendationItem, { type: 'master' }>;

export function RecommendationCard({ item, width }: { item: HomeRecommendationItem; width: number }) {
  const guard = useNavigationSingleFlight();
  const { subjectId, type } = item;
  const open = () =>
    type === 'master'
      ? guard(() =>
          openTracked('sheet1.p11', { pathname: '/master-detail', params: { masterId: subjectId } }),
        )
      : void openLiveRoom({ roomId: subjectId });
  return (
    <Pressable
      analytics={{ name: 'new_home.recommendation.press', params: { type } }}
      testID={`recommendation-card-${subjectId}`}
      accessibilityRole="button"
      onPress={open}
      style={[shared.card, { width, maxWidth: '100%' }]}
    >
      {item.type === 'master' ? <Master item={item} /> : <Room item={item} />}
    </Pressable>
  );
}

function Master({ item }: { item: MasterItem }) {
  const { t } = useTranslation('home');
  const { t: partyText } = useTranslation('party');
  const { catalog } = useMasterSpecialtiesCatalog();
  const specialties = resolveMasterSpecialties(item.specialties, catalog ?? { items: [] });
  return (
    <ProfileRecommendationCardContent
      name={item.title}
      specialties={specialties.items.map(({ label }) => label)}
      metricValue={item.ordersCount ?? '--'}
      metricLabel={partyText('stats.users')}
      rating={formatBoundedRating(item.ratingAvg)}
      ratingIcon={<newHomeAssets.star width={12} />}
      imageUrl={item.coverUrl}
      imageTestID={`recommendation-image-${item.subjectId}`}
      availability={
        item.onlineStatus !== 'offline' && (
          <View style={shared.availabilityBadge}>
            <Text variant="caption2" weight="semiBold" style={shared.availabilityText}>
              {t(`newHome.recommendations.${item.onlineStatus === 'online' ? 'online' : 'busy'}`)}
            </Text>
          </View>
        )
      }
    />
  );
}

function Room({ item }: { item: Exclude<HomeRecommendationItem, MasterItem> }) {
  const { t } = useTranslation('home');
  const kind = item.type === 'live-room' ? 'live' : 'voice';
  const KindIcon = newHomeAssets[kind];
  return (
    <>
      <RemotePicture
        url={item.coverUrl}
        fallback={sharedAssets.avatar}
        style={shared.image}
        testID={`recommendation-image-${item.subjectId}`}
      />
      <View style={styles.badges}>
        <View style={[shared.availabilityBadge, styles.inRow, styles.kind, styles[kind]]}>
          <KindIcon width={12} />
          <Text variant="caption2" weight="semiBold" numberOfLines={1} style={[styles.light, styles.kind]}>
            {t(`newHome.recommendations.${kind}`)}
          </Text>
        </View>
        {item.metricsAvailable !== false && (
          <View style={[shared.ratingBadge, styles.inRow]}>
            <newHomeAssets.online width={12} />
            <Text variant="caption2" weight="semiBold" style={styles.light}>
              {item.hotScore}
            </Text>
          </View>
        )}
      </View>
      <Gradient {...DOWNWARDS} colors={['#2B0C5500', '#2B0C55E6']} locations={[0, 0.65]} style={styles.shade}>
        <Text variant="footnote" weight="semiBold" numberOfLines={1} style={styles.light}>
          {item.title}
        </Text>
      </Gradient>
    </>
  );
}

const styles = StyleSheet.create({
  badges: {
    position: 'absolute',
    top: 8,
    left: 6,
    right: 6,
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 3,
  },
  inRow: { position: 'relative', top: 0, left: 0, right: 0, paddingHorizontal: 6 },
  kind: { flexShrink: 1 },
  live: { backgroundColor: PALETTE.rose },
  voice: { backgroundColor: PALETTE.brand },
  light: { color: PALETTE.white },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: 10, paddingTop: 26 },
});
