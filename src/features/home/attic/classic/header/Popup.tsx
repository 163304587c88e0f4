/*
 * Renders a panel over an invisible backdrop that closes it, both positioned against the parent
 * view. Visibility is the owner's: a touch outside only calls onClose.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { Pressable } from '@/ui/press/Pressable';

interface PopupProps {
  visible?: boolean;
  onClose: () => void;
  children?: ReactNode;
  width?: number;
  offset?: number;
  /**
   * Applied last, so it can override the width and the offset.
   */
  panelStyle?: StyleProp<ViewStyle>;
  backdropAccessibilityLabel?: string;
  /** The screen must clip what overflows it, or a browser would scroll so far. */
  backdropInset?: number;
}

/** Hangs under the element that contains it. */
export function Popup({
  visible,
  onClose,
  children,
  width,
  offset = 0,
  panelStyle,
  backdropAccessibilityLabel,
  backdropInset = 2000,
}: PopupProps) {
  // Stays above the early return, since hooks must run in the same order on every render.
  const { t } = useTranslation('home');
  if (!visible) return null;
  // The negative inset stretches the backdrop past the parent on all sides. It calls onClose on
  // touch down and on press, so onClose must bear repeated calls.
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={backdropAccessibilityLabel ?? t('header.dismissPopup')}
        activeOpacity={1}
        onPressIn={onClose}
        onPress={onClose}
        style={[styles.backdrop, { inset: -backdropInset }]}
      />
      <View style={[styles.panel, { width, marginTop: offset }, panelStyle]}>{children}</View>
    </>
  );
}

/**
 * The panel's higher zIndex keeps touches on it from reaching the backdrop.
 */
const styles = StyleSheet.create({
  backdrop: { position: 'absolute', zIndex: 1 },
  panel: { position: 'absolute', zIndex: 2, top: '100%', left: 0 },
});
