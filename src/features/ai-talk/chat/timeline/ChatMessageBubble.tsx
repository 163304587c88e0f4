import type { ChatAnalysisStatusStage } from '@orlavo/shared-types/chat';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { ActivityIndicator } from '@/ui/ActivityIndicator';
import { PALETTE } from '@/ui/colors';
import { FONT_FAMILY } from '@/ui/fonts';
import { Glyph } from '@/ui/Glyph';
import { closeCircle } from '@/ui/glyphs/close-circle';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
import type { RenderedMessage } from '../../dialogue/timeline/rendered-message';
import { ChatMarkdownText } from '../markdown/ChatMarkdownText';
import { AssistantThinkingPanel } from './AssistantThinkingPanel';
import { ChatUserBubble } from './ChatUserBubble';
import { useThinkingDots, withDots } from './use-thinking-dots';

/** Where a long press touched a bubble: at its left edge, level with the finger. */
export interface MenuAnchor {
  x: number;
  y: number;
}

export interface ChatMessageBubbleProps {
  message: RenderedMessage;
  isLatestAssistantMessage: boolean;
  isMenuOpen: boolean;
  /** What the server is doing for the latest answer. */
  progressStage: ChatAnalysisStatusStage | null;
  onOpenAssistantMessageMenu: (message: RenderedMessage, anchor: MenuAnchor) => void;
}

export function ChatMessageBubble({ message, ...props }: ChatMessageBubbleProps) {
  return message.role === 'user' ? (
    <ChatUserBubble text={message.text} />
  ) : (
    <AnswerBubble message={message} {...props} />
  );
}

function AnswerBubble({
  message,
  isLatestAssistantMessage,
  isMenuOpen,
  progressStage,
  onOpenAssistantMessageMenu,
}: ChatMessageBubbleProps) {
  const bubble = useRef<View>(null);
  const { id, text, status } = message;
  const isThinking = status === 'thinking';
  const hasText = text.trim() !== '';
  return (
    <Pressable
      activeOpacity={1}
      analytics="chat.chat.open_ai_response_menu"
      delayLongPress={350}
      onLongPress={({ nativeEvent: { pageY } }) => {
        if (!hasText) return;
        bubble.current?.measureInWindow((x) => onOpenAssistantMessageMenu(message, { x, y: pageY }));
      }}
      ref={bubble}
      style={[styles.answer, isMenuOpen && styles.untouchable]}
      testID={isLatestAssistantMessage ? 'chat-answer-bubble-latest' : undefined}
    >
      {isThinking && !hasText && <Waiting progressStage={progressStage} />}
      {(status === 'error' || status === 'incomplete') && <Failure status={status} />}
      {hasText && (
        <ChatMarkdownText animateTyping={isThinking} conversationStyle typingKey={id}>
          {text}
        </ChatMarkdownText>
      )}
    </Pressable>
  );
}

function Waiting({ progressStage }: Pick<ChatMessageBubbleProps, 'progressStage'>) {
  const { t } = useTranslation('chat');
  const dots = useThinkingDots();
  const steps = [t('progress.resolving_profiles')];
  if (progressStage && progressStage !== 'resolving_profiles') steps.push(t(`progress.${progressStage}`));
  return (
    <View style={styles.waiting}>
      <View style={styles.status}>
        <ActivityIndicator color={PALETTE.brand} size={16} testID="chat-streaming-indicator" />
        <Text style={[styles.statusText, styles.thinking]}>
          {withDots(t('messageStatus.thinking'), dots)}
        </Text>
      </View>
      <AssistantThinkingPanel
        title={t('thinkingPanel.title')}
        expandLabel={t('thinkingPanel.expand')}
        collapseLabel={t('thinkingPanel.collapse')}
        isThinking
        progressMessages={steps}
        thinkingDotsCount={dots}
      />
    </View>
  );
}

const FAILURES = {
  error: 'messageStatus.error',
  incomplete: 'dialogue.errors.OUTPUT_LIMIT_REACHED',
} as const;

function Failure({ status }: { status: keyof typeof FAILURES }) {
  const { t } = useTranslation('chat');
  return (
    <View style={styles.status}>
      <Glyph of={closeCircle} size={16} color="#E5484D" />
      <Text style={[styles.statusText, styles.failed]}>{t(FAILURES[status])}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  answer: { width: '100%', alignItems: 'flex-start', gap: 8 },
  untouchable: { pointerEvents: 'none' },
  waiting: { alignSelf: 'stretch', gap: 8 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 2 },
  statusText: { flexShrink: 1, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 13, lineHeight: 20 },
  thinking: { color: PALETTE.brand },
  failed: { color: PALETTE.danger },
});
