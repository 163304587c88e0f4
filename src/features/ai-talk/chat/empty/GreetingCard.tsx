/*
 * Paints the greeting's background as one vector path, filled with a gradient that fades out
 * downwards. The role only chooses between two sets of colours and strengths.
 */
import type { ChatRoleId } from '@orlavo/shared-types/chat';
import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from '@/platform/vector';
import { PALETTE } from '@/ui/look/colors';

// A card whose right shoulder is lower, so that the character can look over it.
const OUTLINE =
  'M0 16A16 16 0 0 1 16 0H206C232 0 230 22 256 22H327A16 16 0 0 1 343 38V245A16 16 0 0 1 327 261H16A16 16 0 0 1 0 245Z';

/**
 * `height` is where the fade ends, in units of the 261-high view box. Below it the fill is fully
 * transparent.
 */
const QUIET = { from: PALETTE.brand, to: '#D9CFFF', height: 60.3, opacity: 0.2 };
const STRONG = { from: '#C9A4FF', to: '#EBDCFF', height: 84, opacity: 1 };

export function GreetingCard({ roleId }: { roleId: ChatRoleId }) {
  // Every card needs its own gradient id. Other than word characters are removed, since the id
  // goes into `url(#…)`.
  const id = `greeting-${useId().replace(/\W/g, '')}`;
  const { from, to, height, opacity } = roleId === 'tarot' ? STRONG : QUIET;
  return (
    <Svg viewBox="0 0 343 261" preserveAspectRatio="none" style={styles.card}>
      <Defs>
        <LinearGradient id={id} x1={0} y1={0} x2={0} y2={height} gradientUnits="userSpaceOnUse">
          <Stop stopColor={from} />
          <Stop offset={1} stopColor={to} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Path d={OUTLINE} fill={`url(#${id})`} fillOpacity={opacity} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  card: { position: 'absolute', top: 58, bottom: 29, left: 0, right: 0, pointerEvents: 'none' },
});
