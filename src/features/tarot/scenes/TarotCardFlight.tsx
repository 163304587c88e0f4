/*
 * Draws the face-down card that flies to its slot, with a white glow around it and two stars at
 * its sides. The caller's style carries it across the screen, while the shared progress from 0 to
 * 1 drives the tilt and the light. Both are worked out in animated styles, so a flight needs no
 * render for each frame.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { PALETTE } from '@/ui/look/colors';
import { CARD_SIZE } from '../card/card-size';
import { TarotCard } from '../card/TarotCard';
import { tarotAssets } from '../card/tarot-assets';

const { Star } = tarotAssets;

// Reaches this far beyond the card. As shadows, so wide a light would be blurred anew in each frame on Android.
const GLOW_REACH = 250;
/**
 * Colour stops without positions spread evenly from the centre to the nearest side of the box:
 * 0.82 in the middle, 0.26 halfway, and nothing at the edge, so no border shows.
 */
const GLOW = [0.82, 0.75, 0.6, 0.41, 0.26, 0.16, 0.09, 0.04, 0]
  .map((strength) => `rgba(255, 255, 255, ${strength})`)
  .join(', ');

interface TarotCardFlightProps {
  progress: SharedValue<number>;
  /** Moves, scales and fades it. */
  style: ComponentProps<typeof Animated.View>['style'];
}

/** The glowing card on its way from the arc to its slot. */
export function TarotCardFlight({ progress, style }: TarotCardFlightProps) {
  // Leans to 9 degrees in the first fifth and straightens over the rest: 4.5 at progress 0.1, and
  // 4.5 again at 0.6. It ends at 0, upright like the slot.
  const tilt = useAnimatedStyle(() => ({
    transform: [{ rotate: `${interpolate(progress.value, [0, 0.2, 1], [0, 9, 0], 'clamp')}deg` }],
  }));
  // Glow and stars share this fade. They are gone at both ends, so the light does not pop in or
  // out as the flight starts and lands.
  const flare = useAnimatedStyle(() => ({
    opacity: interpolate(progress.value, [0, 0.15, 0.65, 1], [0, 1, 0.85, 0], 'clamp'),
  }));
  // Order is depth here: the glow lies behind the card and the stars in front. All of it sits
  // inside the tilted view and leans as one, apart from the caller's style on the outer view.
  return (
    <Animated.View style={[styles.flight, style]} testID="tarot-draw-flight">
      <Animated.View style={[CARD_SIZE, tilt]}>
        <Animated.View style={[StyleSheet.absoluteFill, flare]} testID="tarot-draw-flight-glow">
          <View style={styles.glow} />
          <View style={styles.rim} />
        </Animated.View>
        <TarotCard side="back" />
        <Animated.View style={[StyleSheet.absoluteFill, flare]}>
          <View style={styles.upperStar}>
            <Star width={12} height={12} />
          </View>
          <View style={styles.lowerStar}>
            <Star width={10} height={10} />
          </View>
        </Animated.View>
      </Animated.View>
    </Animated.View>
  );
}

/**
 * The flight starts at the parent's top left corner, from where the caller's style moves it. It
 * lets touches through.
 */
const styles = StyleSheet.create({
  flight: { ...CARD_SIZE, position: 'absolute', top: 0, left: 0, zIndex: 500, pointerEvents: 'none' },
  glow: {
    position: 'absolute',
    top: -GLOW_REACH,
    right: -GLOW_REACH,
    bottom: -GLOW_REACH,
    left: -GLOW_REACH,
    backgroundImage: `radial-gradient(closest-side, ${GLOW})`,
  },
  rim: {
    ...StyleSheet.absoluteFill,
    borderRadius: 10,
    backgroundColor: PALETTE.white,
    boxShadow: `0 0 26.28px ${PALETTE.white}`,
  },
  upperStar: { position: 'absolute', top: 17, right: -25 },
  lowerStar: { position: 'absolute', bottom: 22, left: -20 },
});
