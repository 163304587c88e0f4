import { StyleSheet } from 'react-native';

/** The characters of the west have the lighter controls. */
export const COMPOSER_OUTLINES = StyleSheet.create({
  strong: { borderColor: '#C9B8E0' },
  light: { borderColor: 'rgba(255, 255, 255, 0.9)' },
});
