import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import type { AnalyticsId } from '@/ui/press/Pressable';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';
import { FreeReportPriceBadge, FreeReportPriceMark } from '../badges/FreeReportPrice';

/** The sheet's button rises under the finger that has opened it. */
export const REPORT_UNLOCK_TAP_GROUP = 'report-unlock';

const COLORS = [PALETTE.brandLight, PALETTE.brandVivid];
const GLOW = ['rgba(252, 101, 176, 0.45)', 'rgba(252, 101, 176, 0)'] as const;

interface ReportUnlockButtonProps {
  actionLabel?: string;
  /** A sum of coins, or a text. */
  price: number | string;
  priceAccessibility: string;
  /** Read out after the price, such as "Free". */
  discountedPriceAccessibility?: string;
  priceStruckThrough?: boolean;
  freePresentation?: boolean;
  showPrice?: boolean;
  disabled?: boolean;
  loading?: boolean;
  onPress: () => void;
  analytics?: AnalyticsId;
  buttonTestID?: string;
  style?: StyleProp<ViewStyle>;
}

export function ReportUnlockButton({
  actionLabel,
  price,
  priceAccessibility,
  discountedPriceAccessibility,
  priceStruckThrough = false,
  freePresentation = false,
  showPrice = true,
  buttonTestID,
  style,
  ...press
}: ReportUnlockButtonProps) {
  const { t } = useTranslation('reports');
  const label = actionLabel ?? t('purchase.unlock');
  const spokenPrice = [priceAccessibility, discountedPriceAccessibility].filter(Boolean).join(', ');
  const button = {
    ...press,
    accessibilityLabel: showPrice ? `${label} ${spokenPrice}` : label,
    colors: COLORS,
    tapGroup: REPORT_UNLOCK_TAP_GROUP,
    testID: buttonTestID,
  };
  const labelText = (
    <Text variant="callout" weight="semiBold" numberOfLines={1} adjustsFontSizeToFit style={styles.label}>
      {/* The blank parts it from the price for whoever hears or copies them. */}
      {`${label} `}
    </Text>
  );

  if (freePresentation && typeof price === 'number') {
    return (
      <View style={[styles.wide, style]}>
        <GradientActionButton {...button} gradientStyle={styles.freeSurface}>
          <Gradient colors={GLOW} {...DOWNWARDS} style={styles.glow} />
          <View style={styles.spread}>
            {labelText}
            <FreeReportPriceMark
              accessible={false}
              freeLabel={discountedPriceAccessibility ?? t('purchase.free')}
              freeNowLabel={t('purchase.freeNow')}
              price={price}
              priceAccessibility={priceAccessibility}
              showBadge={false}
              testIDSuffix="unlock"
            />
          </View>
        </GradientActionButton>
        {!press.loading && <FreeReportPriceBadge freeNowLabel={t('purchase.freeNow')} style={styles.badge} />}
      </View>
    );
  }
  const look = {
    textStyle: [styles.label, priceStruckThrough && styles.struck],
    testID: 'report-unlock-price',
  };
  return (
    <GradientActionButton {...button} gradientStyle={[styles.surface, style]} style={styles.wide}>
      {labelText}
      {showPrice && typeof price === 'number' && <CoinAmount {...look} amount={price} style={styles.price} />}
      {showPrice && typeof price === 'string' && (
        <Text
          variant="callout"
          weight="semiBold"
          numberOfLines={1}
          style={look.textStyle}
          testID={look.testID}
        >
          {price}
        </Text>
      )}
    </GradientActionButton>
  );
}

const styles = StyleSheet.create({
  wide: { alignSelf: 'stretch' },
  surface: { gap: 4 },
  freeSurface: { paddingHorizontal: 20, overflow: 'hidden' },
  glow: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  spread: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  label: { flexShrink: 1, color: PALETTE.white },
  struck: { textDecorationLine: 'line-through' },
  price: { gap: 4 },
  badge: { top: -9, right: -16, alignItems: 'center' },
});
