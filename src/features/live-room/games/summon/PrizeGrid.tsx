import type { LiveSummonPanelPrize } from '@orlavo/shared-types/live-summon';
import { StyleSheet, View } from 'react-native';
import { GiftVisual } from '@/features/rooms/public/gift-visual';
import { useTranslation } from '@/i18n';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';
import { layOutPrizes } from './prize-layout';

/** The first prize stands large beside the next two. `scale` is 1 on a window of 375. */
export function PrizeGrid({ prizes, scale }: { prizes: readonly LiveSummonPanelPrize[]; scale: number }) {
  const [first, second, third, ...rest] = prizes;
  const card = (prize: LiveSummonPanelPrize) => <PrizeCard key={prize.prizeId} prize={prize} scale={scale} />;
  const { gap, width } = layOutPrizes(scale);
  if (!first || !second || !third)
    return <View style={[styles.grid, gap, { width }]}>{prizes.map(card)}</View>;
  return (
    <View style={[styles.grid, gap, { width }]}>
      <PrizeCard prize={first} scale={scale} isFeatured />
      <View style={gap}>{[second, third].map(card)}</View>
      {rest.map(card)}
    </View>
  );
}

interface PrizeCardProps {
  prize: LiveSummonPanelPrize;
  scale: number;
  isFeatured?: boolean;
}

function PrizeCard({ prize: { gift, pity }, scale, isFeatured = false }: PrizeCardProps) {
  const { t } = useTranslation('liveKit');
  return (
    <View
      style={[styles.card, layOutPrizes(scale).card, isFeatured && styles.featured]}
      testID="live-summon-prize"
    >
      <GiftVisual giftId={gift.giftId} iconUrl={gift.iconUrl} size={(isFeatured ? 76 : 50) * scale} />
      <View style={[styles.words, isFeatured && styles.centred]}>
        <Text variant="caption1" weight="semiBold" numberOfLines={2} style={styles.name}>
          {gift.displayName}
        </Text>
        <View style={styles.value}>
          <Text variant="caption2" style={styles.note}>
            {t('summon.value')}
          </Text>
          <CoinAmount amount={gift.priceCoins} coinSize={12} textStyle={styles.price} />
        </View>
        {pity && (
          <Text variant="caption2" numberOfLines={1} style={styles.note}>
            {`${t('summon.pity')} ${pity.progress}/${pity.threshold}`}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'center' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: DARK_SHEET.hairline,
    backgroundColor: DARK_SHEET.raised,
  },
  featured: {
    flexDirection: 'column',
    justifyContent: 'center',
    gap: 4,
    borderColor: '#FFD868',
    backgroundColor: DARK_SHEET.chosen,
  },
  words: { flexShrink: 1, gap: 1 },
  centred: { alignItems: 'center' },
  name: { color: DARK_SHEET.text, lineHeight: 16 },
  value: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  note: { color: DARK_SHEET.soft },
  price: { fontSize: 11, lineHeight: 16, color: DARK_SHEET.text },
});
