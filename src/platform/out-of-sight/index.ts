import type { ViewStyle } from 'react-native';

// A phone takes a covered page off the screen by itself, and a list what is far from view.
export const COVERED: ViewStyle = {};
export const RESTS_OUT_OF_VIEW: ViewStyle = {};
