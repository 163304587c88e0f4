/*
 * Lays the wheel columns side by side over a grey band that marks the selected row, and pales the
 * rows above and below it with two white gradients. The veils come after the columns so that they
 * paint over them, and they take no touches, so that the wheels beneath can still be turned.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { BAND_TOP, ROW_HEIGHT, WHEEL_HEIGHT } from './wheel-look';

// Every row is drawn dark. These veils pale those outside the band, also while the wheel turns.
const NEAR_BAND = 'rgba(255, 255, 255, 0.65)';
const AT_EDGE = 'rgba(255, 255, 255, 0.95)';

export const AndroidWheelFrame = ({ children }: { children: ReactNode }) => (
  <View style={styles.frame}>
    <View style={styles.band} />
    <View style={styles.columns}>{children}</View>
    <Gradient {...DOWNWARDS} colors={[AT_EDGE, NEAR_BAND]} style={[styles.veil, { top: 0 }]} />
    <Gradient {...DOWNWARDS} colors={[NEAR_BAND, AT_EDGE]} style={[styles.veil, { bottom: 0 }]} />
  </View>
);

/**
 * BAND_TOP is (226 - 42) / 2 = 92, so the veils cover 0 to 92 and 134 to 226 and leave the 42 of
 * the band clear.
 */
const styles = StyleSheet.create({
  frame: { height: WHEEL_HEIGHT, overflow: 'hidden' },
  band: {
    position: 'absolute',
    top: BAND_TOP,
    left: 8,
    right: 8,
    height: ROW_HEIGHT,
    borderRadius: 18,
    backgroundColor: '#F3F2F7',
    pointerEvents: 'none',
  },
  columns: { flex: 1, flexDirection: 'row', justifyContent: 'center' },
  veil: { position: 'absolute', left: 0, right: 0, height: BAND_TOP, pointerEvents: 'none' },
});
