import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Bone, Skeleton } from '@/ui/states/Skeleton';

/** Keeps its height while its content is written anew, so that the tasks below stay under the finger. */
export function HeldRoom({ isWaiting, children }: { isWaiting: boolean; children: ReactNode }) {
  const height = useRef(0);
  const isHeld = isWaiting && height.current > 0;
  if (!isHeld && !children) return null;
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        if (!isWaiting && layout.height > 0) height.current = layout.height;
      }}
      style={isHeld && { minHeight: height.current }}
    >
      {children}
      {isHeld && (
        <Skeleton style={styles.fill}>
          <Bone height={0} radius={24} style={styles.bone} />
        </Skeleton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flexGrow: 1 }, bone: { flexGrow: 1, marginTop: 10 } });
