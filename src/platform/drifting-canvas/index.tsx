import { LinearGradient } from 'expo-linear-gradient';
import { useId, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedProps,
  useAnimatedStyle,
  useFrameCallback,
  useSharedValue,
} from 'react-native-reanimated';
import { Circle, Defs, RadialGradient, Stop, Svg } from '../vector';
import { driftAt, EDGE_REACH, softEdge } from './drift';
import type { DriftingCanvasProps, DriftingPicture } from './types';

export type { Drift, DriftingPicture } from './types';

const AnimatedGradient = Animated.createAnimatedComponent(LinearGradient);

// A gradient and soft discs that drift over it. Each disc is drawn once; the UI thread only moves it.
export function DriftingCanvas({ picture }: DriftingCanvasProps) {
  const time = useSharedValue(0);
  useFrameCallback(({ timeSinceFirstFrame }) => {
    time.value = timeSinceFirstFrame;
  });

  const { colors, locations, start, end } = picture.gradient;
  const ends = useAnimatedProps(() => ({
    start: { x: driftAt(start.x, time.value), y: driftAt(start.y, time.value) },
    end: { x: driftAt(end.x, time.value), y: driftAt(end.y, time.value) },
  }));

  return (
    <View style={styles.canvas}>
      <AnimatedGradient
        colors={colors as [string, string]}
        locations={locations as [number, number]}
        animatedProps={ends}
        style={StyleSheet.absoluteFill}
      />
      {picture.discs.map((disc) => (
        <SoftDisc key={`${disc.rgb} ${disc.blur}`} disc={disc} time={time} />
      ))}
    </View>
  );
}

interface SoftDiscProps {
  disc: DriftingPicture['discs'][number];
  time: SharedValue<number>;
}

function SoftDisc({ disc, time }: SoftDiscProps) {
  const { width, height } = useWindowDimensions();
  const { x, y, radius, blur } = disc;
  const firstRadius = driftAt(radius, 0) * width;
  const reach = firstRadius + EDGE_REACH * blur;
  const glow = `glow-${useId().replace(/\W/g, '')}`;
  const edge = useMemo(() => softEdge(firstRadius, blur), [firstRadius, blur]);

  const place = useAnimatedStyle(() => ({
    transform: [
      { translateX: driftAt(x, time.value) * width - reach },
      { translateY: driftAt(y, time.value) * height - reach },
      { scale: (driftAt(radius, time.value) * width + EDGE_REACH * blur) / reach },
    ],
  }));

  return (
    <Animated.View renderToHardwareTextureAndroid style={[styles.disc, place]}>
      <Svg width={2 * reach} height={2 * reach}>
        <Defs>
          <RadialGradient id={glow}>
            {edge.map(({ offset, opacity }) => (
              <Stop
                key={offset}
                offset={offset}
                stopColor={`rgb(${disc.rgb})`}
                stopOpacity={opacity * disc.opacity}
              />
            ))}
          </RadialGradient>
        </Defs>
        <Circle cx={reach} cy={reach} r={reach} fill={`url(#${glow})`} />
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  canvas: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  disc: { position: 'absolute', left: 0, top: 0 },
});
