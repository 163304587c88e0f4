import { memo, type ReactNode, useEffect } from 'react';
import { Animated, Easing, Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NATIVE_DRIVER } from '@/platform/motion';
import { useReducedMotion } from '@/platform/reduced-motion';
import { TextGradient } from '@/platform/text-gradient';
import { Circle, Path, Svg } from '@/platform/vector';
import { PALETTE } from '@/ui/look/colors';
import { useAnimatedValue } from '@/ui/look/use-animated-value';
import { Glyph } from '@/ui/pictures/Glyph';
import { star } from '@/ui/pictures/glyphs/star';
import { homeAssets } from '@/ui/pictures/images/home';
import { Text } from '@/ui/text/Text';
import {
  ARROW,
  AURA,
  AURA_STROKE_WIDTH,
  CHARACTER,
  LABEL,
  MOTES,
  RIBBONS,
  ROOT,
  RUN_MS,
  STARS,
  WORD,
} from './choreography';
import { type Motion, sampleTrack, type Track } from './motion';

const WORD_COLORS = ['#8F6BFF', '#D56FFF'];
const AURA_EDGE = 'rgba(182, 136, 255, 0.68)';
const THIN_EDGE = 1.5;
const THICK_EDGE = 4.5;

/** Plays once for each key. A new `onFinished` starts it over too, so hand it a stable one. */
export function FortuneTaskCompletionAnimation({
  completionKey,
  onFinished,
}: {
  completionKey: unknown;
  onFinished: () => void;
}) {
  const progress = useAnimatedValue(0);
  const isStill = useReducedMotion();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new key starts it over
  useEffect(() => {
    if (isStill) {
      const timer = setTimeout(onFinished, 0);
      return () => clearTimeout(timer);
    }
    progress.setValue(0);
    const run = Animated.timing(progress, {
      toValue: 1,
      duration: RUN_MS,
      easing: Easing.linear,
      useNativeDriver: NATIVE_DRIVER,
    });
    run.start(({ finished }) => finished && onFinished());
    return () => run.stop();
  }, [completionKey, onFinished, isStill, progress]);

  return isStill ? null : <Scene progress={progress} />;
}

const Scene = memo(({ progress }: { progress: Animated.Value }) => (
  <View aria-hidden style={styles.overlay} testID="fortune-task-celebration">
    <MotionNode motion={ROOT} progress={progress} style={styles.overlay}>
      <View style={styles.veil} />
      <Aura progress={progress} />
      <MotionNode motion={CHARACTER} progress={progress}>
        <Image
          source={homeAssets.heroIllustrations.pointsRewardIp}
          resizeMode="contain"
          style={styles.character}
        />
      </MotionNode>
      <RewardLabel progress={progress} />
      {RIBBONS.map(({ id, motion, path, color }) => (
        <MotionNode key={id} motion={motion} progress={progress}>
          <Svg width={32} height={24} viewBox="0 0 32 24">
            <Path d={path} fill="none" stroke={color} strokeWidth={3} strokeLinecap="round" />
          </Svg>
        </MotionNode>
      ))}
      {MOTES.map(({ id, motion, color }) => (
        <MotionNode key={id} motion={motion} progress={progress}>
          <Dot size={5} color={color} />
        </MotionNode>
      ))}
      {STARS.map(({ id, motion, shape, size, color }) => (
        <MotionNode key={id} motion={motion} progress={progress}>
          {shape === 'dot' ? (
            <Dot size={size} color={color} />
          ) : (
            <Glyph of={star} size={size} color={color} />
          )}
        </MotionNode>
      ))}
    </MotionNode>
  </View>
));

const Dot = ({ size, color }: { size: number; color?: string }) => (
  <View style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: color }} />
);

// The UI thread can't change a stroke's width, so a thick edge fades over the thin one.
const THICKENING: Motion = {
  opacity: {
    ...AURA_STROKE_WIDTH,
    values: AURA_STROKE_WIDTH.values.map((width) => (width - THIN_EDGE) / (THICK_EDGE - THIN_EDGE)),
  },
};

const Aura = ({ progress }: { progress: Animated.Value }) => (
  <MotionNode motion={AURA} progress={progress}>
    <Svg width={154} height={154} viewBox="0 0 154 154">
      <Circle
        cx={77}
        cy={77}
        r={74.75}
        fill="rgba(230, 212, 255, 0.10)"
        stroke={AURA_EDGE}
        strokeWidth={THIN_EDGE}
      />
    </Svg>
    <MotionNode motion={THICKENING} progress={progress} style={styles.thickEdge} />
  </MotionNode>
);

const RewardLabel = ({ progress }: { progress: Animated.Value }) => (
  <MotionNode motion={LABEL} progress={progress} style={styles.label}>
    <MotionNode motion={WORD} progress={progress} style={null}>
      <TextGradient colors={WORD_COLORS}>
        <Text weight="bold" style={styles.word}>
          LUCK UP
        </Text>
      </TextGradient>
    </MotionNode>
    <MotionNode motion={ARROW} progress={progress} style={null}>
      <Svg width={20} height={26} viewBox="0 0 20 26">
        <Path
          d="M10 2L18 12H13V24H7V12H2Z"
          fill="#D56FFF"
          stroke="#D56FFF"
          strokeWidth={2}
          strokeLinejoin="round"
        />
      </Svg>
    </MotionNode>
  </MotionNode>
);

// The UI thread joins keyframes by straight lines only: it gets each curve as many short ones.
const STEPS = Array.from({ length: 101 }, (_, step) => step / 100);

interface MotionNodeProps {
  motion: Motion;
  progress: Animated.Value;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

function MotionNode({ motion, progress, style = styles.node, children }: MotionNodeProps) {
  const follow = (keyframes: Track | undefined, fallback: number) =>
    keyframes
      ? progress.interpolate({
          inputRange: STEPS,
          outputRange: STEPS.map((step) => sampleTrack(step, keyframes, fallback)),
        })
      : new Animated.Value(fallback);
  const turn = follow(motion.rotate, 0) as Animated.Value;
  const transform = [
    { translateX: follow(motion.translateX, 0) },
    { translateY: follow(motion.translateY, 0) },
    { rotate: turn.interpolate({ inputRange: [0, 1], outputRange: ['0rad', '1rad'] }) },
    { scaleX: follow(motion.scaleX, 1) },
    { scaleY: follow(motion.scaleY, 1) },
  ];
  return (
    <Animated.View style={[style, { opacity: follow(motion.opacity, 1), transform }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
    overflow: 'hidden',
  },
  veil: {
    width: 170,
    height: 210,
    marginTop: 40,
    borderRadius: 100,
    backgroundColor: PALETTE.white,
    boxShadow: `0 0 60px 60px ${PALETTE.white}`,
    opacity: 0.94,
  },
  node: { position: 'absolute' },
  thickEdge: {
    position: 'absolute',
    inset: 0,
    borderRadius: 77,
    borderWidth: THICK_EDGE,
    borderColor: AURA_EDGE,
  },
  character: { width: 150, height: 150 },
  label: { position: 'absolute', flexDirection: 'row', alignItems: 'center', gap: 6, paddingTop: 200 },
  word: { fontSize: 32, lineHeight: 42 },
});
