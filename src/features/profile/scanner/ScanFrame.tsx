/*
 * Draws four white corner marks around a square that is centred over whatever fills the parent.
 * The square's side follows the window's width and is worked out again when that changes, as on
 * rotation. Screen readers meet the square as one image with the label handed in.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';

const MARGINS = 64;
const SMALLEST = 180;
const LARGEST = 280;

/** Where the code is held: a square of four corner marks, in the middle of the camera's picture. */
export function ScanFrame({ accessibilityLabel }: { accessibilityLabel: string }) {
  const { width } = useWindowDimensions();
  // Kept within 180 to 280: a window 320 wide gives 256, one 390 wide would give 326 and is held
  // at 280, and one 200 wide would give 136 and is raised to 180.
  const side = Math.min(Math.max(width - MARGINS, SMALLEST), LARGEST);
  return (
    <View style={styles.layer}>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={accessibilityLabel}
        style={{ width: side, height: side }}
      >
        <View style={[styles.corner, styles.topLeft]} />
        <View style={[styles.corner, styles.topRight]} />
        <View style={[styles.corner, styles.bottomLeft]} />
        <View style={[styles.corner, styles.bottomRight]} />
      </View>
    </View>
  );
}

const EDGE = 4;
const ROUNDED = 14;

/**
 * The layer covers its whole parent, so it has to let touches through to what lies beneath. Each
 * corner has only its two outer borders, which leaves the sides of the square open.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  corner: { position: 'absolute', width: 36, height: 36, borderColor: PALETTE.white },
  topLeft: { top: 0, left: 0, borderTopWidth: EDGE, borderLeftWidth: EDGE, borderTopLeftRadius: ROUNDED },
  topRight: { top: 0, right: 0, borderTopWidth: EDGE, borderRightWidth: EDGE, borderTopRightRadius: ROUNDED },
  bottomLeft: {
    bottom: 0,
    left: 0,
    borderBottomWidth: EDGE,
    borderLeftWidth: EDGE,
    borderBottomLeftRadius: ROUNDED,
  },
  bottomRight: {
    bottom: 0,
    right: 0,
    borderBottomWidth: EDGE,
    borderRightWidth: EDGE,
    borderBottomRightRadius: ROUNDED,
  },
});
