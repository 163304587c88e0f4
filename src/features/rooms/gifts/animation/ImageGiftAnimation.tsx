/*
 * Shows a gift's picture: it waits for the load, pops up, fades, then reports its end. Loading
 * starts both the motion and a new timer, and it is the timer, not the motion, that calls
 * complete. A failed load or one that takes too long ends it as well, so whoever waits for
 * onComplete isn't held up by a bad address.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { NATIVE_DRIVER } from '@/platform/motion';
import { useAnimatedValue } from '@/ui/look/use-animated-value';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { useCompleteOnce } from './use-complete-once';

const LOAD_TIMEOUT_MS = 10_000;
const APPEAR_MS = 150;
const LEAVE_MS = 850;
/**
 * In points. The frame takes 72% of the width up to this: 288 of 400, but 320 of 500.
 */
const LARGEST_SIDE = 320;

interface ImageGiftAnimationProps {
  animationUrl: string;
  onComplete: () => void;
}

/** One picture that pops up in the middle and fades away. */
export function ImageGiftAnimation({ animationUrl, onComplete }: ImageGiftAnimationProps) {
  const [isLoaded, setIsLoaded] = useState(false);
  const complete = useCompleteOnce(onComplete);
  const opacity = useAnimatedValue(0);
  const scale = useAnimatedValue(0.82);

  useEffect(() => {
    // One timer with two uses: up to 10 seconds for the load, then 150 + 850 = 1000 ms for the
    // motion. Loading reruns the effect, whose cleanup drops the first timer. Unmounting drops it
    // too.
    const timer = setTimeout(complete, isLoaded ? APPEAR_MS + LEAVE_MS : LOAD_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isLoaded, complete]);

  useEffect(() => {
    if (!isLoaded) return;
    // Opacity starts from 0 and scale from 0.82. Both reach 1 together and then sink to 0, so the
    // picture shrinks while it fades.
    const popAndLeave = (value: Animated.Value) =>
      Animated.sequence([
        Animated.timing(value, { toValue: 1, duration: APPEAR_MS, useNativeDriver: NATIVE_DRIVER }),
        Animated.timing(value, { toValue: 0, duration: LEAVE_MS, useNativeDriver: NATIVE_DRIVER }),
      ]);
    const motion = Animated.parallel([popAndLeave(opacity), popAndLeave(scale)]);
    motion.start();
    return () => motion.stop();
  }, [isLoaded, opacity, scale]);

  return (
    <View style={styles.layer} testID="live-gift-png-animation">
      <Animated.View style={[styles.frame, { opacity, transform: [{ scale }] }]}>
        <RemotePicture
          fromAnyHost
          url={animationUrl}
          fit="contain"
          onLoad={() => setIsLoaded(true)}
          onError={complete}
          style={styles.picture}
          testID="live-gift-png-animation-image"
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  frame: { width: '72%', maxWidth: LARGEST_SIDE, aspectRatio: 1 },
  picture: { width: '100%', height: '100%' },
});
