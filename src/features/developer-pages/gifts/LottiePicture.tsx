/*
 * Parses a Lottie document with Skia and draws it frame by frame in a square as wide as its layer.
 * After mounting it reports either a successful load or the parse error. A clock then drives the
 * elapsed time, from which the frame is worked out, until the end is reached or the view goes
 * away.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getErrorMessage } from '@/core/failure';
import { systemClock } from '@/core/time/clock';
import { Canvas, Group, Skia, Skottie } from '@/platform/drawing/canvas';

/**
 * Sets how often the picture is redrawn, about every 33 ms, not how fast it plays: progress is
 * taken from the clock, so a late tick skips frames instead of slowing the animation.
 */
const FRAME_MS = 1000 / 30;

interface LottiePictureProps {
  document: string;
  loop: boolean;
  onLoaded: () => void;
  onFinish: () => void;
  onFailure: (message: string) => void;
}

/**
 * Returns either an animation or a failure text, so a broken document does not throw during
 * render.
 */
function read(document: string) {
  try {
    return { animation: Skia.Skottie.Make(document) };
  } catch (error) {
    return { failure: getErrorMessage(error) };
  }
}

export function LottiePicture({ document, loop, onLoaded, onFinish, onFailure }: LottiePictureProps) {
  const [{ animation, failure }] = useState(() => read(document));
  const [elapsedMs, setElapsed] = useState(0);
  const [side, setSide] = useState(0);
  // An effect event sees the latest callbacks without being a dependency. The parent passes new
  // arrow functions on each render, which would otherwise restart the animation.
  const begin = useEffectEvent(() => (failure === undefined ? onLoaded() : onFailure(failure)));
  const finish = useEffectEvent(onFinish);

  useEffect(() => {
    begin();
    if (!animation) return;
    const lengthMs = animation.duration() * 1000;
    const startedAt = systemClock.now();
    const stop = systemClock.every(FRAME_MS, () => {
      const passed = systemClock.now() - startedAt;
      // For a 2000 ms animation, 2500 ms passed gives 500 when looping. Without loop the same
      // value falls through, so the timer stops and finish is reported once.
      if (loop || passed < lengthMs) return setElapsed(passed % lengthMs);
      stop();
      finish();
    });
    return stop;
  }, [animation, loop]);

  if (!animation) return null;
  const { width } = animation.size();
  // The side is 0 until layout has been measured, and nothing is drawn before that. A side of 360
  // for an animation 720 wide gives a scale of 0.5; 500 ms at 30 frames per second gives frame 15.
  return (
    <View style={styles.layer} onLayout={({ nativeEvent }) => setSide(nativeEvent.layout.width)}>
      {side > 0 && (
        <Canvas style={{ width: side, height: side }}>
          <Group transform={[{ scale: side / width }]}>
            <Skottie animation={animation} frame={(elapsedMs / 1000) * animation.fps()} />
          </Group>
        </Canvas>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none' },
});
