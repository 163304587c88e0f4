import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { Glyph, type GlyphShapes } from '@/ui/pictures/Glyph';
import { Text } from '@/ui/text/Text';

export const SectionHeading = ({ glyph, children }: { glyph?: GlyphShapes; children: string }) => (
  <View style={styles.row}>
    {glyph && <Glyph of={glyph} size={14} color={PALETTE.brand} />}
    <Text accessibilityRole="header" variant="callout" weight="semiBold" style={styles.text}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { color: PALETTE.ink },
});
