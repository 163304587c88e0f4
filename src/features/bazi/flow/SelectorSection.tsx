/*
 * Draws one level's row of buttons and keeps the chosen one near the middle. The parent owns the
 * selection: a press only reports the index, and the new selectedIndex comes back as a prop. From
 * it and the widths comes a scroll offset, applied by an effect and again when the content size
 * changes. A row that fits is drawn as a plain View, where the ref is null and scrolling does
 * nothing.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { inertProps } from '@/platform/inert';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { ACCENT, shared, Term } from '../parts/page';
import { compact } from '../terms/chinese';
import { branchColor, HEADING_INK, stemColor } from '../terms/elements';
import { getCenteredScrollOffset } from './flow-defaults';
import { type FlowItem, toCompactSelectorLabel } from './flow-items';

/**
 * Used both as the strip's padding and in the offset sum, so the two must stay equal for the
 * centring to hold.
 */
const INSET = 3;

interface SelectorSectionProps {
  title: string;
  subtitle?: string;
  items: readonly FlowItem[];
  selectedIndex: number;
  onPress: (index: number) => void;
  backgroundColor?: string;
  containerWidth: number;
  itemWidth: number;
  layout: 'fit' | 'scroll';
  /**
   * Dims the buttons and covers the section with a view that claims touches, so an item of the old
   * month is not pressed while the next one loads.
   */
  overlayVisible?: boolean;
  testPrefix: string;
}

export function SelectorSection({
  title,
  subtitle,
  items,
  selectedIndex,
  onPress,
  backgroundColor,
  containerWidth,
  itemWidth,
  layout,
  overlayVisible = false,
  testPrefix,
}: SelectorSectionProps) {
  const strip = useRef<ScrollViewInstance>(null);
  // The ids the strip was last scrolled for. The same ids mean only the choice or the size moved,
  // so the scroll is animated; new ids mean another row, and it jumps.
  const centredIds = useRef('');
  // A joined string compares by content, so a rebuilt array with the same ids does not rerun the
  // effect.
  const ids = items.map(({ id }) => id).join();
  const x = getCenteredScrollOffset({
    contentInsetStart: INSET,
    itemCount: items.length,
    itemWidth,
    selectedIndex,
    viewportWidth: containerWidth,
  });

  useEffect(() => {
    strip.current?.scrollTo({ x, animated: centredIds.current === ids });
    centredIds.current = ids;
  }, [x, ids]);

  const buttons = items.map((item, index) => {
    const isSelected = index === selectedIndex;
    const caption = {
      size: 9,
      ink: isSelected ? PALETTE.black : PALETTE.inkMuted,
      weight: isSelected ? 'semiBold' : undefined,
    } as const;
    return (
      <Pressable
        key={item.id}
        accessibilityRole="button"
        accessibilityState={{ selected: isSelected }}
        analytics="bazi.flow_tab_content.select_flow_item"
        onPress={() => onPress(index)}
        style={[styles.item, { width: itemWidth }]}
        testID={`flow-${testPrefix}-item-${index}`}
      >
        <Term {...caption}>{item.title || '--'}</Term>
        {item.subtitle ? <Term {...caption}>{item.subtitle}</Term> : null}
        <SelectorGlyph item={item} isSelected={isSelected} testID={`flow-${testPrefix}-glyph-${index}`} />
      </Pressable>
    );
  });

  // Math.floor drops the tiny excess that dividing and multiplying by the item count can leave,
  // which would otherwise make a fitting row scroll. onContentSizeChange repeats the offset
  // because the effect may run before the content has its new size, when the scroll would be cut
  // short.
  return (
    <View style={{ backgroundColor }}>
      <View style={styles.heading}>
        <Term size={13} ink={HEADING_INK} weight="semiBold">
          {title}
        </Term>
        <Term size={11} style={[shared.fill, shared.right]}>
          {subtitle}
        </Term>
      </View>
      <View {...inertProps(overlayVisible)} style={overlayVisible && styles.waiting}>
        {layout === 'scroll' || Math.floor(itemWidth * items.length) > containerWidth ? (
          <ScrollView
            ref={strip}
            horizontal
            nestedScrollEnabled
            contentContainerStyle={styles.strip}
            onContentSizeChange={() => strip.current?.scrollTo({ x, animated: false })}
            showsHorizontalScrollIndicator={false}
            testID={`flow-${testPrefix}-horizontal-scroll`}
          >
            {buttons}
          </ScrollView>
        ) : (
          <View style={shared.row}>{buttons}</View>
        )}
      </View>
      {overlayVisible && (
        <View
          onStartShouldSetResponder={() => true}
          style={StyleSheet.absoluteFill}
          testID={`flow-${testPrefix}-overlay`}
        />
      )}
    </View>
  );
}

/**
 * The chosen glyph turns white on the accent surface; others take the colours of their stem and
 * branch.
 */
const SelectorGlyph = ({
  item,
  isSelected,
  testID,
}: {
  item: FlowItem;
  isSelected: boolean;
  testID: string;
}) => (
  <View style={shared.line} testID={testID}>
    <View
      style={[styles.glyph, isSelected && styles.chosen]}
      testID={isSelected ? `${testID}-active-surface` : undefined}
    >
      <Term size={16} ink={isSelected ? PALETTE.white : stemColor(item.tg ?? '')}>
        {compact(item.tg)}
      </Term>
      <Term size={16} ink={isSelected ? PALETTE.white : branchColor(item.dz ?? '')}>
        {compact(item.dz)}
      </Term>
    </View>
    <View style={styles.labels}>
      <Term size={10}>{toCompactSelectorLabel(compact(item.tgLabel))}</Term>
      <Term size={10}>{toCompactSelectorLabel(compact(item.dzLabel))}</Term>
    </View>
  </View>
);

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 12, paddingTop: 8 },
  strip: { paddingHorizontal: INSET },
  item: { alignItems: 'center', gap: 1, paddingVertical: 6 },
  glyph: { padding: 4, borderRadius: 12 },
  chosen: { backgroundColor: ACCENT },
  labels: { gap: 8, marginLeft: 2 },
  waiting: { opacity: 0.5 },
});
