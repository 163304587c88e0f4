import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { PALETTE } from '@/ui/look/colors';
import { CARD_SIZE } from '../card/card-size';
import { TarotCard } from '../card/TarotCard';
import { tarotAssets } from '../card/tarot-assets';

const { Star } = tarotAssets;
const GLOW_BLURS = [250, 250, 183.96, 91.98, 26.28, 13.14];

interface TarotCardFlightProps {
  progress: SharedValue<number>;
  /** Moves, scales and fades it. */
  style: ComponentProps<typeof Animated.View>['style'];
}

/** The glowing card on its way from the arc to its slot. */
export function TarotCardFlight({ progress, style }: TarotCardFlightProps) {
  const tilt = useAnimatedStyle(() => ({
    transform: [{ rotate: `${interpolate(progress.value, [0, 0.2, 1], [0, 9, 0], 'clamp')}deg` }],
  }));
  const flare = useAnimatedStyle(() => ({
    opacity: interpolate(progress.value, [0, 0.15, 0.65, 1], [0, 1, 0.85, 0], 'clamp'),
  }));
  return (
    <Animated.View style={[styles.flight, style]} testID="tarot-draw-flight">
      <Animated.View style={[CARD_SIZE, tilt]}>
        <Animated.View style={[styles.glow, flare]} testID="tarot-draw-flight-glow" />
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

const styles = StyleSheet.create({
  flight: { ...CARD_SIZE, position: 'absolute', top: 0, left: 0, zIndex: 500, pointerEvents: 'none' },
  glow: {
    ...StyleSheet.absoluteFill,
    borderRadius: 10,
    backgroundColor: PALETTE.white,
    boxShadow: GLOW_BLURS.map((blur) => `0 0 ${blur}px ${PALETTE.white}`).join(', '),
  },
  upperStar: { position: 'absolute', top: 17, right: -25 },
  lowerStar: { position: 'absolute', bottom: 22, left: -20 },
});
