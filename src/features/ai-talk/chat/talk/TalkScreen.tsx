import { useDeferredValue } from 'react';
import type { AppBackgroundVariant } from '@/ui/look/AppBackground';
import { ComposerDraftProvider } from './dock/ComposerDraft';
import { TalkPage } from './TalkPage';
import { useTalkConversation } from './use-talk-conversation';

interface TalkScreenProps {
  conversationId: string;
  backgroundVariant?: AppBackgroundVariant;
}

/** One conversation with one character. */
export function TalkScreen({ conversationId, backgroundVariant }: TalkScreenProps) {
  const { talk, composerDraft } = useTalkConversation(conversationId);
  // The messages come first: they follow the session by themselves, and the page around them a moment later.
  const shownTalk = useDeferredValue(talk);
  return (
    <ComposerDraftProvider value={composerDraft}>
      <TalkPage talk={shownTalk} backgroundVariant={backgroundVariant} />
    </ComposerDraftProvider>
  );
}
