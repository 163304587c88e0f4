/*
 * Wraps any scene in a full screen with a back button and a button that pauses it. The scene moves
 * only while three things hold at once: the screen has focus, the app is active and the user
 * hasn't paused. Each comes from its own source and they are joined at render, so none overwrites
 * another.
 */
import { useIsFocused } from 'expo-router';
import { type ComponentType, useState, useSyncExternalStore } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getAppActivity, subscribeAppActivity } from '@/platform/app-state';
import { OverlayBackButtonAnchor } from '@/ui/buttons/OverlayBackButtonAnchor';
import { goBackOr } from '@/ui/page/go-back';
import { Glyph } from '@/ui/pictures/Glyph';
import { pauseOutline } from '@/ui/pictures/glyphs/pause-outline';
import { playOutline } from '@/ui/pictures/glyphs/play-outline';
import { Pressable } from '@/ui/press/Pressable';
import type { SceneProps } from '../stage/Scene';

interface SceneScreenProps {
  scene: ComponentType<SceneProps>;
  color: string;
  // Whether dark signs are read best on the scene.
  isLight?: boolean;
  /**
   * May carry an alpha, as the button lies over the scene.
   */
  buttonColor: string;
  iconColor: string;
  /**
   * Read by screen readers; pause and resume take turns on the same button and name what a press
   * will do.
   */
  labels: { back: string; pause: string; resume: string };
  analytics: string;
}

/** A scene alone, over the whole screen, which can be held still. */
export function SceneScreen({
  scene: Scene,
  color,
  isLight = false,
  buttonColor,
  iconColor,
  labels,
  analytics,
}: SceneScreenProps) {
  const { top } = useSafeAreaInsets();
  // A screen can stay mounted beneath another one. Without focus its scene stops, and its status
  // bar style is withdrawn.
  const isFocused = useIsFocused();
  const activity = useSyncExternalStore(subscribeAppActivity, getAppActivity);
  // The user's own choice. It outlasts a loss of focus, so a paused scene is still paused on
  // return.
  const [isPlaying, setPlaying] = useState(true);

  return (
    <View style={[styles.screen, { backgroundColor: color }]}>
      {isFocused && <StatusBar barStyle={isLight ? 'dark-content' : 'light-content'} />}
      <Scene active={isFocused && activity === 'active' && isPlaying} />
      <OverlayBackButtonAnchor
        accessibilityLabel={labels.back}
        buttonStyle={{ backgroundColor: buttonColor }}
        iconColor={iconColor}
        onBackPress={() => goBackOr('/(tabs)')}
      />
      <Pressable
        analytics={analytics}
        accessibilityRole="button"
        accessibilityLabel={isPlaying ? labels.pause : labels.resume}
        accessibilityState={{ selected: !isPlaying }}
        onPress={() => setPlaying(!isPlaying)}
        style={[styles.pause, { top: top + 8, backgroundColor: buttonColor }]}
      >
        <Glyph of={isPlaying ? pauseOutline : playOutline} size={20} color={iconColor} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  pause: {
    position: 'absolute',
    right: 16,
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
