import { Keyboard, StyleSheet } from 'react-native';
import { useIsKeyboardUp } from '@/platform/keyboard';
import { Pressable } from '@/ui/press/Pressable';

/** Between a live room's chat and its controls: while the keyboard is up, a touch beside them puts it away. */
export const KeyboardCloser = () =>
  useIsKeyboardUp() && (
    <Pressable
      accessible={false}
      activeOpacity={1}
      onPress={Keyboard.dismiss}
      style={StyleSheet.absoluteFill}
    />
  );
