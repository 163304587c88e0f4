import { createContext, type ReactNode, useContext, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';

const StageScale = createContext(1);

/** How much smaller than laid out things are shown. A finger's way counts as much more there. */
export const useStageScale = () => useContext(StageScale);

/** On a screen lower than `minHeight`, its content is laid out at that height and shown smaller. */
export function FittedStage({ minHeight, children }: { minHeight: number; children: ReactNode }) {
  const [room, setRoom] = useState<LayoutRectangle>();
  const scale = room?.height ? Math.min(1, room.height / minHeight) : 1;
  const size =
    room && scale < 1
      ? { width: room.width / scale, height: minHeight, transform: [{ scale }] }
      : styles.whole;
  return (
    <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)} style={styles.room}>
      <StageScale value={scale}>
        <View style={size}>{children}</View>
      </StageScale>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  whole: { width: '100%', height: '100%' },
});
