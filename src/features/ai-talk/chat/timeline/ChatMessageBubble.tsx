/*
 * Draws one message: the user's as a plain bubble, the character's as progress above its words.
 * getAnswerParts decides from the message and the variant which parts appear, and both
 * AnswerBubble and AnswerProgress ask it, so they agree. The words open a menu by long press or
 * accessibility action, and the typing callbacks report back under the message's id. Nothing is
 * stored here but a ref for measuring.
 */
import type { ChatAnalysisStatusStage } from '@orlavo/shared-types/chat';
import { useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { useTranslation } from '@/i18n';
import { Pressable } from '@/ui/press/Pressable';
import type { RenderedMessage } from '../../dialogue/timeline/rendered-message';
import { ChatMarkdownText } from '../markdown/ChatMarkdownText';
import { AnswerStatusRow } from './AnswerStatusRow';
import { AssistantThinkingDivider, AssistantThinkingPanel } from './AssistantThinkingPanel';
import { getAnswerParts } from './answer-parts';
import { ChatUserBubble } from './ChatUserBubble';
import { useThinkingDots, withDots } from './use-thinking-dots';

/** Where a long press touched a bubble: at its left edge, level with the finger. */
export interface MenuAnchor {
  /**
   * In window coordinates, as measureInWindow gives them.
   */
  x: number;
  y: number;
}

export interface ChatMessageBubbleProps {
  /** Without it the bubble stands alone, and always tells its status. */
  variant?: 'talk';
  message: RenderedMessage;
  isLatestAssistantMessage: boolean;
  /**
   * While its menu is open, the bubble takes no touches.
   */
  isMenuOpen: boolean;
  /** What the server is doing for the latest answer. */
  progressStage: ChatAnalysisStatusStage | null;
  onOpenAssistantMessageMenu: (message: RenderedMessage, anchor: MenuAnchor) => void;
  onAssistantTypingActivityChange?: (messageId: string, isActive: boolean) => void;
  onAssistantTypingProgress?: () => void;
}

export function ChatMessageBubble({ message, ...props }: ChatMessageBubbleProps) {
  return message.role === 'user' ? (
    <ChatUserBubble text={message.text} />
  ) : (
    <AnswerBubble message={message} {...props} />
  );
}

function AnswerBubble(props: ChatMessageBubbleProps) {
  const { message, variant, isLatestAssistantMessage, isMenuOpen, onOpenAssistantMessageMenu } = props;
  const { t } = useTranslation('chat');
  const bubble = useRef<ViewInstance>(null);
  const { id, text } = message;
  const { isThinking, hasStatusRow, hasPanel, hasFallback } = getAnswerParts(message, variant === 'talk');
  // Text of only spaces counts as none: it opens no menu and isn't typed out. The body then
  // appears only if a fallback is due.
  const hasText = text.trim() !== '';
  const hasBody = hasText || hasFallback;

  // A long press passes the finger's height, an accessibility action passes nothing. For a bubble
  // at x 16, y 300, a press at 420 anchors the menu at 16, 420, and the action anchors it at the
  // bubble's top, 16, 300. The action is wrapped in a function of its own, or its event would be
  // taken for the height.
  function openMenu(pageY?: number) {
    if (!hasText) return;
    bubble.current?.measureInWindow((x, y) => onOpenAssistantMessageMenu(message, { x, y: pageY ?? y }));
  }

  // Words are typed out only while the answer is still thinking; a finished one is handed over
  // without animation. The fallback text isn't animated either.
  return (
    <View
      style={[styles.answer, isMenuOpen && styles.untouchable]}
      testID={isLatestAssistantMessage ? 'chat-answer-bubble-latest' : undefined}
    >
      {(hasStatusRow || hasPanel) && <AnswerProgress {...props} hasBody={hasBody} />}
      {hasBody && (
        <Pressable
          accessibilityActions={hasText ? [{ name: 'longpress', label: t('report.modal.title') }] : undefined}
          activeOpacity={1}
          analytics="chat.chat.open_ai_response_menu"
          delayLongPress={350}
          onAccessibilityAction={() => openMenu()}
          onLongPress={({ nativeEvent: { pageY } }) => openMenu(pageY)}
          ref={bubble}
          style={styles.words}
        >
          <ChatMarkdownText
            animateTyping={isThinking && hasText}
            conversationStyle={variant === 'talk'}
            typingKey={id}
            onTypingActivityChange={(isActive) => props.onAssistantTypingActivityChange?.(id, isActive)}
            onTypingProgress={props.onAssistantTypingProgress}
          >
            {hasText ? text : t('streamingFallback')}
          </ChatMarkdownText>
        </Pressable>
      )}
    </View>
  );
}

/**
 * Mounted only when there is a status row or a panel, so the dots' hook doesn't run for answers
 * without progress.
 */
function AnswerProgress({
  message,
  variant,
  progressStage,
  hasBody,
}: ChatMessageBubbleProps & { hasBody: boolean }) {
  const { t } = useTranslation('chat');
  const isTalk = variant === 'talk';
  const { isThinking, isWaiting, hasStatusRow, hasPanel } = getAnswerParts(message, isTalk);
  const dots = useThinkingDots(isThinking);
  const stageLabel = progressStage && t(`progress.${progressStage}`);
  // Resolving the profiles always comes first, and the current stage is added after it. Without a
  // stage, or at 'resolving_profiles' itself, there is one line, not the same line twice; any
  // later stage makes two. These steps are used only while a talk answer waits, after which the
  // message's own progress takes over.
  const steps = [t('progress.resolving_profiles')];
  if (stageLabel && progressStage !== 'resolving_profiles') steps.push(stageLabel);
  // A bubble that stands alone names the stage in its status row. In a talk the row keeps to the
  // general label, as the stage is listed in the panel.
  const thinkingLabel = (!isTalk && stageLabel) || t('messageStatus.thinking');
  return (
    <View style={[styles.progress, !isTalk && styles.standaloneProgress]}>
      {hasStatusRow && (
        <AnswerStatusRow status={message.status} thinkingLabel={withDots(thinkingLabel, dots)} />
      )}
      {hasPanel && (
        <AssistantThinkingPanel
          title={t('thinkingPanel.title')}
          expandLabel={t('thinkingPanel.expand')}
          collapseLabel={t('thinkingPanel.collapse')}
          isThinking={isThinking}
          progressMessages={isTalk && isWaiting ? steps : (message.progressMessages ?? [])}
          thinkingDotsCount={dots}
        />
      )}
      {hasPanel && hasBody && <AssistantThinkingDivider />}
    </View>
  );
}

/**
 * The answer and its words take the full width, so the whole row of text can be pressed, not just
 * the part covered by letters.
 */
const styles = StyleSheet.create({
  answer: { width: '100%', alignItems: 'flex-start', gap: 8 },
  words: { width: '100%', alignItems: 'flex-start' },
  untouchable: { pointerEvents: 'none' },
  progress: { alignSelf: 'stretch', gap: 8 },
  standaloneProgress: { paddingHorizontal: 4 },
});
