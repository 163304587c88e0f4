import { Platform, type StyleProp, StyleSheet, TextInput, type TextStyle } from 'react-native';
import type { MessageInputProps } from './types';

// The field is as high as its text, and people tap anywhere in the frame around it.
const BESIDE_TEXT = 12;
const SLOP = { top: BESIDE_TEXT, bottom: BESIDE_TEXT };

// Android's fields have no `hitSlop`. There the room belongs to the field, and lies over what is around it.
const PADDING = Platform.OS === 'android' ? BESIDE_TEXT : 0;

function withPadding(style: StyleProp<TextStyle>): TextStyle {
  const { height, minHeight, maxHeight, ...rest } = StyleSheet.flatten(style);
  const { marginVertical = 0, marginTop = marginVertical, marginBottom = marginVertical } = rest;
  const grow = (size: TextStyle['height']) => (typeof size === 'number' ? size + 2 * PADDING : size);
  return {
    ...rest,
    height: grow(height),
    minHeight: grow(minHeight),
    maxHeight: grow(maxHeight),
    marginTop: Number(marginTop) - PADDING,
    marginBottom: Number(marginBottom) - PADDING,
    paddingTop: PADDING,
    paddingBottom: PADDING,
  };
}

// A field of several lines whose return key can send.
export const MessageInput = ({ onSubmit, onHeight, style, ...props }: MessageInputProps) => (
  <TextInput
    {...props}
    {...(PADDING ? { style: withPadding(style) } : { style, hitSlop: SLOP })}
    allowFontScaling={false}
    multiline
    returnKeyType={onSubmit ? 'send' : 'default'}
    submitBehavior={onSubmit ? 'submit' : 'newline'}
    onSubmitEditing={({ nativeEvent }) => onSubmit?.(nativeEvent.text)}
    onContentSizeChange={({ nativeEvent }) => onHeight(nativeEvent.contentSize.height - 2 * PADDING)}
  />
);
