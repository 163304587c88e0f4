/*
 * Shows a message with one button below it, on a pale gradient card. The texts and the press
 * handler come from the caller, so the card keeps no state and decides nothing about credits
 * itself.
 */
import { StyleSheet } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface TarotQuotaExhaustedCardProps {
  title: string;
  buttonLabel: string;
  onPress: () => void;
}

/**
 * The button's label is also its accessibility label, so a screen reader gets the whole text even
 * where the single visible line is cut short.
 */
export const TarotQuotaExhaustedCard = ({ title, buttonLabel, onPress }: TarotQuotaExhaustedCardProps) => (
  <Gradient
    colors={['rgba(255, 255, 255, 0.7)', 'rgba(233, 213, 255, 0.7)']}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 1 }}
    style={styles.card}
    testID="tarot-quota-exhausted-card"
  >
    <Text style={styles.title}>{title}</Text>
    <Pressable
      accessibilityLabel={buttonLabel}
      accessibilityRole="button"
      analytics="tarot.billing.open_credit_packs"
      onPress={onPress}
      style={styles.press}
      testID="tarot-unlock-readings-button"
    >
      <Gradient colors={['#C27AFF', '#9848FF']} style={styles.button}>
        <Text numberOfLines={1} style={styles.label}>
          {buttonLabel}
        </Text>
      </Gradient>
    </Pressable>
  </Gradient>
);

/**
 * The button fills the card up to 269 wide; beyond that the card's centred alignment keeps it in
 * the middle. Its radius of 20 is half its height of 40, which makes the ends round.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    marginTop: 14,
    marginBottom: 10,
    padding: 16,
    alignItems: 'center',
    gap: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.9)',
  },
  title: {
    color: '#212121',
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
  },
  press: { width: '100%', maxWidth: 269 },
  button: {
    height: 40,
    paddingHorizontal: 12,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { color: '#FFFFFF', fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 16, lineHeight: 24 },
});
