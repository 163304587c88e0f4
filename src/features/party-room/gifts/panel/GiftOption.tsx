import type { LiveGiftCatalogItem } from '@orlavo/shared-types/live-gift';
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { formatCoins } from '@/core/text/format-number';
import { GiftVisual } from '@/features/rooms/public/gift-visual';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { masterImages } from '@/ui/pictures/images/master-images';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface GiftOptionProps {
  gift: LiveGiftCatalogItem;
  isSelected: boolean;
  onSelect: (giftId: string) => void;
}

export const GiftOption = memo(({ gift, isSelected, onSelect }: GiftOptionProps) => {
  const { t } = useTranslation('party');
  const { giftId, displayName, iconUrl } = gift;
  const price = formatCoins(gift.priceCoins);
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected, selected: isSelected }}
      accessibilityLabel={t('liveGifts.a11y.selectGift', { name: `${displayName} ${price}` })}
      analytics={{ name: 'party.live_gifts.select_gift', params: { giftId } }}
      onPress={() => onSelect(giftId)}
      style={[styles.tile, isSelected && styles.selected]}
      testID={`live-gift-option-${giftId}`}
    >
      <GiftVisual giftId={giftId} iconUrl={iconUrl} size={58} />
      <Text variant="caption2" weight="medium" numberOfLines={2} style={styles.name}>
        {displayName}
      </Text>
      <View style={styles.price}>
        <Image
          source={masterImages.orlavoCoin}
          style={styles.coin}
          testID={`live-gift-price-coin-${giftId}`}
        />
        <Text variant="caption2" weight="regular" style={styles.coins}>
          {price}
        </Text>
      </View>
    </Pressable>
  );
});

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
  price: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  coin: { width: 12, height: 12 },
  coins: { color: ROOM_COLORS.soft },
});
