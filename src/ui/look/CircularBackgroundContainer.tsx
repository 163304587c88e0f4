/*
 * Centres an icon in a translucent circle, which is a button if `onPress` is given and is
 * announced as an image otherwise.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type AnalyticsId, Pressable, type PressableProps } from '../press/Pressable';

interface CircularBackgroundContainerProps {
  // The icon.
  children: ReactNode;
  size?: number;
  contentSize?: number;
  onPress?: PressableProps['onPress'];
  disabled?: boolean;
  analytics?: AnalyticsId;
  accessibilityLabel?: string;
}

/**
 * The radius follows from `size`, 20 for 40, so that it stays a circle at any size. `contentSize`
 * sets only the box around the icon, and the icon has to bring its own size.
 */
export const CircularBackgroundContainer = ({
  children,
  size = 40,
  contentSize = 24,
  onPress,
  disabled = false,
  analytics,
  accessibilityLabel,
}: CircularBackgroundContainerProps) => (
  <Pressable
    accessibilityRole={onPress ? 'button' : 'image'}
    accessibilityLabel={accessibilityLabel}
    analytics={analytics}
    disabled={disabled}
    onPress={onPress}
    style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}
  >
    <View style={[styles.content, { width: contentSize, height: contentSize }]}>{children}</View>
  </Pressable>
);

/**
 * Width, height and radius are added after `circle`, and would override the same keys here.
 */
const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 0.5,
    borderColor: 'rgba(255,255,255,0.9)',
    backgroundColor: 'rgba(255,255,255,0.5)',
  },
  content: { alignItems: 'center', justifyContent: 'center' },
});
