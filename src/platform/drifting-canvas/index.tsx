import { useCallback, useEffect, useId, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  type FrameInfo,
  type SharedValue,
  useAnimatedStyle,
  useFrameCallback,
  useSharedValue,
} from 'react-native-reanimated';
import { Gradient } from '../gradient';
import { Circle, Defs, RadialGradient, Stop, Svg } from '../vector';
import { driftAt, EDGE_REACH, softEdge } from './drift';
import type { DriftingCanvasProps, DriftingPicture } from './types';

export type { Drift, DriftingPicture } from './types';

// Phones fill a bitmap for each of them, some many times as large as the window. They are soft enough to be drawn
// small and enlarged.
const ENLARGED = 8;

// A gradient and soft discs that drift over it. Each is drawn once; the UI thread only moves it.
export function DriftingCanvas({ picture }: DriftingCanvasProps) {
  const time = useSharedValue(0);
  // Another function would begin its time anew, and the colours would jump.
  const follow = useCallback(
    ({ timeSinceFirstFrame }: FrameInfo) => {
      'worklet';
      time.value = timeSinceFirstFrame;
    },
    [time],
  );
  const frames = useFrameCallback(follow);
  const drifts = typeof picture.gradient.start.x !== 'number';
  useEffect(() => frames.setActive(drifts), [frames, drifts]);

  return (
    <View style={styles.canvas}>
      <DriftingGradient gradient={picture.gradient} time={time} />
      {picture.discs.map((disc) => (
        <SoftDisc key={`${disc.rgb} ${disc.blur}`} disc={disc} time={time} />
      ))}
    </View>
  );
}

interface DriftingGradientProps {
  gradient: DriftingPicture['gradient'];
  time: SharedValue<number>;
}

// The ends of a native gradient can't be animated. This one runs along the middle third of a sheet much larger
// than the window, which is turned and stretched until that third lies between the drifting ends.
function DriftingGradient({ gradient: { colors, locations, start, end }, time }: DriftingGradientProps) {
  const { width, height } = useWindowDimensions();
  const third = Math.hypot(width, height);
  const side = (3 * third) / ENLARGED;

  const place = useAnimatedStyle(() => {
    const fromX = driftAt(start.x, time.value) * width;
    const fromY = driftAt(start.y, time.value) * height;
    const across = driftAt(end.x, time.value) * width - fromX;
    const down = driftAt(end.y, time.value) * height - fromY;
    return {
      transform: [
        { translateX: fromX + (across - side) / 2 },
        { translateY: fromY + (down - side) / 2 },
        { rotate: `${Math.atan2(down, across)}rad` },
        { scaleX: (ENLARGED * Math.hypot(across, down)) / third },
        { scaleY: ENLARGED },
      ],
    };
  });

  return (
    <Animated.View style={[styles.moved, place]}>
      <Gradient
        colors={colors}
        locations={locations.map((location) => (1 + location) / 3)}
        style={{ width: side, height: side }}
      />
    </Animated.View>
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
  const reach = Math.ceil((firstRadius + EDGE_REACH * blur) / ENLARGED);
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
    <Animated.View renderToHardwareTextureAndroid style={[styles.moved, place]}>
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
  moved: { position: 'absolute', left: 0, top: 0 },
});
