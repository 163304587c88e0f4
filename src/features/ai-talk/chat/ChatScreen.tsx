import { Stack } from 'expo-router';
import { useTranslation } from 'react-i18next';
import type { AppBackgroundVariant } from '@/ui/AppBackground';
import { TalkScreen } from './talk/TalkScreen';

interface ChatScreenProps {
  conversationId?: string;
  backgroundVariant?: AppBackgroundVariant;
}

export function ChatScreen({ conversationId, backgroundVariant }: ChatScreenProps) {
  const { t } = useTranslation('chat');
  return (
    <>
      <Stack.Screen options={{ headerShown: false, title: t('screenTitle') }} />
      <TalkScreen conversationId={conversationId ?? ''} backgroundVariant={backgroundVariant} />
    </>
  );
}
