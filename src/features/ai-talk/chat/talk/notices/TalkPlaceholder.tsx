import { StyleSheet, View } from 'react-native';
import { OrlavoButton } from '@/ui/buttons/OrlavoButton';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Text } from '@/ui/text/Text';

interface TalkPlaceholderProps {
  text: string;
  action: { label: string; analytics: string; onPress: () => void; testID?: string };
}

/** Stands where the messages would, and says why they don't. */
export const TalkPlaceholder = ({ text, action: { label, ...press } }: TalkPlaceholderProps) => (
  <View style={styles.notice} testID="chat-history-error">
    <Text style={styles.text}>{text}</Text>
    <View style={styles.button}>
      <OrlavoButton {...press} variant="outlinePurple">
        {label}
      </OrlavoButton>
    </View>
  </View>
);

const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 32 },
  text: {
    color: PALETTE.inkSoft,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 15,
    lineHeight: 22,
    textAlign: 'center',
  },
  button: { minWidth: 160 },
});
