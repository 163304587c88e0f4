/*
 * Draws a coin price struck through, to show that a report is free, with an optional gradient
 * label hanging off the top right corner. The mark passes its remaining props on to the badge, so
 * both follow the same `compact` and test ID suffix. A screen reader gets one text for the whole
 * mark, because the badge is hidden from it and the amount is too while the mark is accessible.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';

const LABEL_COLORS = ['#FFE9A6', '#FFC24B'] as const;
const LABEL_INK = '#5C2A00';

/**
 * The suffix tells several marks on a screen apart: 'report-free-price' with 'hero' gives
 * 'report-free-price-hero', and without a suffix the id stays as it is.
 */
const idOf = (id: string, suffix?: string) => (suffix ? `${id}-${suffix}` : id);

interface FreeReportPriceBadgeProps {
  compact?: boolean;
  freeNowLabel: string;
  style?: StyleProp<ViewStyle>;
  testIDSuffix?: string;
}

// A label on its container's top right corner.
export const FreeReportPriceBadge = ({
  compact = false,
  freeNowLabel,
  style,
  testIDSuffix,
}: FreeReportPriceBadgeProps) => (
  <View
    aria-hidden
    style={[styles.badge, compact && styles.compactBadge, style]}
    testID={idOf('report-free-now', testIDSuffix)}
  >
    <Gradient colors={LABEL_COLORS} style={styles.label}>
      <Text
        variant="caption2"
        weight="bold"
        numberOfLines={1}
        adjustsFontSizeToFit={compact}
        minimumFontScale={0.65}
        style={[styles.labelText, compact && styles.compactLabelText]}
      >
        {freeNowLabel}
      </Text>
    </Gradient>
  </View>
);

interface FreeReportPriceMarkProps extends Omit<FreeReportPriceBadgeProps, 'style'> {
  /**
   * False takes the role and label off the mark and stops hiding the amount, so
   * `priceAccessibility` and `freeLabel` then go unused.
   */
  accessible?: boolean;
  freeLabel: string;
  price: number;
  priceAccessibility: string;
  showBadge?: boolean;
}

export function FreeReportPriceMark({
  accessible = true,
  freeLabel,
  price,
  priceAccessibility,
  showBadge = true,
  ...badge
}: FreeReportPriceMarkProps) {
  // These are read from `badge` and not taken out of it, so the spread further down still hands
  // them on.
  const { compact = false, testIDSuffix } = badge;
  const color = compact ? PALETTE.brandBright : PALETTE.white;
  return (
    <View
      {...(accessible && { accessible, role: 'img', 'aria-label': `${priceAccessibility}, ${freeLabel}` })}
      style={styles.mark}
      testID={idOf('report-free-price-mark', testIDSuffix)}
    >
      <View aria-hidden={accessible}>
        <CoinAmount
          variant={compact ? 'subhead' : 'callout'}
          amount={price}
          coinSize={compact ? 12 : 20}
          style={styles.price}
          textStyle={{ color }}
          testID={idOf('report-free-price', testIDSuffix)}
        />
      </View>
      <View style={styles.across}>
        <View
          style={[styles.strike, { backgroundColor: color }]}
          testID={idOf('report-free-price-strike', testIDSuffix)}
        />
      </View>
      {showBadge && <FreeReportPriceBadge {...badge} />}
    </View>
  );
}

/**
 * The badge and the strike are positioned absolutely, so they take no room in the row, and a
 * parent that clips its content would cut the badge off. A compact badge is 62 wide and reaches 46
 * past the right edge, so its label starts 16 inside that edge.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -14,
    right: -16,
    width: 88,
    alignItems: 'flex-end',
    pointerEvents: 'none',
  },
  compactBadge: { top: -11, right: -46, width: 62, alignItems: 'flex-start' },
  label: { maxWidth: '100%', paddingHorizontal: 5, borderRadius: 8, borderBottomLeftRadius: 1 },
  labelText: { color: LABEL_INK, fontSize: 10, textAlign: 'center', textTransform: 'uppercase' },
  compactLabelText: { fontSize: 9 },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  price: { gap: 4 },
  across: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: -2,
    right: -2,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  strike: { height: 1.5 },
});
