import { ChatTalkComposer, type ChatTalkComposerProps } from '../composer/ChatTalkComposer';
import { useComposerDraft } from './ComposerDraft';

export interface TalkComposerProps extends Omit<ChatTalkComposerProps, 'value' | 'inputHeight'> {
  /** The text has been asked already; it comes back if that fails. */
  isAsked: boolean;
}

export function TalkComposer({ isAsked, ...props }: TalkComposerProps) {
  const { inputValue, inputHeight } = useComposerDraft();
  return <ChatTalkComposer {...props} value={isAsked ? '' : inputValue} inputHeight={inputHeight} />;
}
