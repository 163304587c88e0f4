/*
 * Fills a view that has the caller's style with a fading blur, which gets the remaining props.
 */
import { StyleSheet, View } from 'react-native';
import { type BlurProps, FadingBlur } from '@/platform/blur';

const FADE_HEIGHT = 0.25;

/** Lies behind content that scrolls over a picture. */
export const ProgressiveBlurBackdrop = ({ intensity = 15, style, testID, ...props }: BlurProps) => (
  <View style={[style, styles.untouchable]} testID={testID}>
    <FadingBlur {...props} fadeHeight={FADE_HEIGHT} intensity={intensity} style={StyleSheet.absoluteFill} />
  </View>
);

/**
 * Touches pass through to what lies beneath.
 */
const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
