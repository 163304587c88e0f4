/*
 * Fills the place of a fortune that cannot be drawn yet, with either a failure notice and a retry
 * or a skeleton of the page. The skeleton follows the real layout from the mood bars over the
 * summary card to the category row, and takes its number of bars and cards from the metric order.
 * Both states share a minimum height, so a change between them does not collapse the page.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Bone, Skeleton } from '@/ui/states/Skeleton';
import { Text } from '@/ui/text/Text';
import { FORTUNE_TRANSLATION_PENDING, type FortuneRequestState } from '../../fortune/fortune-cache';
import { GLASS_CARD } from '../Section';
import { MOOD_METRIC_ORDER } from './metric-cards';

export function FortuneInsightRequestState({
  errorMessage,
  isLoading,
  onRetry,
}: FortuneRequestState & { onRetry: () => void }) {
  const { t } = useTranslation('home');
  // Loading wins over an old error, so a retry brings the skeleton back. A pending translation
  // arrives as an error message but counts as waiting, and so does the state with neither loading
  // nor error. The message itself only picks the branch; the reader sees a translated text.
  if (!isLoading && errorMessage && errorMessage !== FORTUNE_TRANSLATION_PENDING) {
    return (
      <LoadFailed
        analytics="home.fortune_insight.retry"
        message={t('fortuneInsight.loadError')}
        retryLabel={t('fortuneInsight.retry')}
        onRetry={onRetry}
        style={styles.state}
      />
    );
  }
  // Grouped as one accessible element, so a screen reader announces a single progress label and
  // not the separate bones.
  return (
    <View accessible role="progressbar" aria-label={t('fortuneInsight.loading')} style={styles.state}>
      <Skeleton style={styles.blocks}>
        <View style={styles.mood}>
          <Bone width={96} height={84} radius={20} />
          {MOOD_METRIC_ORDER.map((key) => (
            <Bone key={key} width={10} height={84} />
          ))}
        </View>
        <View style={styles.overall}>
          <Bone width="40%" height={16} />
          <Bone />
          <Bone width="76%" />
          <Bone width={88} height={32} style={styles.action} />
        </View>
        <View style={styles.categories}>
          {MOOD_METRIC_ORDER.map((key) => (
            <Bone key={key} width="23%" height={86} radius={20} />
          ))}
        </View>
      </Skeleton>
      <Text variant="footnote" weight="regular" style={styles.caption}>
        {t('fortuneInsight.loading')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  state: { minHeight: 520 },
  blocks: { gap: 24 },
  mood: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 24, paddingVertical: 8 },
  overall: { ...GLASS_CARD, gap: 16, padding: 16 },
  action: { alignSelf: 'flex-end' },
  categories: { flexDirection: 'row', justifyContent: 'space-between' },
  caption: { marginTop: 28, color: PALETTE.inkMuted, textAlign: 'center' },
});
