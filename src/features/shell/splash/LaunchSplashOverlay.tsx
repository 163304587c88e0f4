import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { launchPicture } from '@/platform/splash';
import { getRemainingAndroidStartupBudget } from './startup-budget';

interface LaunchSplashOverlayProps {
  canFinish?: boolean;
  // The picture is on screen.
  onReady?: () => void;
  onFinished?: () => void;
}

// Covers the app with the launch picture until the first screen can be shown or the start takes too long.
// Where the app has none of its own, the system's stays up for that time.
export function LaunchSplashOverlay({ canFinish = true, onReady, onFinished }: LaunchSplashOverlayProps) {
  const [budget] = useState(() => getRemainingAndroidStartupBudget());
  const [isBudgetSpent, setBudgetSpent] = useState(budget === 0);
  const [isPictureSettled, setPictureSettled] = useState(false);
  const [isPictureShown, setPictureShown] = useState(launchPicture === null);
  const [isVisible, setVisible] = useState(true);
  const isReadyReported = useRef(false);

  useEffect(() => {
    if (!isVisible || isBudgetSpent) return;
    const timer = setTimeout(() => setBudgetSpent(true), budget);
    return () => clearTimeout(timer);
  }, [isVisible, isBudgetSpent, budget]);

  const reportReady = useEffectEvent(() => {
    if (isReadyReported.current) return;
    isReadyReported.current = true;
    onReady?.();
  });

  // A loaded picture is on screen two frames later.
  useEffect(() => {
    if (!isVisible || !isPictureSettled) return;
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => {
        reportReady();
        setPictureShown(true);
      });
    });
    return () => cancelAnimationFrame(frame);
  }, [isVisible, isPictureSettled]);

  const finish = useEffectEvent(() => {
    reportReady();
    setVisible(false);
    onFinished?.();
  });
  const isDone = isBudgetSpent || (canFinish && isPictureShown);
  useEffect(() => {
    if (isVisible && isDone) finish();
  }, [isVisible, isDone]);

  if (!isVisible || isBudgetSpent || !launchPicture) return null;
  const settle = () => setPictureSettled(true);
  return (
    <View style={styles.layer} testID="launch-splash">
      <Image
        source={launchPicture}
        resizeMode="stretch"
        fadeDuration={0}
        onLoad={settle}
        onError={settle}
        style={styles.picture}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 9999, elevation: 9999, pointerEvents: 'none' },
  picture: { width: '100%', height: '100%' },
});
