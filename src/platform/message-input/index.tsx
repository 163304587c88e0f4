import { TextInput } from 'react-native';
import type { MessageInputProps } from './types';

// A field of several lines whose return key sends.
export const MessageInput = ({ onSubmit, onHeight, ...props }: MessageInputProps) => (
  <TextInput
    {...props}
    multiline
    returnKeyType="send"
    submitBehavior="submit"
    onSubmitEditing={({ nativeEvent }) => onSubmit(nativeEvent.text)}
    onContentSizeChange={({ nativeEvent }) => onHeight(nativeEvent.contentSize.height)}
  />
);
