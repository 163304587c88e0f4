/*
 * Shows the emoji groups as a scrolling grid of keys and reports the one that is tapped. It
 * neither inserts the emoji nor keeps a choice, which is left to the caller.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { EMOJI_GROUPS } from './emoji';

/**
 * The full height, bottom inset included, for whoever has to leave room for the panel.
 */
export const LIVE_ROOM_EMOJI_KEYBOARD_HEIGHT = 312;

interface LiveRoomEmojiKeyboardProps {
  /**
   * Gets the emoji itself, once per tap.
   */
  onEmojiSelected: (emoji: string) => void;
  testID?: string;
}

export function LiveRoomEmojiKeyboard({ onEmojiSelected, testID }: LiveRoomEmojiKeyboardProps) {
  // Pads the scrolled content, not the panel: with an inset of 34 the panel stays 312 high, and
  // the last row can still scroll clear of the edge.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.keyboard} testID={testID}>
      <ScrollView
        keyboardShouldPersistTaps="always"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom }}
      >
        {EMOJI_GROUPS.map(({ id, emoji }) => (
          <View key={id} style={styles.group}>
            {emoji.map((one) => (
              <Pressable
                key={one}
                accessibilityRole="button"
                accessibilityLabel={one}
                onPress={() => onEmojiSelected(one)}
                style={styles.key}
              >
                <Text style={styles.emoji}>{one}</Text>
              </Pressable>
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * A key's 12.5% makes eight to a row, so a group of 20 fills rows of 8, 8 and 4.
 */
const styles = StyleSheet.create({
  keyboard: {
    height: LIVE_ROOM_EMOJI_KEYBOARD_HEIGHT,
    overflow: 'hidden',
    borderTopLeftRadius: 22,
    borderTopRightRadius: 22,
    backgroundColor: '#1B1030',
  },
  group: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: 8,
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ROOM_COLORS.edge,
  },
  key: { width: '12.5%', height: 44, alignItems: 'center', justifyContent: 'center' },
  emoji: { fontSize: 26, lineHeight: 34 },
});
