import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { useMissingPart } from '../today/missing-parts';
import { PAGE_MARGIN } from '../today/Strip';
import { SectionTitle } from '../today/sections/SectionTitle';
import { CardBones } from './CardBones';
import { RecommendationCard } from './RecommendationCard';
import { useHomeRecommendations } from './use-home-recommendations';

const GAP = 12;

export function RecommendationsSection() {
  const { t } = useTranslation('home');
  const { data, error, refetch } = useHomeRecommendations();
  const cardWidth = (useWindowDimensions().width - 2 * PAGE_MARGIN - GAP) / 2;
  const isMissing = !data && error !== null;
  const { isToldAbove, askForAll } = useMissingPart('recommendations', isMissing, refetch);
  if (isToldAbove) return null;
  return (
    <View>
      <SectionTitle mark="recommendations">{t('newHome.sections.recommendations')}</SectionTitle>
      {!data &&
        (isMissing ? (
          <LoadFailed compact error={error} analytics="new_home.recommendations.retry" onRetry={askForAll} />
        ) : (
          <CardBones />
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
      {data && (
        <View style={styles.grid}>
          {[0, 1].map((column) => (
            <View key={column} style={styles.column}>
              {data.items
                .filter((_, index) => index % 2 === column)
                .map((item) => (
                  <RecommendationCard key={item.id} item={item} width={cardWidth} />
                ))}
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', gap: GAP, paddingTop: 4 },
  column: { flex: 1, gap: GAP },
});
