import { useRef, useState } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';
import { createStore } from 'zustand/vanilla';
import { afterKeyboardHasCome } from '@/platform/keyboard';

interface Selection {
  start: number;
  end: number;
}

/** The text that is being written, its caret, and which keyboard is up. */
export function useRoomComposer() {
  const inputRef = useRef<TextInputInstance>(null);
  const [draft] = useState(() => createStore(() => ({ text: '' })));
  // Rises with every change, so that what comes back never takes the place of what was typed since.
  const revision = useRef(0);
  const selection = useRef<Selection>({ start: 0, end: 0 });
  // Set only to move the caret: while somebody types, the field keeps its own.
  const [caret, setCaret] = useState<Selection>();
  const [isEmojiUp, setEmojiUp] = useState(false);

  function write(text: string) {
    revision.current += 1;
    draft.setState({ text });
  }

  return {
    inputRef,
    /** Whoever reads the text itself is drawn anew with every letter. */
    draft,
    caret,
    isEmojiUp,

    onChangeText: write,
    onFocus: () => afterKeyboardHasCome(() => setEmojiUp(false)),
    onSelectionChange: (({ nativeEvent }) => {
      selection.current = nativeEvent.selection;
      setCaret(undefined);
    }) satisfies TextInputProps['onSelectionChange'],

    toggleEmoji() {
      setEmojiUp((isUp) => !isUp);
      inputRef.current?.blur();
    },
    insertEmoji(emoji: string) {
      const { text } = draft.getState();
      const start = Math.min(selection.current.start, text.length);
      const end = Math.min(selection.current.end, text.length);
      const place = start + emoji.length;
      write(text.slice(0, start) + emoji + text.slice(end));
      selection.current = { start: place, end: place };
      setCaret(selection.current);
    },
    dismiss() {
      inputRef.current?.blur();
      setEmojiUp(false);
    },

    getDraft: () => draft.getState().text,
    /** Gives back what puts a text into the field again, unless something has been typed since. */
    takeDraft() {
      write('');
      setEmojiUp(false);
      selection.current = { start: 0, end: 0 };
      const taken = revision.current;
      return (text: string) => {
        if (revision.current !== taken) return;
        write(text);
        selection.current = { start: text.length, end: text.length };
      };
    },
  };
}

export type RoomComposer = ReturnType<typeof useRoomComposer>;
