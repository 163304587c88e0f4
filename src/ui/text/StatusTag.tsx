/*
 * Sets a short label on a rounded ground, both coloured by the variant. LOOKS is the one place
 * where variants are defined.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '../look/colors';
import { Text } from './Text';

// The texts are darker than their grounds' own hues, so that they can be read.
const LOOKS = {
  default: { ground: 'rgba(247, 237, 255, 0.60)', color: PALETTE.brand },
  error: { ground: 'rgba(244, 31, 82, 0.10)', color: '#C2123C' },
  padding: { ground: 'rgba(249, 155, 67, 0.20)', color: '#9A4E00' },
  success: { ground: 'rgba(0, 232, 128, 0.20)', color: '#04704F' },
  muted: { ground: 'rgba(131, 131, 131, 0.14)', color: PALETTE.inkMuted },
};

/**
 * Taken from the keys of LOOKS, so a new row there is a new variant.
 */
export type StatusTagVariant = keyof typeof LOOKS;

export const StatusTag = ({
  variant = 'default',
  children,
}: {
  variant?: StatusTagVariant;
  children: ReactNode;
}) => (
  <View style={[styles.pill, { backgroundColor: LOOKS[variant].ground }]}>
    <Text weight="medium" style={[styles.label, { color: LOOKS[variant].color }]}>
      {children}
    </Text>
  </View>
);

/**
 * The radius is far beyond half the height, so the ends stay round even if the label wraps.
 */
const styles = StyleSheet.create({
  pill: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 999 },
  label: { fontSize: 12, lineHeight: 18 },
});
