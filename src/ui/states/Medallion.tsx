import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '../look/colors';
import { Glyph, type GlyphShapes } from '../pictures/Glyph';
import { star } from '../pictures/glyphs/star';

const GOLD = '#FFC24B';

/**
 * The figure of a page that has no picture of its own. Made of shapes: a browser without a connection could not fetch
 * one.
 */
export const Medallion = ({ glyph }: { glyph: GlyphShapes }) => (
  <View style={styles.halo}>
    <Gradient colors={[PALETTE.brandLight, PALETTE.brand]} style={styles.disc}>
      <Glyph of={glyph} size={46} color={PALETTE.white} />
    </Gradient>
    <Glyph of={star} size={20} color={GOLD} style={styles.highStar} />
    <Glyph of={star} size={12} color={GOLD} style={styles.lowStar} />
  </View>
);

const styles = StyleSheet.create({
  halo: { padding: 16, borderRadius: 60, backgroundColor: 'rgba(194, 122, 255, 0.2)' },
  disc: { width: 88, height: 88, borderRadius: 44, alignItems: 'center', justifyContent: 'center' },
  highStar: { position: 'absolute', top: 6, right: 6 },
  lowStar: { position: 'absolute', bottom: 22, left: 0 },
});
