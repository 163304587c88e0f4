import { useLocalSearchParams } from 'expo-router';
import { firstParam } from '@/core/route-params';
import { ChatScreen } from './ChatScreen';

// Another conversation gets a screen of its own.
export function AiTalkChatRoute() {
  const id = firstParam(useLocalSearchParams().id);
  return <ChatScreen key={id} conversationId={id} backgroundVariant="shining" />;
}
