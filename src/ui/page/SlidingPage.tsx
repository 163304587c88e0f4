import { type ReactNode, useLayoutEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { NATIVE_DRIVER } from '@/platform/motion';
import { useWindowInsets } from '@/platform/strip-below';
import { useAnimatedValue } from '@/ui/look/use-animated-value';
import { ModalLayer } from '@/ui/overlays/Portal';

const SLIDE_MS = 260;

interface SlidingPageProps {
  visible: boolean;
  onRequestClose: () => void;
  children: ReactNode;
}

/** A full page that comes up from the lower edge, over everything, and leaves the same way. */
export function SlidingPage({ visible, onRequestClose, children }: SlidingPageProps) {
  // On some phones the window's height leaves out the system's buttons, under which this page reaches.
  const height = useWindowDimensions().height + useWindowInsets().bottom;
  const hidden = useAnimatedValue(1);
  const [isPresent, setPresent] = useState(visible);
  if (visible && !isPresent) setPresent(true);

  useLayoutEffect(() => {
    const toValue = visible ? 0 : 1;
    Animated.timing(hidden, { toValue, duration: SLIDE_MS, useNativeDriver: NATIVE_DRIVER }).start(
      ({ finished }) => finished && !visible && setPresent(false),
    );
  }, [hidden, visible]);

  const translateY = hidden.interpolate({ inputRange: [0, 1], outputRange: [0, height] });
  return (
    <ModalLayer visible={isPresent} animation="none" onRequestClose={onRequestClose}>
      <Animated.View style={[styles.page, { transform: [{ translateY }] }]}>{children}</Animated.View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
