/*
 * Supplies the frosted card, the heading and the body text that the natal info page is put
 * together from. None of them keeps state.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Blur } from '@/platform/blur';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';

/**
 * The blur comes first and out of the flow, so the children are painted over it and the gap
 * doesn't count it. The caller's style comes last and can override the card's.
 */
export const GlassCard = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[styles.card, style]}>
    <Blur intensity={20} tint="light" style={StyleSheet.absoluteFill} />
    {children}
  </View>
);

/**
 * The bar is mere decoration, while the text carries the header role for screen readers.
 */
export const SectionTitle = ({ children, hasBar = true }: { children: string; hasBar?: boolean }) => (
  <View style={styles.titleRow}>
    {hasBar && <Gradient {...DOWNWARDS} colors={[PALETTE.brand, PALETTE.brandSoft]} style={styles.bar} />}
    <Text accessibilityRole="header" variant="title3" weight="semiBold" style={styles.title}>
      {children}
    </Text>
  </View>
);

export const SectionText = ({ children }: { children: string }) => (
  <Text weight="regular" style={styles.text}>
    {children}
  </Text>
);

/**
 * The card's clipping rounds off the blur and whatever a caller lets stick out. The title's flex
 * makes a long heading wrap beside the bar.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 21,
    overflow: 'hidden',
    borderRadius: 24,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.5)',
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
    boxShadow: '0 8px 24px rgba(141, 53, 255, 0.06)',
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  bar: { width: 4, height: 24, borderRadius: 2 },
  title: { flex: 1, color: PALETTE.ink },
  text: { color: PALETTE.inkSoft, fontSize: 14, lineHeight: 22 },
});
