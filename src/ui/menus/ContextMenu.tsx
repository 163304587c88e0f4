/*
 * Shows a small menu at a place the caller has worked out, over an unseen ground that closes it
 * when pressed. `place` is the only switch: with a value the layer is visible and the menu is
 * rendered, without one neither is.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { PALETTE } from '../look/colors';
import { FONT_FAMILY } from '../look/fonts';
import { ModalLayer } from '../overlays/Portal';
import { Glyph, type GlyphShapes } from '../pictures/Glyph';
import { Pressable, type PressableProps } from '../press/Pressable';
import { Text } from '../text/Text';

type Names = Pick<PressableProps, 'analytics' | 'testID'>;

interface ContextMenuProps {
  // Where it stands in the window. None while it is closed.
  place: ViewStyle | null | undefined;
  /**
   * The names go to the pressable ground around the menu, not to the menu.
   */
  backdrop: Names;
  onClose: () => void;
  children: ReactNode;
  testID?: string;
}

/** What a long press on a message offers. */
export const ContextMenu = ({ place, backdrop, onClose, children, testID }: ContextMenuProps) => (
  <ModalLayer visible={Boolean(place)} onRequestClose={onClose} animation="none">
    <Pressable
      {...backdrop}
      accessible={false}
      activeOpacity={1}
      onPress={onClose}
      style={StyleSheet.absoluteFill}
    />
    {place && (
      <View accessibilityRole="menu" style={[styles.menu, place]} testID={testID}>
        {children}
      </View>
    )}
  </ModalLayer>
);

/**
 * An item calls just its own `onPress`; it does not close the menu, so the caller's handler has to
 * clear `place` if the menu should go.
 */
interface ContextMenuItemProps extends Names {
  glyph: GlyphShapes;
  label: string;
  onPress: () => void;
}

/**
 * The role stands after the spread props, so they cannot replace it.
 */
export const ContextMenuItem = ({ glyph, label, ...press }: ContextMenuItemProps) => (
  <Pressable {...press} accessibilityRole="menuitem" style={styles.item}>
    <Glyph of={glyph} size={18} color={PALETTE.brandDeep} />
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    paddingVertical: 4,
    borderRadius: 16,
    backgroundColor: PALETTE.white,
    boxShadow: '0 8px 32px rgba(75, 28, 156, 0.22)',
  },
  item: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16 },
  label: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 15, lineHeight: 22 },
});
