/*
 * Lays out a conversation as a scrolling list, with a head above the oldest message, a row for
 * each message and a button that leads back to the end. The newest answer and the newest question
 * are worked out from the messages on each render, so they need no state of their own. The one
 * thing kept here is whether the list stands at its end, which the list reports and the button
 * reads. A new question and a press on the button both scroll through the same list handle.
 */
import type { ChatAnalysisStatusStage } from '@orlavo/shared-types/chat';
import { memo, type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TranscriptList, type TranscriptListHandle } from '@/ui/lists/TranscriptList';
import type { RenderedMessage } from '../../dialogue/timeline/rendered-message';
import { ScrollToLatestButton } from './ScrollToLatestButton';
import { TimelineHead } from './TimelineHead';
import { TimelineRow } from './TimelineRow';

interface ChatTimelineProps {
  messages: readonly RenderedMessage[];
  isStreaming: boolean;
  progressStage: ChatAnalysisStatusStage | null;
  /** The message whose menu is open. */
  menuMessageId: string | undefined;
  /** No tarot reading is left today. */
  offersCreditPacks: boolean;
  /** What comes after the last message. */
  footer: ReactNode;
}

// Typing in the composer doesn't render it again.
export const ChatTimeline = memo(function ChatTimeline({
  messages,
  isStreaming,
  progressStage,
  menuMessageId,
  offersCreditPacks,
  footer,
}: ChatTimelineProps) {
  const list = useRef<TranscriptListHandle>(null);
  // Starts as true, so the button stays hidden until the list reports that the reader has left the
  // end.
  const [isAtEnd, setAtEnd] = useState(true);
  const latestAnswer = messages.findLast(({ role }) => role === 'assistant');
  const latestQuestion = messages.findLast(({ role }) => role === 'user');
  // An answer that grows leaves this key alone, so the effect below doesn't pull the reader down
  // with each piece of text.
  const latestQuestionKey = latestQuestion?.sid ?? latestQuestion?.id;

  // Whoever asks wants to see the answer, wherever they have been reading.
  // biome-ignore lint/correctness/useExhaustiveDependencies: every new question goes to the end
  useEffect(() => list.current?.goToEnd(), [latestQuestionKey]);

  // The comparison is by identity, which works because latestAnswer comes out of the same array.
  // Apart from the message, a row gets plain values, so an older row's memo holds while the newest
  // answer streams.
  const drawRow = (message: RenderedMessage) => {
    const isLatestAnswer = message === latestAnswer;
    return (
      <TimelineRow
        message={message}
        isLatestAnswer={isLatestAnswer}
        isMenuOpen={message.id === menuMessageId}
        progressStage={isLatestAnswer ? progressStage : null}
        offersCreditPacks={
          offersCreditPacks && isLatestAnswer && !isStreaming && message.status === 'completed'
        }
      />
    );
  };

  return (
    <View style={styles.area}>
      <TranscriptList
        ref={list}
        items={messages}
        renderItem={drawRow}
        header={<TimelineHead since={messages.find(({ createdAt }) => createdAt)?.createdAt} />}
        footer={footer}
        onAtEndChange={setAtEnd}
        style={styles.list}
        testID="chat-timeline"
      />
      <ScrollToLatestButton
        isShown={!isAtEnd}
        isStreaming={isStreaming}
        onPress={() => list.current?.goToEnd()}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  area: { flex: 1 },
  list: { flex: 1 },
});
