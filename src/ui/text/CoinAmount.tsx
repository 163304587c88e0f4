import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { PALETTE } from '../look/colors';
import { Coin } from '../pictures/Coin';
import { Text } from './Text';

interface CoinAmountProps {
  amount: string;
  coinSize?: number;
  textStyle?: StyleProp<TextStyle>;
}

export const CoinAmount = ({ amount, coinSize = 20, textStyle }: CoinAmountProps) => (
  <View style={styles.row}>
    <Coin size={coinSize} />
    <Text
      variant="callout"
      weight="semiBold"
      numberOfLines={1}
      adjustsFontSizeToFit
      style={[styles.amount, textStyle]}
    >
      {amount}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  amount: { flexShrink: 1, color: PALETTE.ink },
});
