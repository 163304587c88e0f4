import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

interface TextFieldProps extends TextInputProps {
  ref?: Ref<TextInput>;
}

// A bare field, for all others to stand on. Like every text, it keeps its size whatever the phone's letters are set to.
export const TextField = (props: TextFieldProps) => <TextInput {...props} allowFontScaling={false} />;
