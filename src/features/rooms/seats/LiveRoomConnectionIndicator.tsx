/*
 * Draws a dot 6 wide whose colour tells the state of a connection.
 */
import { StyleSheet, View } from 'react-native';

export type ConnectionTone = 'connected' | 'connecting' | 'offline';

/**
 * `Record` makes the compiler ask for a colour as soon as a tone is added.
 */
const COLORS: Record<ConnectionTone, string> = {
  connected: '#6ECE37',
  connecting: '#FACC15',
  offline: 'rgba(255,255,255,0.36)',
};

interface LiveRoomConnectionIndicatorProps {
  tone: ConnectionTone;
  testID?: string;
  dotTestID?: string;
}

/**
 * Without a `testID`, the outer view is named after the tone, for example `connection-offline`.
 */
export const LiveRoomConnectionIndicator = ({
  tone,
  testID = `connection-${tone}`,
  dotTestID,
}: LiveRoomConnectionIndicatorProps) => (
  <View testID={testID}>
    <View style={[styles.dot, { backgroundColor: COLORS[tone] }]} testID={dotTestID} />
  </View>
);

const styles = StyleSheet.create({ dot: { width: 6, height: 6, borderRadius: 3 } });
