import { Animated, StyleSheet, View } from 'react-native';
import { Circle, Path, Svg } from '@/platform/vector';

export const SOULMATE_ORBIT_DURATION_MS = 19_200;
const ORBIT_SIZE = 258;

const MIDDLE = ORBIT_SIZE / 2;
const GOLD = '#FFD868';
const CREAM = '#FFF6DC';

interface RingProps {
  progress: Animated.Value;
  opacity: Animated.Value;
  radius: number;
  /** In one cycle; against the clock when negative. */
  turns: number;
  color: string;
  dashes?: string;
}

function Ring({ progress, opacity, radius, turns, color, dashes }: RingProps) {
  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', `${turns * 360}deg`] });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity, transform: [{ rotate }] }]}>
      <Svg width={ORBIT_SIZE} height={ORBIT_SIZE}>
        <Circle
          cx={MIDDLE}
          cy={MIDDLE}
          r={radius}
          fill="none"
          stroke={color}
          strokeWidth={1.5}
          strokeDasharray={dashes}
          strokeLinecap="round"
        />
        <Path
          d={`M${MIDDLE} ${MIDDLE - radius - 11}q2 9 11 11q-9 2 -11 11q-2 -9 -11 -11q9 -2 11 -11Z`}
          fill={color}
        />
        <Circle cx={MIDDLE} cy={MIDDLE + radius} r={5} fill="#FC65B0" stroke={CREAM} />
      </Svg>
    </Animated.View>
  );
}

interface SoulmateOrbitProps {
  /** From 0 to 1, once in a cycle. */
  progress: Animated.Value;
  rootOpacity: Animated.Value;
  secondaryOpacity: Animated.Value;
}

export const SoulmateOrbit = ({ progress, rootOpacity, secondaryOpacity }: SoulmateOrbitProps) => (
  <View style={{ width: ORBIT_SIZE, height: ORBIT_SIZE }}>
    <Ring progress={progress} opacity={rootOpacity} radius={112} turns={3} color={GOLD} />
    <Ring progress={progress} opacity={rootOpacity} radius={86} turns={-4} color={CREAM} dashes="1 7" />
    <Ring progress={progress} opacity={secondaryOpacity} radius={58} turns={7} color={GOLD} />
  </View>
);
