/*
 * Paints the moving scene behind the sheet's texts and buttons. Its pictures and particles each
 * sit in a Pulse that plays frames from stage-motion, all with the same cycle length. Depth comes
 * from the order of drawing: backdrop, lights, the particles behind, the egg, the particles in
 * front, the hammer. It takes no props and is memoised, so a new notice or an opened menu doesn't
 * render it again, and it lets all touches through.
 */
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import egg from '@/assets/live/games/egg.webp';
import hammer from '@/assets/live/games/egg-hammer.webp';
import spotlight from '@/assets/live/games/egg-spotlight.webp';
import stage from '@/assets/live/games/egg-stage.webp';
import { Pulse } from '@/platform/pulse';
import { Path, Svg } from '@/platform/vector';
import { CYCLE_MS, EGG, HAMMER, LEFT_LIGHT, PARTICLES, RIGHT_LIGHT } from './stage-motion';

/**
 * A star with four points in a box of 5 x 5, the same box as the viewBox below, which stretches it
 * to the particle's size.
 */
const STAR = 'M2.5 0L2.78 2.22L5 2.5L2.78 2.78L2.5 5L2.22 2.78L0 2.5L2.22 2.22Z';

/** The egg under its lights, with a hammer at hand. It fills a frame of 375 x 640. */
export const EggStage = memo(() => (
  <View aria-hidden style={styles.stage}>
    <Image source={stage} resizeMode="stretch" style={styles.backdrop} />
    <Pulse frames={LEFT_LIGHT} cycleMs={CYCLE_MS} style={styles.leftLight}>
      <Image source={spotlight} style={styles.beam} />
    </Pulse>
    <Pulse frames={RIGHT_LIGHT} cycleMs={CYCLE_MS} style={styles.rightLight}>
      <Image source={spotlight} style={styles.beam} />
    </Pulse>
    <Particles />
    <Pulse frames={EGG} cycleMs={CYCLE_MS} style={styles.egg}>
      <Image source={egg} resizeMode="contain" style={styles.filling} />
    </Pulse>
    <Particles areInFront />
    <Pulse frames={HAMMER} cycleMs={CYCLE_MS} style={styles.hammer}>
      <Image source={hammer} resizeMode="contain" style={styles.filling} />
    </Pulse>
  </View>
));

/**
 * Called once for each side of the egg. A particle that doesn't say where it belongs counts as
 * behind. Round ones are the view itself, filled and with a radius of half its size; a star gets
 * no background, or a disc would show behind its points.
 */
const Particles = ({ areInFront = false }: { areInFront?: boolean }) =>
  PARTICLES.filter(({ isInFront = false }) => isInFront === areInFront).map(
    ({ id, x, y, size, color, isStar, frames }) => (
      <Pulse
        key={id}
        frames={frames}
        cycleMs={CYCLE_MS}
        style={[
          { position: 'absolute', left: x, top: y, width: size, height: size, borderRadius: size / 2 },
          !isStar && { backgroundColor: color },
        ]}
      >
        {isStar && (
          <Svg width={size} height={size} viewBox="0 0 5 5">
            <Path d={STAR} fill={color} />
          </Svg>
        )}
      </Pulse>
    ),
  );

/**
 * The places are fixed in the frame of 375 x 640: the egg is centred, with 47.5 on either side of
 * its 280. A beam is larger than the box that moves it, 206 against 190, and so hangs over by 8 on
 * the left and on the right.
 */
const styles = StyleSheet.create({
  stage: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  backdrop: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  filling: { width: '100%', height: '100%' },
  leftLight: { position: 'absolute', left: 71.887, top: 135.095, width: 190, height: 316 },
  rightLight: { position: 'absolute', left: 125, top: 132, width: 190, height: 316 },
  beam: { position: 'absolute', left: -8, top: -4.6, width: 206, height: 326 },
  egg: { position: 'absolute', left: 47.5, top: 222, width: 280, height: 280 },
  hammer: { position: 'absolute', left: 232, top: 194, width: 128, height: 128 },
});
