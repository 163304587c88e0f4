import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, Keyboard, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { useIsSystemPageUp } from './system-page';
import type { ModalLayerProps } from './types';

const FADE_MS = 200;

/**
 * iOS's side. React Native's `Modal` never shows while another is up that doesn't hold it, or is still closing. These
 * stand on each other as they open, above all that isn't the system's.
 */
export function LayerWindow({ visible, onRequestClose, animation, children }: ModalLayerProps) {
  const fadeMs = animation === 'none' ? 0 : FADE_MS;
  const [opacity] = useState(() => new Animated.Value(fadeMs ? 0 : 1));
  const [isPresent, setPresent] = useState(visible);
  if (visible && !isPresent) setPresent(true);
  // What was last shown fades out, whatever its owner renders by then.
  const lastShown = useRef(children);
  if (visible) lastShown.current = children;

  useLayoutEffect(() => {
    if (!isPresent) return;
    // Of the page below.
    if (visible) Keyboard.dismiss();
    const fade = { toValue: visible ? 1 : 0, duration: fadeMs, useNativeDriver: true };
    const motion = Animated.timing(opacity, fade);
    motion.start(({ finished }) => finished && setPresent(visible));
    return () => motion.stop();
  }, [visible, isPresent, opacity, fadeMs]);

  const isAway = useIsSystemPageUp();
  if (!isPresent) return null;
  return (
    <FullWindowOverlay {...{ unstable_accessibilityContainerViewIsModal: !isAway }}>
      <View
        collapsable={false}
        // VoiceOver's gesture for "back".
        onAccessibilityEscape={onRequestClose}
        // Otherwise a tap beside everything would press what holds the layer in React.
        onStartShouldSetResponder={() => true}
        // A view of its own: where an animation has left the opacity, a plain number doesn't always arrive.
        style={[
          StyleSheet.absoluteFill,
          { opacity: isAway ? 0 : 1, pointerEvents: visible && !isAway ? 'auto' : 'none' },
        ]}
      >
        <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>{lastShown.current}</Animated.View>
      </View>
    </FullWindowOverlay>
  );
}
