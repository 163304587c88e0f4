/*
 * Stacks a round button from back to front: a blur with a tint over it, a thin ring on the
 * conversation surface, then the icon. Blur and tint are clipped in a view of their own, because
 * clipping the button itself would cut off the ring, which reaches slightly beyond it.
 */
import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Blur } from '@/platform/blur';
import { Circle, Defs, LinearGradient, Stop, Svg } from '@/platform/vector';
import { PALETTE } from '../look/colors';
import { Pressable, type PressableProps } from '../press/Pressable';

const FILLS = {
  conversation: 'rgba(255,255,255,0.5)',
  homeLight: 'rgba(255,255,255,0.2)',
  homeDark: 'rgba(255,255,255,0.1)',
};

interface GlassIconButtonProps extends Omit<PressableProps, 'children'> {
  surface?: keyof typeof FILLS;
  // The icon.
  children?: ReactNode;
}

export const GlassIconButton = ({
  surface = 'conversation',
  children,
  style,
  accessibilityRole = 'button',
  ...props
}: GlassIconButtonProps) => (
  <Pressable
    {...props}
    accessibilityRole={accessibilityRole}
    style={(state) => [styles.button, typeof style === 'function' ? style(state) : style]}
  >
    <View style={styles.glass}>
      <Blur intensity={4} style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, { backgroundColor: FILLS[surface] ?? FILLS.homeDark }]} />
    </View>
    {surface === 'conversation' && <Ring />}
    {children}
  </Pressable>
);

/**
 * An id such as ":r1:" loses its colons and becomes "glass-stroke-r1".
 */
function Ring() {
  // Two buttons on one screen must not share a gradient. React's own id isn't safe in an address.
  const id = `glass-stroke-${useId().replace(/\W/g, '')}`;
  // One unit is one point, as the view box and the size are both 42. Radius 20.25 plus half the
  // stroke makes 20.5, so the ring is 41 wide and, moved by -1, stands half a point outside the
  // 40-point button on each side.
  return (
    <Svg width={42} height={42} viewBox="-0.5 -0.5 42 42" fill="none" style={styles.ring}>
      <Defs>
        <LinearGradient id={id} x1={23.95} y1={-8.14} x2={30.16} y2={45.99} gradientUnits="userSpaceOnUse">
          <Stop offset={0.6218} stopColor={PALETTE.white} />
          <Stop offset={1} stopColor="#D2A1FA" stopOpacity={0.3} />
        </LinearGradient>
      </Defs>
      <Circle cx={20.5} cy={20.5} r={20.25} stroke={`url(#${id})`} strokeWidth={0.5} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  button: { width: 40, height: 40, borderRadius: 36, alignItems: 'center', justifyContent: 'center' },
  glass: { ...StyleSheet.absoluteFill, borderRadius: 36, overflow: 'hidden', pointerEvents: 'none' },
  ring: { position: 'absolute', top: -1, left: -1, pointerEvents: 'none' },
});
