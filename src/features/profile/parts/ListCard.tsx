/*
 * Builds a rounded, half-transparent card over a blur, and the rows that go inside it. The card
 * knows nothing of its rows, so the caller has to mark the last one itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Blur } from '@/platform/blur';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph, type GlyphShapes } from '@/ui/pictures/Glyph';
import { Pressable, type PressableProps } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

export const ListCard = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>
    <Blur intensity={15} tint="light" style={styles.blur} />
    {children}
  </View>
);

/**
 * Children and style are taken out of the press props because the row sets both itself.
 */
interface ListRowProps extends Omit<PressableProps, 'children' | 'style'> {
  glyph?: GlyphShapes;
  label: string;
  // The last row of a card has no line under it.
  isLast: boolean;
  // What stands at the right end.
  children?: ReactNode;
}

/**
 * The caller's props are spread first, so the role and style set here win over them. A row without
 * onPress isn't announced as a button, and a disabled one is dimmed to half opacity.
 */
export const ListRow = ({ glyph, label, isLast, children, ...props }: ListRowProps) => (
  <Pressable
    {...props}
    accessibilityRole={props.onPress ? 'button' : undefined}
    style={[styles.row, !isLast && styles.divided, props.disabled && styles.dimmed]}
  >
    {glyph && <Glyph of={glyph} size={22} color={PALETTE.brand} />}
    <Text style={styles.label}>{label}</Text>
    {children}
  </Pressable>
);

/**
 * The blur comes first in the card and lets touches through, so it stays behind the rows. The
 * label's flex pushes a row's children to the right end.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 20, overflow: 'hidden', backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  blur: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: 'rgba(75, 28, 156, 0.16)' },
  dimmed: { opacity: 0.5 },
  label: {
    flex: 1,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 15,
    lineHeight: 23,
  },
});
