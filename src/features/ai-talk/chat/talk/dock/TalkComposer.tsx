import type { ComponentType } from 'react';
import { ChatTalkComposer, type ChatTalkComposerProps } from '../../composer/ChatTalkComposer';
import { useComposerDraft } from './ComposerDraft';

export interface TalkComposerProps
  extends Omit<ChatTalkComposerProps, 'value' | 'inputHeight' | 'isStreaming'> {
  /** The text has been asked already; it comes back if that fails. */
  isAsked: boolean;
  /** Renders the composer, where it isn't that of a talk. */
  layout?: ComponentType<ChatTalkComposerProps>;
}

export function TalkComposer({ isAsked, layout: Layout = ChatTalkComposer, ...props }: TalkComposerProps) {
  const { inputValue, ...draft } = useComposerDraft();
  return <Layout {...props} {...draft} value={isAsked ? '' : inputValue} />;
}
