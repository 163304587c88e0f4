/*
 * Draws the scrolling messages of a conversation, in one form for two people and another for a
 * master. Both hand their items, a history state and a retry to the shared Timeline, which puts
 * the loading or failed state above the messages and keeps the end in view. Between two people all
 * of this comes from the chat's store. With a master the messages come from a query and are merged
 * with what the store holds of the user's sends.
 */
import type { DirectConversation, MasterConsultationCard } from '@orlavo/shared-types/direct-message';
import { router } from 'expo-router';
import { type ReactNode, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { useDirectMessages } from '../server/use-direct-conversation';
import { renderMessageTimeline } from '../timeline/day-labels';
import { mergeDirectMessages } from '../timeline/local-messages';
import { ServerMessage } from '../timeline/ServerMessage';
import { TextBubble } from '../timeline/TextBubble';
import type { DirectChatState } from './create-direct-chat';

interface TimelineProps {
  conversation: DirectConversation;
  chat: DirectChatState & { reload(): void };
}

export const UserTimeline = ({ conversation, chat }: TimelineProps) => (
  <Timeline
    items={chat.messages}
    renderItem={(message) => <TextBubble message={message} avatarUrl={conversation.target.avatarUrl} />}
    history={chat.history}
    onRetry={chat.reload}
  />
);

export function MasterTimeline({ conversation: { id, kind, target }, chat }: TimelineProps) {
  const navigateOnce = useNavigationSingleFlight();
  const { data, isError, refetch } = useDirectMessages(id, kind);
  // What the server returned for recent sends stands beside the queried page, so it shows even
  // before that page has come. createdAt is parsed because Timeline needs a numeric timestamp.
  const served = [...chat.intentMessages, ...(data?.items ?? [])].map((message) => ({
    ...message,
    timestamp: Date.parse(message.createdAt),
  }));
  // The id is encoded so that it stays a single query value whatever characters it holds.
  const openMaster = ({ masterId }: MasterConsultationCard) =>
    navigateOnce(() => router.push(`/master-detail?masterId=${encodeURIComponent(masterId)}`));
  // Used only while there is no data: a fetch that fails with a page already in hand still counts
  // as loaded.
  const withoutData = isError ? 'failed' : 'loading';

  return (
    <Timeline
      items={mergeDirectMessages<(typeof served | typeof chat.messages)[number]>(served, chat.messages)}
      renderItem={(message) =>
        message.kind === 'text' ? (
          <TextBubble message={message} />
        ) : (
          <ServerMessage message={message} target={target} onOpenMaster={openMaster} />
        )
      }
      history={data ? 'loaded' : withoutData}
      onRetry={refetch}
    />
  );
}

/**
 * Asks only for an id and a timestamp, so store messages and server messages can share one list.
 * What an item looks like is left to renderItem.
 */
function Timeline<Item extends { id: string; timestamp: number }>({
  items,
  renderItem,
  history,
  onRetry,
}: {
  items: Item[];
  renderItem(item: Item): ReactNode;
  history: DirectChatState['history'];
  onRetry(): unknown;
}) {
  const { t } = useTranslation('chat');
  const scroll = useRef<ScrollViewInstance>(null);
  // Called when the content changes size, as with a new message, and when the view itself does. It
  // isn't animated, so the first view doesn't travel through the whole list.
  const goToEnd = () => scroll.current?.scrollToEnd({ animated: false });
  // With messages on the page, the loading or failed state is drawn compact above them and doesn't
  // replace them.
  const compact = items.length > 0;
  return (
    <ScrollView
      ref={scroll}
      contentContainerStyle={styles.content}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={goToEnd}
      onLayout={goToEnd}
      tabIndex={0}
      testID="direct-message-timeline"
    >
      {history === 'loading' && <Loading compact={compact} />}
      {history === 'failed' && (
        <LoadFailed
          analytics="direct-messaging.retry"
          compact={compact}
          message={t('directMessaging.errors.loadFailed')}
          onRetry={onRetry}
        />
      )}
      {renderMessageTimeline(
        items,
        ({ timestamp }) => timestamp,
        renderItem,
        t('directMessaging.today'),
        t('directMessaging.yesterday'),
      )}
    </ScrollView>
  );
}

/**
 * flexGrow lets the content fill the view even when there is little or nothing in it.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 10, paddingHorizontal: 16, paddingVertical: 8 },
});
