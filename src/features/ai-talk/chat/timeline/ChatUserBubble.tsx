/*
 * Draws a text on a gradient at the right edge, without state of its own. TimelineRow uses it for
 * a hand-off event of a kind other than 'joined', so the chosen character reads like a message
 * from the user.
 */
import { StyleSheet, View } from 'react-native';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Text } from '@/ui/text/Text';

export const ChatUserBubble = ({ text }: { text: string }) => (
  <View style={styles.row} testID="chat-user-message-bubble">
    <Gradient
      colors={[PALETTE.brand, '#7226DC']}
      {...DOWNWARDS}
      style={styles.bubble}
      testID="chat-user-message-bubble-gradient"
    >
      <Text style={styles.text}>{text}</Text>
    </Gradient>
  </View>
);

const styles = StyleSheet.create({
  row: { alignSelf: 'flex-end', maxWidth: '84%' },
  bubble: { paddingHorizontal: 14, paddingVertical: 10, borderRadius: 16, borderBottomRightRadius: 6 },
  text: { color: PALETTE.white, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 14, lineHeight: 21 },
});
