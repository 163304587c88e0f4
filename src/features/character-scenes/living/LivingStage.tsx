import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureDetector, type LegacyPanGesture } from 'react-native-gesture-handler';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Canvas } from '@/platform/drawing/canvas';
import { Stage } from '../stage/Stage';
import type { StageFit } from '../stage/stage';

const AWAKENING = { duration: 300, reduceMotion: ReduceMotion.Never };

interface LivingStageProps {
  fit: StageFit;
  gesture: LegacyPanGesture;
  // Its pictures are there: nothing is drawn before.
  isReady: boolean;
  onCovered: () => void;
  // What is drawn, in units of the stage.
  children: ReactNode;
  // Views in front of the drawing.
  front?: ReactNode;
}

/** Fades a scene's drawing in over its still pictures. Touches count anywhere in the scene's room. */
export function LivingStage({ fit, gesture, isReady, onCovered, children, front }: LivingStageProps) {
  const opacity = useSharedValue(0);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.value }));
  const awaken = () => {
    opacity.value = withTiming(1, AWAKENING, (isDone) => {
      if (isDone) scheduleOnRN(onCovered);
    });
  };

  return (
    <GestureDetector gesture={gesture}>
      <Animated.View style={[StyleSheet.absoluteFill, fading]}>
        {isReady && (
          <Stage fit={fit}>
            <Canvas style={fit.stage} onDrawn={awaken}>
              {children}
            </Canvas>
            {front}
          </Stage>
        )}
      </Animated.View>
    </GestureDetector>
  );
}
