import type { Ref } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';

export interface MessageInputProps
  extends Omit<TextInputProps, 'multiline' | 'onContentSizeChange' | 'onSubmitEditing' | 'onKeyPress'> {
  ref?: Ref<TextInputInstance>;
  value: string;
  // The return key was pressed. The field keeps the focus. Without this, the key breaks the line.
  onSubmit?: (text: string) => void;
  // How high the text is.
  onHeight: (height: number) => void;
}
