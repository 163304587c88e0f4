import { TextInput } from 'react-native';
import type { MessageInputProps } from './types';

// A field of several lines whose return key can send.
export const MessageInput = ({ onSubmit, onHeight, ...props }: MessageInputProps) => (
  <TextInput
    {...props}
    multiline
    returnKeyType={onSubmit ? 'send' : 'default'}
    submitBehavior={onSubmit ? 'submit' : 'newline'}
    onSubmitEditing={({ nativeEvent }) => onSubmit?.(nativeEvent.text)}
    onContentSizeChange={({ nativeEvent }) => onHeight(nativeEvent.contentSize.height)}
  />
);
