/*
 * Draws a small round badge with a camera, or three dots while loading. A gradient lies beneath a
 * half-transparent disc and shows at its edge as a thin rim.
 */
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph } from '@/ui/pictures/Glyph';
import { camera } from '@/ui/pictures/glyphs/camera';
import { Text } from '@/ui/text/Text';

export const AvatarCameraBadge = ({ loading = false }: { loading?: boolean }) => (
  <Gradient
    colors={[PALETTE.white, 'rgba(210,161,250,0.3)']}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 1 }}
    style={styles.rim}
  >
    <View style={styles.disc}>
      {loading ? (
        <Text style={styles.dots}>...</Text>
      ) : (
        <Glyph of={camera} size={20} color={PALETTE.charcoal} />
      )}
    </View>
  </Gradient>
);

/**
 * The padding of 0.5 is what leaves the rim visible: 32 less 0.5 on both sides gives a disc 31
 * wide, and a radius of 16 is more than half of that, so it stays round.
 */
const styles = StyleSheet.create({
  rim: { width: 32, height: 32, padding: 0.5, borderRadius: 16 },
  disc: {
    flex: 1,
    borderRadius: 16,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  dots: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 14, lineHeight: 20 },
});
