import {
  type ImageProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { formatCoins } from '@/core/text/format-number';
import { useTranslation } from '@/i18n';
import { PALETTE } from '../look/colors';
import { Coin } from '../pictures/Coin';
import { Text, type TextProps } from './Text';

interface CoinAmountProps
  extends Pick<TextProps, 'variant' | 'weight' | 'numberOfLines' | 'minimumFontScale' | 'testID'> {
  /** Missing or null while it isn't known. */
  amount: number | null | undefined;
  /** What is earned or was spent by time is told to the cent. */
  decimals?: number;
  /** The words around the sum, such as its unit. */
  sayAround?: (sum: string) => string;
  coinSize?: number;
  coinStyle?: ImageProps['style'];
  coinTestID?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A sum of coins beside their picture. Whoever can't see that hears of what the sum is. */
export function CoinAmount({
  amount,
  decimals,
  sayAround = (sum) => sum,
  coinSize = 20,
  numberOfLines = 1,
  coinStyle,
  coinTestID,
  style,
  textStyle,
  ...text
}: CoinAmountProps) {
  const { t } = useTranslation('reports');
  const coins = formatCoins(amount, decimals);
  const spoken = sayAround(t('accessibility.price', { coins }));
  return (
    // A browser reads the name of the whole, a phone that of its text.
    <View role="img" aria-label={spoken} style={[styles.row, style]}>
      <Coin size={coinSize} style={coinStyle} testID={coinTestID} />
      <Text
        variant="callout"
        weight="semiBold"
        {...text}
        numberOfLines={numberOfLines}
        adjustsFontSizeToFit={numberOfLines === 1}
        accessibilityLabel={spoken}
        style={[styles.amount, textStyle]}
      >
        {sayAround(coins)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  amount: { flexShrink: 1, color: PALETTE.ink },
});
