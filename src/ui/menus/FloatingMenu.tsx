/*
 * Shows a list of options in a panel beside an anchor view. Once rendered, `OpenMenu` measures its
 * own root and the anchor in window coordinates, `placeFloatingMenu` turns these into a position
 * and a height, and the panel appears when the measurements it needs are there. A press on an
 * option reports its id and then asks to close; visibility itself belongs to the caller.
 */
import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Blur } from '@/platform/blur';
import { PALETTE } from '../look/colors';
import { ModalLayer } from '../overlays/Portal';
import { Pressable } from '../press/Pressable';
import { Text } from '../text/Text';
import { type AnchorMetrics, type MenuOrigin, placeFloatingMenu } from './floating-menu-placement';
import { trackAnchor } from './track-anchor';

interface FloatingMenuOption {
  /**
   * Must be unique: it is the row's key, the value given to `onSelect` and what `selectedValue` is
   * compared with.
   */
  id: string;
  label: string;
  // Stands behind the label.
  badge?: ReactNode;
}

export interface FloatingMenuProps {
  // The name of a choice.
  analytics?: string;
  /**
   * If it holds no view, the panel does not wait for an anchor measurement.
   */
  anchorRef: RefObject<ViewInstance | null>;
  // The anchor's top edge in the window, in place of the measured one.
  anchorY?: number;
  // Without it, only the eye finds what lies around the menu.
  backdropAccessibilityLabel?: string;
  // Keeps the menu's lower edge this far above the window's, whatever the anchor does.
  bottomOffset?: number;
  /**
   * Used both for the rows and for working out the panel's height, so the two agree: five rows of
   * 40 and twice the padding of 8 make 216.
   */
  itemHeight?: number;
  itemTextNumberOfLines?: number;
  maxHeight?: number;
  minHeight?: number;
  /**
   * Called for a press outside the panel, a press on the list's free space, the layer's close
   * request, and after each choice.
   */
  onClose: () => void;
  onSelect: (id: string) => void;
  options: readonly FloatingMenuOption[];
  placement?: 'auto' | 'above';
  // Measures the anchor again when it changes.
  placementKey?: unknown;
  screenMargin?: number;
  selectedValue?: string | null;
  showItemSeparators?: boolean;
  // "grey" is for dark backgrounds.
  variant?: 'default' | 'grey';
  /**
   * The gap between the anchor and the panel.
   */
  verticalOffset?: number;
  /**
   * Counted twice in the height, above the first row and below the last.
   */
  verticalPadding?: number;
  visible: boolean;
  width?: number;
}

/**
 * Measuring happens in a component under the layer, because the root view whose origin it needs
 * stands there.
 */
export const FloatingMenu = (props: FloatingMenuProps) => (
  <ModalLayer visible={props.visible} onRequestClose={props.onClose}>
    <OpenMenu {...props} />
  </ModalLayer>
);

function OpenMenu({
  analytics = 'common.floating_menu.select_option',
  anchorRef,
  anchorY,
  backdropAccessibilityLabel,
  bottomOffset,
  itemHeight = 40,
  itemTextNumberOfLines = 1,
  maxHeight,
  minHeight = 120,
  onClose,
  onSelect,
  options,
  placement = 'auto',
  placementKey,
  screenMargin = 12,
  selectedValue,
  showItemSeparators = false,
  variant = 'default',
  verticalOffset = 8,
  verticalPadding = 8,
  width = 153,
}: FloatingMenuProps) {
  const window = useWindowDimensions();
  // Taken off the window's height before placing, so the panel is not laid out over the lower
  // inset: 844 with an inset of 34 leaves 810.
  const { bottom: covered } = useSafeAreaInsets();
  const rootRef = useRef<ViewInstance>(null);
  const [anchor, setAnchor] = useState<AnchorMetrics | null>(null);
  const [origin, setOrigin] = useState<MenuOrigin | null>(null);

  // The anchor is measured from the window's corner, but the panel is positioned inside the root.
  // The root's origin is needed to convert one to the other, and it is measured once, on mount.
  useEffect(() => rootRef.current?.measureInWindow((x, y) => setOrigin({ x, y })), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new key asks for a new measurement
  useEffect(() => {
    const view = anchorRef.current;
    // Without a view there is nothing to follow, and `anchor` keeps its last value, at first null.
    if (!view) return;
    // What `trackAnchor` returns is the effect's cleanup, so it runs before a new measurement
    // starts and on unmount.
    return trackAnchor(
      (done) => view.measureInWindow((x, y, width, height) => done({ x, y, width, height })),
      setAnchor,
    );
  }, [anchorRef, placementKey]);

  // Computed on every render, also while `anchor` and `origin` are still null; the result is used
  // only once `isPlaced` is true.
  const place = placeFloatingMenu({
    window: { width: window.width, height: window.height - covered },
    optionCount: options.length,
    itemHeight,
    verticalPadding,
    verticalOffset,
    screenMargin,
    width,
    minHeight,
    maxHeight,
    placement,
    anchor,
    anchorY,
    origin,
  });
  // Keeps the panel hidden until its origin is known and, if there is an anchor view, until that
  // is measured too. Otherwise it would show at a provisional place and then jump.
  const isPlaced = origin !== null && (anchor !== null || !anchorRef.current);
  const look = LOOKS[variant];

  return (
    <View ref={rootRef} collapsable={false} style={StyleSheet.absoluteFill}>
      <Pressable
        accessible={backdropAccessibilityLabel !== undefined}
        accessibilityLabel={backdropAccessibilityLabel}
        accessibilityRole="button"
        activeOpacity={1}
        onPress={onClose}
        style={StyleSheet.absoluteFill}
      />
      {isPlaced && (
        <View
          accessibilityRole="menu"
          style={[
            styles.panel,
            look.panel,
            { width, height: place.height, maxHeight: place.height, left: place.left },
            bottomOffset === undefined ? { top: place.top } : { bottom: bottomOffset },
          ]}
          testID="floating-menu-surface"
        >
          <Blur isUnderWords intensity={80} tint={look.tint} style={styles.blur} />
          <ScrollView
            keyboardShouldPersistTaps="handled"
            bounces={false}
            showsVerticalScrollIndicator={place.isScrollable}
            contentContainerStyle={{ paddingVertical: verticalPadding }}
          >
            <Pressable
              accessible={false}
              activeOpacity={1}
              onPress={onClose}
              style={StyleSheet.absoluteFill}
            />
            {options.map(({ id, label, badge }, index) => {
              const isSelected = id === selectedValue;
              return (
                <Pressable
                  key={id}
                  accessibilityRole="menuitem"
                  accessibilityLabel={label}
                  accessibilityState={{ selected: isSelected }}
                  activeOpacity={0.82}
                  analytics={analytics}
                  onPress={() => {
                    // The id goes out before the close request, so the caller knows the choice
                    // when it hides the menu.
                    onSelect(id);
                    onClose();
                  }}
                  style={[
                    styles.row,
                    { height: itemHeight },
                    isSelected && look.selectedRow,
                    showItemSeparators && index < options.length - 1 && [styles.separator, look.separator],
                  ]}
                >
                  <Text
                    numberOfLines={itemTextNumberOfLines}
                    style={[styles.label, look.label, isSelected && look.selectedLabel]}
                  >
                    {label}
                  </Text>
                  {badge}
                </Pressable>
              );
            })}
          </ScrollView>
        </View>
      )}
    </View>
  );
}

/**
 * `overflow: 'hidden'` cuts the blur and the rows to the round corners. The blur takes no touches,
 * so it cannot hold back presses.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    borderRadius: 12,
    borderWidth: StyleSheet.hairlineWidth,
    overflow: 'hidden',
    boxShadow: '0 10px 30px rgba(112,0,255,0.12)',
  },
  blur: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 16 },
  separator: { borderBottomWidth: StyleSheet.hairlineWidth },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 20 },
});

/**
 * `tint` is a prop of the blur and stays outside the style sheet. A selected row gets a background
 * in both looks; its label changes colour in the default one and weight in the grey one.
 */
const LOOKS = {
  default: {
    tint: 'light',
    ...StyleSheet.create({
      panel: { backgroundColor: 'rgba(255,255,255,0.5)', borderColor: '#E4E2EC' },
      selectedRow: { backgroundColor: 'rgba(141,53,255,0.1)' },
      separator: { borderBottomColor: 'rgba(51,65,85,0.12)' },
      label: { color: PALETTE.slate },
      selectedLabel: { color: PALETTE.brand },
    }),
  },
  grey: {
    tint: 'dark',
    ...StyleSheet.create({
      panel: { backgroundColor: 'rgba(255,255,255,0.1)', borderColor: 'rgba(255,255,255,0.5)' },
      selectedRow: { backgroundColor: 'rgba(255,255,255,0.14)' },
      separator: { borderBottomColor: 'rgba(255,255,255,0.16)' },
      label: { color: PALETTE.white },
      selectedLabel: { fontWeight: '600' },
    }),
  },
} as const;
