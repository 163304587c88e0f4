import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text, type TextProps } from '@/ui/text/Text';

interface FittedTextProps extends TextProps {
  leastScale?: number;
  isCentred?: boolean;
}

/** One line that shrinks into its room, also in a browser, which can't fit a font by itself. */
export function FittedText({ leastScale = 0.5, isCentred, ...text }: FittedTextProps) {
  const [room, setRoom] = useState(0);
  const [width, setWidth] = useState(0);
  const scale = room > 0 && width > room ? Math.max(leastScale, room / width) : 1;
  return (
    <ScrollView
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
      style={styles.room}
      contentContainerStyle={[styles.content, isCentred && styles.centred]}
    >
      <View
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={{ transformOrigin: 'left', transform: [{ scale }] }}
      >
        <Text {...text} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Whatever scrolls is cut off at its edge, and Khmer letters reach far below their line.
  room: { flexGrow: 0, alignSelf: 'stretch', marginVertical: -8, pointerEvents: 'none' },
  content: { paddingVertical: 8 },
  centred: { flexGrow: 1, justifyContent: 'center' },
});
