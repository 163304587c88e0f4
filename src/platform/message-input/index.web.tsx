import {
  type KeyboardEvent,
  type RefObject,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from 'react';
import { TextInput, type TextInputInstance, type TextInputProps } from 'react-native';
import type { MessageInputProps } from './types';

// Some browsers end the composition before they tell of the key that ended it.
const COMPOSING = 229;

const FITS_ITSELF = globalThis.CSS?.supports('field-sizing', 'content') ?? false;
const SELF_FITTING = { fieldSizing: 'content', height: 'auto' } as object;

// Enter sends. With Shift it breaks the line, and while Chinese is being composed it chooses the letters.
export function MessageInput({ ref, onSubmit, onHeight, style, ...props }: MessageInputProps) {
  const field = useRef<TextInputInstance>(null);
  useImperativeHandle(ref, () => field.current as TextInputInstance);
  useTextHeight(field, props.value, onHeight);

  const submitOnEnter = (event: KeyboardEvent) => {
    const isComposing = event.nativeEvent.isComposing || event.keyCode === COMPOSING;
    if (!onSubmit || event.key !== 'Enter' || event.shiftKey || isComposing) return;
    event.preventDefault();
    onSubmit(props.value);
  };

  return (
    <TextInput
      {...props}
      ref={field}
      multiline
      enterKeyHint={onSubmit ? 'send' : 'enter'}
      onKeyPress={submitOnEnter as unknown as TextInputProps['onKeyPress']}
      style={[style, FITS_ITSELF && SELF_FITTING]}
    />
  );
}

function useTextHeight(
  field: RefObject<TextInputInstance | null>,
  text: string,
  onHeight: (height: number) => void,
) {
  useEffect(() => {
    if (!FITS_ITSELF) return;
    const observer = new ResizeObserver(([entry]) => entry && onHeight(entry.contentRect.height));
    observer.observe(field.current as unknown as HTMLElement);
    return () => observer.disconnect();
  }, [field, onHeight]);

  // Elsewhere a field only tells how high its text is while it is lower itself.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the text decides
  useLayoutEffect(() => {
    if (FITS_ITSELF) return;
    const element = field.current as unknown as HTMLTextAreaElement;
    const { height, minHeight } = element.style;
    Object.assign(element.style, { height: '0', minHeight: '0' });
    const textHeight = element.scrollHeight;
    Object.assign(element.style, { height, minHeight });
    onHeight(textHeight);
  }, [text]);
}
