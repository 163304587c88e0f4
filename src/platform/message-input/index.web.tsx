import { type KeyboardEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import type { MessageInputProps } from './types';

// Some browsers end the composition before they tell of the key that ended it.
const COMPOSING = 229;

// Enter sends. With Shift it breaks the line, and while Chinese is being composed it chooses the letters.
export function MessageInput({ ref, onSubmit, onHeight, ...props }: MessageInputProps) {
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => field.current as TextInput);

  // A browser only tells how high the text is when the field itself is low.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the text decides
  useLayoutEffect(() => {
    const element = field.current as unknown as HTMLTextAreaElement;
    const { height, minHeight } = element.style;
    Object.assign(element.style, { height: '0', minHeight: '0' });
    const textHeight = element.scrollHeight;
    Object.assign(element.style, { height, minHeight });
    onHeight(textHeight);
  }, [props.value]);

  const submitOnEnter = (event: KeyboardEvent) => {
    const isComposing = event.nativeEvent.isComposing || event.keyCode === COMPOSING;
    if (event.key !== 'Enter' || event.shiftKey || isComposing) return;
    event.preventDefault();
    onSubmit(props.value);
  };

  return (
    <TextInput
      {...props}
      ref={field}
      multiline
      enterKeyHint="send"
      onKeyPress={submitOnEnter as unknown as TextInputProps['onKeyPress']}
    />
  );
}
