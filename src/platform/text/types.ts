import type { Ref } from 'react';
import type { TextInstance, TextProps } from 'react-native';

export interface PlatformTextProps extends TextProps {
  ref?: Ref<TextInstance>;
  // All that it says, with its parts.
  letters: string;
}
