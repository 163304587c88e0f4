/*
 * Draws a pill button in one of two looks: a brand gradient with white text when active, a light
 * blur with ink text when not. It keeps no state, so the look changes only when the caller passes
 * a new active value. The props that aren't read for the look go on to Pressable as they came.
 */
import { StyleSheet, View } from 'react-native';
import { surfaces } from '@/features/charts/public/surfaces';
import { Blur } from '@/platform/blur';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface PairSideToggleProps {
  active: boolean;
  label: string;
  accessibilityLabel: string;
  analytics: string;
  onPress: () => void;
  /**
   * It also names the surface behind the label: "x" gives "x-active-surface" or
   * "x-inactive-surface".
   */
  testID: string;
}

/** One of the two pills that choose a side of a chart. */
export const PairSideToggle = ({ active, label, ...press }: PairSideToggleProps) => (
  <Pressable
    {...press}
    accessibilityRole="button"
    accessibilityState={{ selected: active }}
    hitSlop={4}
    style={styles.toggle}
  >
    {active ? (
      <Gradient
        colors={[PALETTE.brandLight, PALETTE.brandVivid]}
        style={styles.activeSurface}
        testID={`${press.testID}-active-surface`}
      />
    ) : (
      <View style={styles.inactiveSurface} testID={`${press.testID}-inactive-surface`}>
        <Blur intensity={6} style={StyleSheet.absoluteFill} tint="light" />
      </View>
    )}
    <Text numberOfLines={1} style={[styles.label, active && styles.activeLabel]} weight="medium">
      {label}
    </Text>
  </Pressable>
);

/**
 * Both surfaces are out of the flow, so the label alone sets the width. At the limit of 132, the
 * padding of 18 on each side leaves 96 for the text, which is then cut to one line.
 */
const styles = StyleSheet.create({
  toggle: { maxWidth: 132, height: 36, justifyContent: 'center', paddingHorizontal: 18 },
  activeSurface: { ...StyleSheet.absoluteFill, borderRadius: 999 },
  inactiveSurface: { ...StyleSheet.absoluteFill, ...surfaces.pill },
  label: { color: PALETTE.ink, fontSize: 14 },
  activeLabel: { color: PALETTE.white },
});
