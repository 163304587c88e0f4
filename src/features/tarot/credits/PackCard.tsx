import type { TarotCreditPack } from '@orlavo/shared-types/tarot';
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Pressable } from '@/ui/press/Pressable';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';
import { tarotBillingImages } from './billing-images';

const { packCardBack } = tarotBillingImages;

interface PackCardProps {
  pack: TarotCreditPack;
  selected: boolean;
  disabled: boolean;
  onPress: () => void;
}

export function PackCard({ pack, selected, disabled, onPress }: PackCardProps) {
  const { t } = useTranslation('chat');
  const { packCode, creditQuantity, coinAmount } = pack;
  return (
    <Pressable
      accessibilityLabel={t('tarot.billing.packA11y', { count: creditQuantity, coins: coinAmount })}
      accessibilityRole="button"
      accessibilityState={{ disabled, selected }}
      analytics="tarot.billing.select_credit_pack"
      disabled={disabled}
      onPress={onPress}
      style={[styles.card, selected && styles.selected, disabled && styles.dimmed]}
      testID={`tarot-credit-pack-${packCode}`}
    >
      <View>
        <Image source={packCardBack} style={[styles.picture, styles.left]} />
        <Image source={packCardBack} style={[styles.picture, styles.right]} />
        <Image source={packCardBack} style={styles.picture} />
      </View>
      <Text numberOfLines={2} style={styles.count}>
        +{t('tarot.billing.readingCount', { count: creditQuantity })}
      </Text>
      <CoinAmount amount={coinAmount} style={styles.cost} textStyle={styles.price} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    minWidth: 0,
    minHeight: 156,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    padding: 8,
    borderRadius: 16,
    borderWidth: 1.5,
    borderColor: '#E4DAF2',
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  selected: { borderColor: '#8D35FF', backgroundColor: '#F3E8FF' },
  dimmed: { opacity: 0.58 },
  picture: { width: 35, height: 61, borderRadius: 4 },
  left: { position: 'absolute', transform: [{ translateX: -8 }, { rotate: '-15deg' }] },
  right: { position: 'absolute', transform: [{ translateX: 8 }, { rotate: '15deg' }] },
  cost: { maxWidth: '100%', gap: 4 },
  count: {
    color: '#212121',
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'center',
  },
  price: { color: PALETTE.brandDeep, fontFamily: FONT_FAMILY.poppinsSemiBold, fontSize: 14, lineHeight: 22 },
});
