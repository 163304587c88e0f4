/*
 * Fades a round button in and out over the list, and shows a spinner in place of the arrow while
 * an answer streams. The button stays mounted when hidden, because unmounting it would cut off the
 * fade.
 */
import { useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { NATIVE_DRIVER } from '@/platform/motion';
import { PALETTE } from '@/ui/look/colors';
import { useAnimatedValue } from '@/ui/look/use-animated-value';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronDown } from '@/ui/pictures/glyphs/chevron-down';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';

const FADE_MS = 160;

interface ScrollToLatestButtonProps {
  isShown: boolean;
  isStreaming: boolean;
  onPress: () => void;
}

export function ScrollToLatestButton({ isShown, isStreaming, onPress }: ScrollToLatestButtonProps) {
  // Starts at 0, so a button that is hidden from the beginning doesn't flash up on the first
  // render.
  const opacity = useAnimatedValue(0);
  useEffect(() => {
    Animated.timing(opacity, {
      toValue: isShown ? 1 : 0,
      duration: FADE_MS,
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }, [isShown, opacity]);

  // An opacity of 0 alone would still catch touches. The untouchable style lets them through to
  // the messages underneath as soon as isShown turns false, even while the fade is still running.
  return (
    <Animated.View style={[styles.place, { opacity }, !isShown && styles.untouchable]}>
      <Pressable
        accessibilityLabel="Scroll to latest message"
        accessibilityRole="button"
        analytics="chat.chat.scroll_to_latest_message"
        disabled={!isShown}
        hitSlop={8}
        onPress={onPress}
        style={styles.button}
      >
        {isStreaming ? (
          <ActivityIndicator color={PALETTE.brand} size="small" />
        ) : (
          <Glyph of={chevronDown} size={20} color={PALETTE.brandDeep} />
        )}
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 8, alignSelf: 'center' },
  untouchable: { pointerEvents: 'none' },
  button: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PALETTE.white,
    boxShadow: '0 4px 16px rgba(75, 28, 156, 0.18)',
  },
});
