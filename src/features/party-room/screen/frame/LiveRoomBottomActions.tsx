/*
 * Sets the buttons it is given side by side in one row, 14 apart and centred vertically; the
 * caller chooses them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface LiveRoomBottomActionsProps {
  children: ReactNode;
  testID?: string;
}

export const LiveRoomBottomActions = ({ children, testID }: LiveRoomBottomActionsProps) => (
  <View style={styles.row} testID={testID}>
    {children}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 14 } });
