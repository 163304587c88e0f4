/*
 * Stacks a backdrop, a scroll view and a press area that closes the overlay when someone taps
 * beside the form. The backdrop fills the whole overlay, while the scroll view stays inside the
 * top and side insets.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { Pressable } from '../press/Pressable';

interface KeyboardInputOverlayProps {
  children: ReactNode;
  onClose: () => void;
  /**
   * Stops only the taps beside the form; a close button among the children needs its own check.
   */
  closeDisabled?: boolean;
  backdropColor?: string;
  bottomOffset?: number;
  horizontalInset?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Holds a small form in the middle of the screen, and its focused field above the keyboard. */
export function KeyboardInputOverlay({
  children,
  onClose,
  closeDisabled = false,
  backdropColor = 'transparent',
  bottomOffset = 16,
  horizontalInset = 12,
  style,
  testID,
}: KeyboardInputOverlayProps) {
  // The press area comes before the children, so they lie above it and keep their own touches. It
  // is inside the scroll view, where "handled" lets a tap reach it while the keyboard is open.
  const { top, left, right } = useSafeAreaInsets();
  return (
    <View style={[StyleSheet.absoluteFill, style]} testID={testID}>
      <View style={[StyleSheet.absoluteFill, styles.backdrop, { backgroundColor: backdropColor }]} />
      <View style={[styles.viewport, { marginTop: top, marginLeft: left, marginRight: right }]}>
        <KeyboardAwareScrollView
          bottomOffset={bottomOffset}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={styles.scroll}
          contentContainerStyle={[styles.content, { paddingHorizontal: horizontalInset }]}
        >
          <Pressable
            accessible={false}
            activeOpacity={1}
            disabled={closeDisabled}
            onPress={onClose}
            style={StyleSheet.absoluteFill}
          />
          {children}
        </KeyboardAwareScrollView>
      </View>
    </View>
  );
}

/**
 * The backdrop only colours and takes no touches. flexGrow stretches the content to the viewport,
 * which centres a short form and gives the press area the full height to cover.
 */
const styles = StyleSheet.create({
  backdrop: { pointerEvents: 'none' },
  viewport: { flex: 1, overflow: 'hidden' },
  scroll: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 16 },
});
