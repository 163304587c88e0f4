/*
 * Provides the frame and the small building blocks that the tabs share: a scrolling page, a card,
 * a heading with a coloured mark, a centred table text and common styles. The components hold no
 * state and pass remaining props on to the element beneath. Where a caller may give a style it is
 * applied last, so it overrides the defaults.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ViewProps } from 'react-native';
import { surfaces } from '@/features/charts/public/surfaces';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronDown } from '@/ui/pictures/glyphs/chevron-down';
import { chevronUp } from '@/ui/pictures/glyphs/chevron-up';
import { Text, type TextProps } from '@/ui/text/Text';
import { VALUE_INK } from '../terms/elements';

export const ACCENT = '#9C46F7';
// Room for the switcher that floats over the foot of the page.
const FOOT = 130;

/**
 * A flush page drops the gaps and the side and top padding but keeps the room at the foot. The tab
 * index lets the scroll area take keyboard focus.
 */
export const TabPage = ({ isFlush, ...page }: { testID: string; isFlush?: boolean; children: ReactNode }) => (
  <ScrollView
    {...page}
    nestedScrollEnabled
    showsVerticalScrollIndicator={false}
    tabIndex={0}
    contentContainerStyle={isFlush ? styles.flush : styles.page}
  />
);

/**
 * The match charts rely on the caller's style coming last: their gap of 0 and side padding of 2
 * replace the 10 and 14 set here.
 */
export const GlassCard = ({ style, ...card }: ViewProps) => (
  <View {...card} style={[surfaces.card, styles.card, style]} />
);

export const SectionHeading = ({
  title,
  color = ACCENT,
  children,
}: {
  title: string;
  color?: string;
  /**
   * Lands at the far end of the line, because the title takes up the free width.
   */
  children?: ReactNode;
}) => (
  <View style={styles.heading}>
    <View style={[styles.mark, { backgroundColor: color }]} />
    <Text role="heading" weight="semiBold" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

/** A centred text of a table. */
export const Term = ({
  size = 12,
  ink = VALUE_INK,
  style,
  ...text
}: TextProps & { size?: number; ink?: string }) => (
  <Text
    {...text}
    style={[{ fontSize: size, lineHeight: Math.round(size * 1.3), color: ink, textAlign: 'center' }, style]}
  />
);

/**
 * Has the signature that ExpandableText expects of renderToggleIcon, so it can be passed as it is.
 */
export const renderChevron = (isExpanded: boolean) => (
  <Glyph of={isExpanded ? chevronUp : chevronDown} size={14} color={PALETTE.brand} />
);

/**
 * In fill, minWidth 0 lets a column become narrower than its text, which keeps columns equal in a
 * browser too. ExpandableText uses prose for the measured and the visible text alike, so a change
 * here reaches both.
 */
export const shared = StyleSheet.create({
  fill: { flex: 1, minWidth: 0 },
  row: { flexDirection: 'row' },
  line: { flexDirection: 'row', alignItems: 'center' },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
  stripe: { backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  prose: { fontSize: 14, lineHeight: 22, color: PALETTE.inkSoft },
  toggle: { minHeight: 28, flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 4 },
});

const styles = StyleSheet.create({
  page: { gap: 12, paddingHorizontal: 12, paddingTop: 8, paddingBottom: FOOT },
  flush: { paddingBottom: FOOT },
  card: { padding: 14, gap: 10, borderRadius: 20 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  mark: { width: 4, height: 16, borderRadius: 2 },
  title: { flex: 1, fontSize: 16, lineHeight: 24, color: PALETTE.ink },
});
