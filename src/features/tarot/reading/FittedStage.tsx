import { type ReactNode, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';

/** On a screen lower than `minHeight`, its content is laid out at that height and shown smaller. */
export function FittedStage({ minHeight, children }: { minHeight: number; children: ReactNode }) {
  const [room, setRoom] = useState<LayoutRectangle>();
  const scale = room?.height ? room.height / minHeight : 1;
  const size =
    room && scale < 1
      ? { width: room.width / scale, height: minHeight, transform: [{ scale }] }
      : styles.whole;
  return (
    <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)} style={styles.room}>
      <View style={size}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  whole: { width: '100%', height: '100%' },
});
