import type { ChatRoleId } from '@orlavo/shared-types/chat';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import bazi from '@/assets/chat/ai-talk/bazi-greeting-portrait.webp';
import orlavo from '@/assets/chat/ai-talk/orlavo-greeting-portrait.webp';
import tarot from '@/assets/chat/ai-talk/tarot-greeting-portrait.webp';
import vedic from '@/assets/chat/ai-talk/vedic-greeting-portrait.webp';
import zodiac from '@/assets/chat/ai-talk/zodiac-greeting-portrait.webp';

const PICTURES: Record<ChatRoleId, ImageSourcePropType> = { orlavo, tarot, vedic, zodiac, bazi };

interface CharacterGreetingPortraitProps {
  roleId: ChatRoleId;
  style?: StyleProp<ViewStyle>;
}

/** The character who greets the reader of an empty conversation. */
export const CharacterGreetingPortrait = ({ roleId, style }: CharacterGreetingPortraitProps) => {
  const isWide = roleId === 'bazi';
  return (
    <View style={[styles.box, isWide && styles.wideBox, style]} testID={`talk-greeting-portrait-${roleId}`}>
      <Image
        accessibilityIgnoresInvertColors
        source={PICTURES[roleId]}
        resizeMode="contain"
        style={[styles.picture, isWide && styles.widePicture]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  box: { width: 180, height: 112, pointerEvents: 'none' },
  wideBox: { width: 184, height: 114 },
  picture: { position: 'absolute', top: 0, left: 40, width: 140, height: 108 },
  widePicture: { left: 46 },
});
