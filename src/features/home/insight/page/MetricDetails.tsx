/*
 * Lets the reader pick a metric from a row of cards and shows its picture, score and description
 * below. The selection lives in the parent: a tap goes out through onSelect and comes back as
 * selected, together with the matching score. The descriptions of all metrics stay mounted in the
 * detail card and the unselected ones are made invisible, so the card keeps its height when the
 * selection changes.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { GLASS_CARD } from '../Section';
import {
  getMetricLabel,
  METRIC_CARDS,
  METRIC_CATEGORY_CARDS,
  type MetricCard,
  type MetricKey,
  shortenMetricLabel,
} from './metric-cards';

interface MetricDetailsProps {
  selected: MetricKey;
  /**
   * Belongs to the selected metric, so the parent must change it in step with selected.
   */
  score: number;
  /**
   * Runs for each category on every render and not just for the selected one, because the hidden
   * texts take part in the layout. It should stay cheap.
   */
  describe: (key: MetricKey) => string;
  onSelect: (key: MetricKey) => void;
}

export function MetricDetails({ selected, score, describe, onSelect }: MetricDetailsProps) {
  const { t } = useTranslation('home');
  // The accent colours the score in the detail card, and the picture is the one on the selected
  // category card.
  const { accent, picture } = METRIC_CARDS[selected];
  return (
    <View style={styles.details}>
      <View style={styles.row}>
        {METRIC_CATEGORY_CARDS.map((card) => (
          <MetricCategoryCard
            key={card.key}
            active={card.key === selected}
            card={card}
            label={getMetricLabel(t, card.key)}
            onPress={() => onSelect(card.key)}
          />
        ))}
      </View>
      <DetailCard accent={accent} imageSource={picture} score={score} title={getMetricLabel(t, selected)}>
        {METRIC_CATEGORY_CARDS.map(({ key }) => (
          <Text
            key={key}
            variant="subhead"
            weight="regular"
            aria-hidden={key !== selected}
            style={[styles.description, key !== selected && styles.unseen]}
          >
            {describe(key)}
          </Text>
        ))}
      </DetailCard>
    </View>
  );
}

interface MetricCategoryCardProps {
  active: boolean;
  card: MetricCard;
  label: string;
  onPress: () => void;
}

/**
 * The full label goes to the screen reader, while the visible one is shortened to fit a quarter of
 * the row. It stays on one line and may shrink to 70 percent of its size before it is cut off.
 */
export const MetricCategoryCard = ({ active, card, label, onPress }: MetricCategoryCardProps) => (
  <Pressable
    analytics="home.fortune_insight.select_metric_category"
    accessibilityRole="button"
    accessibilityLabel={label}
    accessibilityState={{ selected: active }}
    onPress={onPress}
    style={[styles.category, active && styles.activeCategory]}
  >
    {active && <View style={styles.pointer} />}
    <Image source={card.picture} resizeMode="contain" style={styles.categoryPicture} />
    <Text
      variant="caption1"
      weight="medium"
      adjustsFontSizeToFit
      minimumFontScale={0.7}
      numberOfLines={1}
      style={active ? styles.activeLabel : styles.label}
    >
      {shortenMetricLabel(label)}
    </Text>
  </Pressable>
);

interface DetailCardProps {
  accent: string;
  children: ReactNode;
  imageSource: ImageSourcePropType;
  score: number;
  title: string;
}

/**
 * Draws whatever children it is given in one row, and the children's own styles make them overlap.
 */
export const DetailCard = ({ accent, children, imageSource, score, title }: DetailCardProps) => (
  <View style={styles.detail} testID="fortune-insight-detail">
    <View style={styles.detailHeader}>
      <Image source={imageSource} resizeMode="contain" style={styles.detailPicture} />
      <Text variant="callout" weight="medium" style={styles.detailTitle}>
        {title}
      </Text>
      <Text variant="title1" weight="bold" style={{ color: accent }}>
        {score}
      </Text>
    </View>
    <View style={styles.descriptions}>{children}</View>
  </View>
);

/**
 * A description is as wide as the card and has a right margin of minus that width, so it takes up
 * no net width and the next one starts at the same left edge. Without flexShrink 0 the row could
 * squeeze them. Unseen uses opacity because display none would take the text out of the height;
 * aria-hidden then keeps it from screen readers. The pointer is a box without size whose coloured
 * top border forms a triangle, 10 wide and 5 high, pointing down.
 */
const styles = StyleSheet.create({
  details: { gap: 12 },
  row: { flexDirection: 'row', gap: 6 },
  category: { ...GLASS_CARD, flex: 1, alignItems: 'center', gap: 4, paddingVertical: 12, borderRadius: 20 },
  activeCategory: { borderColor: PALETTE.brandBright, backgroundColor: PALETTE.white },
  pointer: {
    position: 'absolute',
    top: 0,
    borderWidth: 5,
    borderBottomWidth: 0,
    borderColor: 'transparent',
    borderTopColor: PALETTE.brandBright,
  },
  categoryPicture: { width: 40, height: 40 },
  label: { color: PALETTE.inkMuted },
  activeLabel: { color: PALETTE.brand },
  detail: { ...GLASS_CARD, gap: 6, padding: 16 },
  detailHeader: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  detailPicture: { width: 28, height: 28 },
  detailTitle: { flex: 1, color: PALETTE.ink },
  // They lie on top of each other, so that the card is as high as the longest, and nothing below it ever moves.
  descriptions: { flexDirection: 'row' },
  description: {
    flexShrink: 0,
    width: '100%',
    marginRight: '-100%',
    fontSize: 14,
    color: PALETTE.inkSoft,
  },
  unseen: { opacity: 0 },
});
