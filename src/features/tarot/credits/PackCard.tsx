import type { TarotCreditPack } from '@orlavo/shared-types/tarot';
import { Image, StyleSheet } from 'react-native';
import cardBack from '@/assets/tarot/card-back.webp';
import { useTranslation } from '@/i18n';
import { FONT_FAMILY } from '@/ui/fonts';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';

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
      style={[styles.card, selected && styles.selected]}
      testID={`tarot-credit-pack-${packCode}`}
    >
      <Image source={cardBack} style={styles.picture} />
      <Text numberOfLines={2} style={styles.count}>
        +{t('tarot.billing.readingCount', { count: creditQuantity })}
      </Text>
      <Text numberOfLines={1} style={styles.price}>
        {coinAmount}
      </Text>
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
  picture: { width: 40, height: 69, borderRadius: 5 },
  count: {
    color: '#212121',
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'center',
  },
  price: { color: '#8D35FF', fontFamily: FONT_FAMILY.poppinsSemiBold, fontSize: 14, lineHeight: 22 },
});
