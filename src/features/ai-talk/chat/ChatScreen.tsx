import { Stack } from 'expo-router';
import { z } from 'zod';
import { useTranslation } from '@/i18n';
import type { AppBackgroundVariant } from '@/ui/look/AppBackground';
import { StandaloneChat } from './standalone/StandaloneChat';
import { UnavailableTalk } from './talk/notices/UnavailableTalk';
import { TalkScreen } from './talk/TalkScreen';

interface ChatScreenProps {
  conversationId?: string;
  backgroundVariant?: AppBackgroundVariant;
}

export function ChatScreen({ conversationId = '', backgroundVariant }: ChatScreenProps) {
  const { t } = useTranslation('chat');
  // The id comes from a link, and becomes part of a request's path.
  const isId = z.uuid().safeParse(conversationId).success;
  const NoTalk = conversationId ? UnavailableTalk : StandaloneChat;
  return (
    <>
      <Stack.Screen options={{ title: t('screenTitle') }} />
      {isId ? (
        <TalkScreen conversationId={conversationId} backgroundVariant={backgroundVariant} />
      ) : (
        <NoTalk backgroundVariant={backgroundVariant} />
      )}
    </>
  );
}
