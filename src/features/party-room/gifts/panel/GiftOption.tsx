/*
 * Draws one gift of the catalog as a radio button with picture, name and price. It keeps no
 * selection: a press reports the gift's id upwards, and the new choice comes back through
 * isSelected.
 */
import type { LiveGiftCatalogItem } from '@orlavo/shared-types/live-gift';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { GiftVisual } from '@/features/rooms/public/gift-visual';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { Pressable } from '@/ui/press/Pressable';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';

interface GiftOptionProps {
  gift: LiveGiftCatalogItem;
  isSelected: boolean;
  /**
   * Should stay the same function between renders, because memo compares it and a new one would
   * redraw every tile.
   */
  onSelect: (giftId: string) => void;
}

/**
 * With unchanged gifts and callback, a new choice redraws two tiles only: the one that loses the
 * mark and the one that gets it.
 */
export const GiftOption = memo(({ gift, isSelected, onSelect }: GiftOptionProps) => {
  const { t } = useTranslation('party');
  const { giftId, displayName, iconUrl } = gift;
  // Goes into the tile's label, since a screen reader reads that label in place of the texts
  // inside. The prefix takes this key from 'reports', although the hook is bound to 'party'.
  const price = t('reports:accessibility.price', { coins: gift.priceCoins });
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected, selected: isSelected }}
      accessibilityLabel={`${t('liveGifts.a11y.selectGift', { name: displayName })}, ${price}`}
      analytics={{ name: 'party.live_gifts.select_gift', params: { giftId } }}
      onPress={() => onSelect(giftId)}
      style={[styles.tile, isSelected && styles.selected]}
      testID={`live-gift-option-${giftId}`}
    >
      <GiftVisual giftId={giftId} iconUrl={iconUrl} size={58} />
      <Text variant="caption2" weight="medium" numberOfLines={2} style={styles.name}>
        {displayName}
      </Text>
      <CoinAmount
        variant="caption2"
        weight="regular"
        amount={gift.priceCoins}
        coinSize={12}
        coinTestID={`live-gift-price-coin-${giftId}`}
        style={styles.price}
        textStyle={styles.coins}
      />
    </Pressable>
  );
});

/**
 * A quarter of the width puts four tiles in a row. The border is there from the start, only
 * transparent, so selecting a tile colours it without moving its content. The name grows to fill
 * the spare height, which keeps the prices at the lower edge.
 */
const styles = StyleSheet.create({
  tile: {
    width: '25%',
    minHeight: 104,
    paddingTop: 4,
    paddingBottom: 7,
    paddingHorizontal: 3,
    alignItems: 'center',
    borderRadius: 12,
    borderWidth: 1.5,
    borderColor: 'transparent',
  },
  selected: { borderColor: PALETTE.brand, backgroundColor: 'rgba(141, 53, 255, 0.16)' },
  name: { flexGrow: 1, maxWidth: '100%', color: PALETTE.white, textAlign: 'center' },
  price: { gap: 3 },
  coins: { color: ROOM_COLORS.soft },
});
