/*
 * Remembers which answer was pressed and where, and hands out the props for its menu. Message and
 * anchor sit in one state, so they appear and vanish together.
 */
import { useCallback, useState } from 'react';
import { copyText } from '@/platform/clipboard';
import type { RenderedMessage } from '../../dialogue/timeline/rendered-message';
import { toReplyText } from '../markdown/reply-text';
import type { MenuAnchor } from '../timeline/ChatMessageBubble';

/** The menu of one answer, after a long press. */
export function useAnswerMenu(onReport: (message: RenderedMessage) => void) {
  const [opened, setOpened] = useState<{ message: RenderedMessage; anchor: MenuAnchor } | null>(null);
  const onClose = () => setOpened(null);
  return {
    messageId: opened?.message.id,
    open: useCallback((message: RenderedMessage, anchor: MenuAnchor) => setOpened({ message, anchor }), []),
    menu: {
      anchor: opened?.anchor,
      onClose,
      // Closes at once without waiting for the clipboard. What is copied is the reply text made
      // from the message, not its raw markdown source.
      onCopy() {
        if (opened) void copyText(toReplyText(opened.message.text));
        onClose();
      },
      onReport() {
        if (opened) onReport(opened.message);
        onClose();
      },
    },
  };
}
