import type { ViewStyle } from 'react-native';

// What lies behind something else keeps its layout, but nothing in it is painted, moves or takes the focus.
export const COVERED = { contentVisibility: 'hidden' } as ViewStyle;

// The same for a view while it is scrolled out of sight. Its size mustn't depend on what is in it.
export const RESTS_OUT_OF_VIEW = { contentVisibility: 'auto' } as ViewStyle;
