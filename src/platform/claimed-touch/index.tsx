import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

// Touches that begin here never move what lies below.
export const ClaimedTouch = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <GestureDetector gesture={Gesture.Native().shouldActivateOnStart(true)}>
    <View style={style}>{children}</View>
  </GestureDetector>
);
