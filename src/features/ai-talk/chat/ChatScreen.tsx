import type { AppBackgroundVariant } from '@/ui/AppBackground';
import { TalkScreen } from './talk/TalkScreen';

interface ChatScreenProps {
  conversationId?: string;
  backgroundVariant?: AppBackgroundVariant;
}

export function ChatScreen({ conversationId, backgroundVariant }: ChatScreenProps) {
  return <TalkScreen conversationId={conversationId ?? ''} backgroundVariant={backgroundVariant} />;
}
