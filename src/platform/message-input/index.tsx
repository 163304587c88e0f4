import { TextInput } from 'react-native';
import type { MessageInputProps } from './types';

// The field is as high as its text, and people tap anywhere in the frame around it.
const BESIDE_TEXT = { top: 12, bottom: 12 };

// A field of several lines whose return key can send.
export const MessageInput = ({ onSubmit, onHeight, ...props }: MessageInputProps) => (
  <TextInput
    hitSlop={BESIDE_TEXT}
    {...props}
    allowFontScaling={false}
    multiline
    returnKeyType={onSubmit ? 'send' : 'default'}
    submitBehavior={onSubmit ? 'submit' : 'newline'}
    onSubmitEditing={({ nativeEvent }) => onSubmit?.(nativeEvent.text)}
    onContentSizeChange={({ nativeEvent }) => onHeight(nativeEvent.contentSize.height)}
  />
);
