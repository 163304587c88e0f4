import type { HomeRecommendationItem } from '@orlavo/shared-types/home-recommendation';
import { StyleSheet, View } from 'react-native';
import { formatBoundedRating } from '@/core/text/bounded-rating';
import { openLiveRoom } from '@/features/live-room/public/open-room';
import { resolveMasterSpecialties, useMasterSpecialtiesCatalog } from '@/features/master/public/specialties';
import {
  ProfileRecommendationCardContent,
  profileRecommendationCardStyles as shared,
} from '@/features/master-page/public/recommendation-card';
import { RoomCardFace } from '@/features/rooms/public/card';
import { useTranslation } from '@/i18n';
import { Pressable } from '@/ui/press/Pressable';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Text } from '@/ui/text/Text';
import { newHomeAssets } from '../pictures';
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
      ratingIcon={<newHomeAssets.star width={14} />}
      imageUrl={item.coverUrl}
      imageTestID={`recommendation-image-${item.subjectId}`}
      availability={
        item.onlineStatus !== 'offline' && (
          <View style={[shared.availabilityBadge, item.onlineStatus !== 'online' && shared.busyBadge]}>
            <Text variant="caption2" weight="semiBold" style={shared.availabilityText}>
              {t(`newHome.recommendations.${item.onlineStatus === 'online' ? 'online' : 'busy'}`)}
            </Text>
          </View>
        )
      }
    />
  );
}

const Room = ({ item }: { item: Exclude<HomeRecommendationItem, MasterItem> }) => (
  <View style={styles.room}>
    <RoomCardFace
      title={item.title}
      coverUrl={item.coverUrl}
      mediaMode={item.type === 'live-room' ? 'video' : 'voice'}
      heat={item.metricsAvailable === false ? null : item.hotScore}
      coverTestID={`recommendation-image-${item.subjectId}`}
    />
  </View>
);

const styles = StyleSheet.create({ room: { aspectRatio: 1 } });
