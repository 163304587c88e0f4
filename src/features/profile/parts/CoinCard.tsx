/*
 * Lays out a gradient card with a title, a coin amount, and a footer that holds an action beside
 * an illustration. The caller's children are drawn first and so lie beneath the rest. The title,
 * amount and illustration let presses through to them, while the footer still lets its action be
 * pressed. A small gradient pill with a label and a chevron is offered apart, to be passed in as
 * the action.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronForward } from '@/ui/pictures/glyphs/chevron-forward';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';

interface CoinCardProps extends Pick<ComponentProps<typeof CoinAmount>, 'amount' | 'decimals'> {
  title: string;
  colors: readonly string[];
  /**
   * Runs the gradient from corner to corner, (0, 0) to (1, 1). Without it the colors go straight
   * across at half height, (0, 0.5) to (1, 0.5).
   */
  isDiagonal?: boolean;
  illustration: ImageSourcePropType;
  // What can be done with the coins.
  action: ReactNode;
  // Takes the presses beside the action.
  children?: ReactNode;
}

// The face of the wallet and of the earnings, which share a row.
export const CoinCard = ({
  title,
  amount,
  decimals,
  colors,
  isDiagonal,
  illustration,
  action,
  children,
}: CoinCardProps) => (
  <Gradient
    colors={colors}
    start={isDiagonal ? { x: 0, y: 0 } : { x: 0, y: 0.5 }}
    end={isDiagonal ? { x: 1, y: 1 } : { x: 1, y: 0.5 }}
    style={styles.card}
  >
    {children}
    <View style={styles.untouchable}>
      <Text numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.8} style={styles.title}>
        {title}
      </Text>
    </View>
    <CoinAmount
      amount={amount}
      decimals={decimals}
      minimumFontScale={0.6}
      style={styles.untouchable}
      textStyle={styles.amount}
    />
    <View style={styles.footer}>
      {action}
      <View style={styles.illustration}>
        <Image source={illustration} resizeMode="contain" style={styles.picture} />
      </View>
    </View>
  </Gradient>
);

/**
 * Has no press handling of its own; whatever encloses it has to supply that.
 */
export const CoinCardPill = ({ label, colors }: { label: string; colors: readonly string[] }) => (
  <Gradient colors={colors} style={styles.pill}>
    <Text numberOfLines={1} style={styles.pillLabel}>
      {label}
    </Text>
    <Glyph of={chevronForward} size={11} color={PALETTE.white} />
  </Gradient>
);

/**
 * The footer's automatic top margin takes up the spare height, which keeps it at the bottom of a
 * card stretched by its row. The illustration is 48 high, but its margins of -24 and -4 leave it a
 * claim of 20 on the footer's height, so it rises beside the amount without making the card
 * taller.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    minHeight: 114,
    gap: 4,
    borderRadius: 20,
    overflow: 'hidden',
    padding: 14,
  },
  untouchable: { pointerEvents: 'none' },
  title: {
    color: '#4B2A7B',
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 14,
    lineHeight: 21,
  },
  footer: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 4,
    marginTop: 'auto',
    pointerEvents: 'box-none',
  },
  // Gives way on narrow phones.
  illustration: {
    flexShrink: 1,
    width: 48,
    height: 48,
    marginTop: -24,
    marginRight: -6,
    marginBottom: -4,
    pointerEvents: 'none',
  },
  picture: { width: '100%', height: '100%' },
  amount: {
    color: '#2B0C55',
    fontFamily: FONT_FAMILY.poppinsSemiBold,
    fontSize: 20,
    lineHeight: 28,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    borderRadius: 12,
    paddingLeft: 10,
    paddingRight: 7,
  },
  pillLabel: {
    flexShrink: 1,
    color: PALETTE.white,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 12,
    lineHeight: 24,
  },
});
