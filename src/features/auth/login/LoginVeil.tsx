/*
 * Fades a pale sheet over the background when isDrawn turns true and away again when it turns
 * false. Touches pass through it.
 */
import { useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { NATIVE_DRIVER } from '@/platform/motion';
import { useAnimatedValue } from '@/ui/look/use-animated-value';

const FADE_MS = 300;

// Lets the paper landscape step back while there is a form to read.
export function LoginVeil({ isDrawn }: { isDrawn: boolean }) {
  // Starts at the value that fits isDrawn, so a screen that opens with the veil drawn shows no
  // fade.
  const opacity = useAnimatedValue(isDrawn ? 1 : 0);
  useEffect(() => {
    Animated.timing(opacity, {
      toValue: isDrawn ? 1 : 0,
      duration: FADE_MS,
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }, [isDrawn, opacity]);
  return <Animated.View style={[styles.veil, { opacity }]} />;
}

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(245, 237, 254, 0.86)', pointerEvents: 'none' },
});
