/*
 * Builds a room's screen from two layers that both fill the frame. The stage is rendered first and
 * the controls after it, so the controls are drawn on top.
 */
import type { ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { ROOM_COLORS } from '@/ui/look/room-look';

interface LiveRoomShellProps {
  /** The room's controls. */
  children?: ReactNode;
  /** Lies behind everything and takes no touches. */
  stage: ReactNode;
  /**
   * Also the stem of the inner ids: 'room' gives 'room-frame', 'room-stage-layer' and
   * 'room-content-layer'.
   */
  testID: string;
}

export const LiveRoomShell = ({ children, stage, testID }: LiveRoomShellProps) => (
  <View style={styles.shell} testID={testID}>
    <StatusBar barStyle="light-content" />
    <View style={styles.frame} testID={`${testID}-frame`}>
      <View style={[StyleSheet.absoluteFill, styles.stage]} testID={`${testID}-stage-layer`}>
        {stage}
      </View>
      <View style={StyleSheet.absoluteFill} testID={`${testID}-content-layer`}>
        {children}
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  shell: { flex: 1, overflow: 'hidden', backgroundColor: ROOM_COLORS.night },
  frame: { flex: 1, width: '100%' },
  stage: { pointerEvents: 'none' },
});
