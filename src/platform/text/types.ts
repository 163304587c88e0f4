import type { Ref } from 'react';
import type { Text, TextProps } from 'react-native';

export interface PlatformTextProps extends TextProps {
  ref?: Ref<Text>;
  // All that it says, with its parts.
  letters: string;
}
