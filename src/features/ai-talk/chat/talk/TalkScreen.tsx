import type { AppBackgroundVariant } from '@/ui/AppBackground';
import { ComposerDraftProvider } from './ComposerDraft';
import { TalkPage } from './TalkPage';
import { useTalkConversation } from './use-talk-conversation';

interface TalkScreenProps {
  conversationId: string;
  backgroundVariant?: AppBackgroundVariant;
}

/** One conversation with one character. */
export function TalkScreen({ conversationId, backgroundVariant }: TalkScreenProps) {
  const { talk, composerDraft } = useTalkConversation(conversationId);
  return (
    <ComposerDraftProvider value={composerDraft}>
      <TalkPage talk={talk} backgroundVariant={backgroundVariant} />
    </ComposerDraftProvider>
  );
}
