import { StyleSheet, TextInput, type TextStyle } from 'react-native';
import { faceOfField } from '../fonts';
import type { MessageInputProps } from './types';

// The field is as high as its text, and people tap anywhere in the frame around it. So that room belongs to the field,
// which draws the marks and feet of tall letters there too.
const BESIDE_TEXT = 12;

function withPadding({ height, minHeight, maxHeight, ...rest }: TextStyle): TextStyle {
  const { marginVertical = 0, marginTop = marginVertical, marginBottom = marginVertical } = rest;
  const grow = (size: TextStyle['height']) => (typeof size === 'number' ? size + 2 * BESIDE_TEXT : size);
  return {
    ...rest,
    height: grow(height),
    minHeight: grow(minHeight),
    maxHeight: grow(maxHeight),
    marginTop: Number(marginTop) - BESIDE_TEXT,
    marginBottom: Number(marginBottom) - BESIDE_TEXT,
    paddingTop: BESIDE_TEXT,
    paddingBottom: BESIDE_TEXT,
  };
}

// A field of several lines whose return key can send.
export const MessageInput = ({ onSubmit, onHeight, style, ...props }: MessageInputProps) => (
  <TextInput
    {...props}
    style={[withPadding(StyleSheet.flatten(style) ?? {}), faceOfField({ ...props, style })]}
    allowFontScaling={false}
    multiline
    returnKeyType={onSubmit ? 'send' : 'default'}
    submitBehavior={onSubmit ? 'submit' : 'newline'}
    onSubmitEditing={({ nativeEvent }) => onSubmit?.(nativeEvent.text)}
    onContentSizeChange={({ nativeEvent }) => onHeight(nativeEvent.contentSize.height - 2 * BESIDE_TEXT)}
  />
);
