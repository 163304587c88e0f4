/*
 * Shows the score as drawn digits when it is a plain whole number, and as ordinary bold text
 * otherwise. Both forms carry the same testID.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import { luckyScoreDigits as Digit } from '../../pictures';

export const LuckyScore = memo(function LuckyScore({ score }: { score: number | null }) {
  // Null, NaN and infinity become the dash.
  const text = Number.isFinite(score) ? String(score) : '—';
  // 87 passes and is drawn as an 8 and a 7; 87.5, -3 and the dash contain other characters, so
  // they stay text.
  if (!/^\d+$/.test(text)) {
    return (
      <Text weight="bold" style={styles.text} testID="lucky-score">
        {text}
      </Text>
    );
  }
  return (
    <View accessible role="img" aria-label={text} style={styles.digits} testID="lucky-score">
      {[...text].map((digit, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place in the number
        <View key={place} aria-hidden style={digit === '1' && styles.narrow}>
          <Digit digit={Number(digit)} scale={2} />
        </View>
      ))}
    </View>
  );
});

/**
 * A 1 is pulled in by 5 on both sides to close the gaps around it.
 */
const styles = StyleSheet.create({
  text: { fontSize: 44, lineHeight: 50, color: PALETTE.brandDeep },
  digits: { height: 50, flexDirection: 'row', alignItems: 'center' },
  narrow: { marginHorizontal: -5 },
});
