import type { RenderedMessage } from '../../dialogue/timeline/rendered-message';

/** What an answer's bubble is made of. A talk tells of the status only while there is something to say. */
export function getAnswerParts({ text, status, progressMessages = [] }: RenderedMessage, isTalk: boolean) {
  const isThinking = status === 'thinking';
  const isWaiting = isThinking && text.trim() === '';
  const isHushed = isTalk && status === 'cancelled';
  const isNotable = isThinking ? isWaiting : status !== 'completed';
  return {
    isThinking,
    isWaiting,
    hasStatusRow: !isTalk || (isNotable && !isHushed),
    hasPanel: (isWaiting || progressMessages.length > 0) && !isHushed,
    hasFallback: !isTalk && isThinking && text === '' && progressMessages.length === 0,
  };
}
