import MaskedView from '@react-native-masked-view/masked-view';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOWNWARDS, Gradient } from '../gradient';
import type { FadingLeftProps, FadingTopProps } from './types';

const RIGHTWARDS = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };
const COLORS = ['transparent', '#000000', '#000000'] as const;

/** Its content fades away towards the top edge, and stands at the foot while it is low. */
export function FadingTop({ fadeHeight, children, ...props }: FadingTopProps) {
  const [height, setHeight] = useState(0);
  return (
    <View {...props} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <MaskedView
        androidRenderingMode="hardware"
        maskElement={
          <Gradient
            {...DOWNWARDS}
            colors={COLORS}
            locations={[0, fadeHeight, 1]}
            style={[styles.mask, { height }]}
          />
        }
        // Android's takes all touches, so it is no higher than what it masks.
        style={styles.content}
      >
        {children}
      </MaskedView>
    </View>
  );
}

// And here towards the left one.
export const FadingLeft = ({ fadeWidth, ...props }: FadingLeftProps) => (
  <MaskedView
    {...props}
    androidRenderingMode="hardware"
    maskElement={
      <Gradient
        {...RIGHTWARDS}
        colors={COLORS}
        locations={[0, fadeWidth, 1]}
        style={StyleSheet.absoluteFill}
      />
    }
  />
);

const styles = StyleSheet.create({
  content: { flexShrink: 1 },
  mask: { position: 'absolute', right: 0, bottom: 0, left: 0 },
});
