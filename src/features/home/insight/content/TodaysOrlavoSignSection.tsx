/*
 * Shows the daily sign as centred text on a gradient card, with a drawing in two of its corners.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import { NewHomeSignSparkles, newHomeAssets } from '../../pictures';
import { GLASS_CARD, Section } from '../Section';

/**
 * Colour stops of the card's gradient, in the order in which they are drawn.
 */
const DAWN = ['#EADCFF', '#FDE6F4', '#FFF1DC'];

export const TodaysOrlavoSignSection = ({ dailySign, title }: { dailySign: string; title: string }) => (
  <Section icon={newHomeAssets.signIcon} title={title}>
    <Gradient colors={DAWN} style={styles.card}>
      <View style={styles.sparkles}>
        <NewHomeSignSparkles width={22} height={30} />
      </View>
      <Text variant="subhead" weight="regular" style={styles.sign}>
        {dailySign}
      </Text>
      <Image source={newHomeAssets.signDecoration} resizeMode="contain" style={styles.decoration} />
    </Gradient>
  </Section>
);

/**
 * The side padding of 44 keeps the text clear of both drawings: the sparkles reach 14 + 22 = 36
 * from the left, the decoration 10 + 33 = 43 from the right. Enlarging either one needs more
 * padding.
 */
const styles = StyleSheet.create({
  card: {
    ...GLASS_CARD,
    minHeight: 90,
    justifyContent: 'center',
    paddingHorizontal: 44,
    paddingVertical: 16,
    overflow: 'hidden',
  },
  sign: { fontSize: 14, color: PALETTE.brandDeep, textAlign: 'center' },
  sparkles: { position: 'absolute', top: 12, left: 14 },
  decoration: { position: 'absolute', right: 10, bottom: 10, width: 33, height: 30 },
});
