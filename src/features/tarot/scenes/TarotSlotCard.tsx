/*
 * Shows a settled card and turns it from its back to its face. Both sides lie in the same box and
 * rotate together, while their opacity decides which is seen. The row's one progress value is
 * mapped to a window for this card, so cards can turn one after another without timers of their
 * own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { CARD_SIZE } from '../card/card-size';
import { TarotCard } from '../card/TarotCard';
import { getFlipWindow } from '../draw/draw-motion';

interface TarotSlotCardProps {
  index: number;
  totalCardCount: number;
  /** One value turns the whole row, each card in a part of it. */
  revealProgress: SharedValue<number>;
  /**
   * Does not move the card; it opens the face to screen readers and marks it for tests.
   */
  revealed: boolean;
  /** Its face. */
  children: ReactNode;
}

export function TarotSlotCard({
  index,
  totalCardCount,
  revealProgress,
  revealed,
  children,
}: TarotSlotCardProps) {
  const flipWindow = getFlipWindow(index, totalCardCount);
  // The sides change places while both stand edge-on.
  const back = useAnimatedStyle(() => {
    // Clamped, the turn stays 0 before this card's window and 1 after it, however far the row has
    // got.
    const turn = interpolate(revealProgress.value, flipWindow, [0, 1], 'clamp');
    return {
      opacity: interpolate(turn, [0.48, 0.5], [1, 0], 'clamp'),
      transform: [{ perspective: 800 }, { rotateY: `${turn * 180}deg` }],
    };
  });
  const front = useAnimatedStyle(() => {
    const turn = interpolate(revealProgress.value, flipWindow, [0, 1], 'clamp');
    // The face runs half a turn behind, from -180 to 0 degrees, so it ends unmirrored. At a turn
    // of 0.25 the back stands at 45 and the face at -135; at 0.5 they stand at 90 and -90.
    return {
      opacity: interpolate(turn, [0.5, 0.52], [0, 1], 'clamp'),
      transform: [{ perspective: 800 }, { rotateY: `${(turn - 1) * 180}deg` }],
    };
  });
  return (
    <View style={CARD_SIZE} testID={`tarot-draw-slot-card-${index}`}>
      <Animated.View style={[StyleSheet.absoluteFill, back]}>
        <TarotCard side="back" />
        <View style={styles.frame} />
      </Animated.View>
      <Animated.View aria-hidden={!revealed} style={[StyleSheet.absoluteFill, front]}>
        <TarotCard side="front" testID={revealed ? 'tarot-draw-result-front' : undefined}>
          {children}
        </TarotCard>
      </Animated.View>
    </View>
  );
}

/**
 * Lies over the back alone, and so fades out with it.
 */
const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, borderRadius: 8, borderWidth: 1, borderColor: '#FFE2AB' },
});
