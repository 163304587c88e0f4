import { useLayoutEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { createListeners } from '@/core/listeners';
import { SECOND_TAP_MS } from '@/core/second-tap';

/** Nobody aims at what has only just come into view. A busy device hands over the second tap late. */
const LEAST_MS = 250;

const changes = createListeners<[]>();
let lastTouchAt = 0;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Around a modal layer's content. It notes touches, and takes none. */
export const touchesNoted = {
  onStartShouldSetResponderCapture() {
    lastTouchAt = Date.now();
    return false;
  },
};

function rest() {
  clearTimeout(timer);
  timer = setTimeout(
    () => {
      timer = undefined;
      changes.tell();
    },
    Math.max(LEAST_MS, lastTouchAt + SECOND_TAP_MS - Date.now()),
  );
  changes.tell();
}

/** The second tap of the double tap that closed a layer isn't meant for what lies below, nor for the next layer. */
export function useRestWhenGone(shown: unknown): void {
  useLayoutEffect(() => (shown ? rest : undefined), [shown]);
}

/** The press of something that floats over a page without being a layer, and goes when it is tapped. */
export const withoutSecondTap = (act: () => void) => () => {
  lastTouchAt = Date.now();
  rest();
  act();
};

/** Stands over the pages, and takes that tap. */
export function SecondTapShield() {
  const isResting = useSyncExternalStore(changes.add, () => timer !== undefined);
  return isResting && <View collapsable={false} style={styles.shield} />;
}

const styles = StyleSheet.create({ shield: { ...StyleSheet.absoluteFill, zIndex: 1 } });
