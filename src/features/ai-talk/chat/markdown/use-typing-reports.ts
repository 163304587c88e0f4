/*
 * Reports how far the shown part of a text has come towards its full length, to the caller's
 * callbacks and to the dev log. Effects compare the visible with the target length and call back
 * when the state or the visible length changes. The callbacks are reached through effect events,
 * so new functions at every render don't start the effects again.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { logChatDevEvent } from '../../dialogue/chat-dev-log';

export interface TypingCallbacks {
  /** Whether what shows lags behind the text. */
  onTypingActivityChange?: (isActive: boolean) => void;
  /** More of the text shows. */
  onTypingProgress?: () => void;
}

interface Typing {
  isAnimated: boolean;
  visible: number;
  target: number;
  typingKey?: string;
}

export function useTypingReports(
  { isAnimated, visible, target, typingKey }: Typing,
  callbacks: TypingCallbacks,
): void {
  const isActive = isAnimated && visible < target;
  const tellActivity = useEffectEvent(() => callbacks.onTypingActivityChange?.(isActive));
  const tellEnd = useEffectEvent(() => isActive && callbacks.onTypingActivityChange?.(false));
  const tellProgress = useEffectEvent(() => callbacks.onTypingProgress?.());

  // biome-ignore lint/correctness/useExhaustiveDependencies: told at every change
  useEffect(() => void tellActivity(), [isActive]);
  // Runs at unmount and reports an end only if typing was still going on, so no listener is left
  // with an active state.
  useEffect(() => () => void tellEnd(), []);
  useEffect(() => {
    if (isAnimated && visible > 0) tellProgress();
  }, [isAnimated, visible]);

  useLogOnce('markdown_typing_target_ready', isAnimated && target > 0, {
    target_length: target,
    typing_key: typingKey,
  });
  useLogOnce('markdown_first_visible', visible > 0, {
    target_length: target,
    visible_length: visible,
    typing_key: typingKey,
  });
}

/** Once for each typing key. */
function useLogOnce(name: string, isDue: boolean, fields: { typing_key?: string; [field: string]: unknown }) {
  const logged = useRef<typeof fields>(null);
  useEffect(() => {
    // A new key empties the ref, which lets the same event be logged again.
    if (logged.current?.typing_key !== fields.typing_key) logged.current = null;
    if (!isDue || logged.current) return;
    logged.current = fields;
    logChatDevEvent(name, fields);
  });
}
