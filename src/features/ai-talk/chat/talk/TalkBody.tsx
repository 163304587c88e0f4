/*
 * Decides what fills the space of the messages. Live messages win; without them come the notice
 * for a vanished conversation, the failed history, the loading skeleton and at last the empty
 * conversation, in that order. A question that still waits is built once as a footer and handed to
 * either the timeline or the empty screen, so it looks the same in both.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLiveMessages } from '../../dialogue/use-chat-dialogue-session';
import { ChatHistorySkeleton } from '../../history/ChatHistorySkeleton';
import type { TarotDraw } from '../tarot/use-tarot-draw';
import { ChatTimeline } from '../timeline/ChatTimeline';
import { AwaitedQuestion } from './AwaitedQuestion';
import { EmptyConversation } from './EmptyConversation';
import { HistoryFailed } from './notices/HistoryFailed';
import { TalkIsGone } from './notices/UnavailableTalk';
import type { TalkConversation } from './use-talk-conversation';

/**
 * Other conversation errors fall through to the history checks below and can reach the empty
 * screen, which has a retry of its own.
 */
const GONE = new Set(['CONVERSATION_NOT_FOUND', 'CONVERSATION_DELETED']);

interface TalkBodyProps {
  talk: TalkConversation;
  tarot: TarotDraw;
  awaitedQuestion: string;
  menuMessageId: string | undefined;
  hasUsedUpReadings: boolean;
  onQuestion: (question: string) => void;
}

/** The messages, or what stands in their place. */
export function TalkBody({
  talk,
  tarot,
  awaitedQuestion,
  menuMessageId,
  hasUsedUpReadings,
  onQuestion,
}: TalkBodyProps) {
  const { session } = talk;
  const messages = useLiveMessages(session);
  const { action, reopen } = tarot;
  // The question of a tarot draw goes before the one handed in. An empty string means that nothing
  // waits.
  const question = action?.question ?? awaitedQuestion;
  const isForCards = action !== null;
  // Without an action, isReady is undefined and the draw counts as blocked.
  const isDrawBlocked = tarot.isPreparing || !action?.isReady;
  // Memoised so that streaming renders pass on the same element while its inputs are unchanged. It
  // has to be null when nothing waits, because EmptyConversation compares with null.
  const footer = useMemo(
    () =>
      question ? (
        <AwaitedQuestion
          question={question}
          isForCards={isForCards}
          isDrawBlocked={isDrawBlocked}
          onDraw={reopen}
        />
      ) : null,
    [question, isForCards, isDrawBlocked, reopen],
  );

  // Checked first, so messages already there stay on screen even when the history status turns to
  // error or loading.
  if (messages.length > 0) {
    return (
      <ChatTimeline
        messages={messages}
        isStreaming={session.isStreaming}
        progressStage={session.progressStage}
        menuMessageId={menuMessageId}
        offersCreditPacks={hasUsedUpReadings}
        footer={footer}
      />
    );
  }
  if (talk.conversationErrorCode && GONE.has(talk.conversationErrorCode)) {
    return <TalkIsGone errorCode={talk.conversationErrorCode} />;
  }
  if (session.historyStatus === 'error') return <HistoryFailed onRetry={session.retryHistory} />;
  if (session.historyStatus === 'loading') {
    return (
      <View style={styles.loading}>
        <ChatHistorySkeleton />
      </View>
    );
  }
  return (
    <EmptyConversation
      talk={talk}
      onQuestion={onQuestion}
      awaitedQuestion={footer}
      hasUsedUpReadings={hasUsedUpReadings}
    />
  );
}

const styles = StyleSheet.create({ loading: { flex: 1, overflow: 'hidden' } });
