import { ChatTalkComposer, type ChatTalkComposerProps } from '../composer/ChatTalkComposer';
import { useComposerDraft } from './ComposerDraft';

export interface TalkComposerProps
  extends Omit<ChatTalkComposerProps, 'value' | 'inputHeight' | 'isStreaming'> {
  /** The text has been asked already; it comes back if that fails. */
  isAsked: boolean;
}

export function TalkComposer({ isAsked, ...props }: TalkComposerProps) {
  const { inputValue, ...draft } = useComposerDraft();
  return <ChatTalkComposer {...props} {...draft} value={isAsked ? '' : inputValue} />;
}
