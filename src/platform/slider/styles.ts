/*
 * Sizes and shapes that both sliders draw with.
 */
import { StyleSheet } from 'react-native';

/**
 * Both shift the thumb left by half of this, so its centre marks the value.
 */
export const THUMB = 16;

export const sliderStyles = StyleSheet.create({
  area: { height: 44, justifyContent: 'center' },
  disabled: { opacity: 0.45 },
  track: { height: 4, borderRadius: 2, overflow: 'hidden' },
  thumb: { position: 'absolute', left: 0, width: THUMB, height: THUMB, borderRadius: THUMB / 2 },
});
