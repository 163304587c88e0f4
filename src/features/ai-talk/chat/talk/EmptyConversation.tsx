/*
 * Fills the screen of a conversation without messages. A waiting question comes first and is shown
 * with the character portraits; otherwise the character greets the user with suggested questions,
 * or a skeleton stands in while the agents load. Below that come the offer of more readings and
 * the rows for failed requests, each with its own retry. The component measures its content and
 * its viewport to decide whether the scenery may overflow the list.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { CharacterAvatarStack } from '../../characters/portraits';
import { ChatHistorySkeleton } from '../../history/ChatHistorySkeleton';
import { EmptyChatContent } from '../empty/EmptyChatContent';
import { useSuggestedQuestions } from '../empty/use-suggested-questions';
import { MoreReadingsCard } from '../tarot/MoreReadingsCard';
import { takesQuestions } from './dock/why-not-ask';
import { TalkSky } from './TalkScenery';
import type { TalkConversation } from './use-talk-conversation';

interface EmptyConversationProps {
  talk: TalkConversation;
  onQuestion: (question: string) => void;
  /** A question that already waits for its cards or its chart. */
  awaitedQuestion: ReactNode;
  /**
   * Removes the suggestions and their refresh button, and adds the card for more readings unless a
   * question is waiting.
   */
  hasUsedUpReadings: boolean;
}

/**
 * One shared array keeps the reference stable; a literal inside the component would hand the hook
 * a new candidate list on each render.
 */
const NO_QUESTIONS: string[] = [];

/** Nothing has been said yet. */
export function EmptyConversation({
  talk,
  onQuestion,
  awaitedQuestion,
  hasUsedUpReadings,
}: EmptyConversationProps) {
  const { t } = useTranslation('chat');
  const { conversation, agent, fortuneMode, whyNotAsk } = talk;
  // Two onLayout handlers fill this in, in no fixed order, so each spreads the current value and
  // changes only its own half. With content 700 in a viewport of 600 the list clips; with 500 it
  // stays open.
  const [heights, setHeights] = useState({ content: 0, viewport: 0 });
  // The check is strictly against null, so the caller has to pass null when nothing waits.
  // Undefined or false would count as a waiting question and block asking.
  const canAsk = whyNotAsk === null && awaitedQuestion === null;
  // The scope changes with the conversation, the character, the locale or the kind of fortune.
  // Missing parts become empty strings, so before the agent and the kind are known the key looks
  // like "c1::en:".
  const { questions, refresh } = useSuggestedQuestions({
    candidates: agent?.recommendedQuestions ?? NO_QUESTIONS,
    isActive: canAsk,
    scopeKey: [talk.conversationId, agent?.roleId, talk.locale, fortuneMode].join(':'),
  });
  // Either failure ends the loading state, so the skeleton never stands above a retry row. With
  // agents but no conversation yet, neither the greeting nor the skeleton is shown.
  const isLoading = !talk.haveAgentsFailed && !talk.hasConversationFailed && !talk.agents;

  // Taps are let through while the keyboard is open, so a suggestion reacts to the first touch
  // instead of merely closing the keyboard. The suggestions can be visible and yet disabled:
  // takesQuestions decides whether they show, canAsk whether they can be pressed.
  return (
    <ScrollView
      keyboardShouldPersistTaps="always"
      onLayout={({ nativeEvent }) => setHeights((now) => ({ ...now, viewport: nativeEvent.layout.height }))}
      showsVerticalScrollIndicator={false}
      // The character may look out over the edge as long as nothing has to scroll.
      style={[styles.area, heights.content <= heights.viewport && styles.open]}
      contentContainerStyle={styles.fill}
      testID="chat-empty-scroll"
    >
      <View
        // As long as the list is open, phones say that its own content is never higher than the list.
        onLayout={({ nativeEvent }) => setHeights((now) => ({ ...now, content: nativeEvent.layout.height }))}
        style={[styles.fill, styles.content]}
      >
        {awaitedQuestion ? (
          <View style={styles.faces}>
            <CharacterAvatarStack
              sourceRoleId={conversation?.originalRoleId ?? 'tarot'}
              targetRoleId={conversation?.handoff?.targetRoleId}
            />
          </View>
        ) : conversation && agent ? (
          <>
            <TalkSky roleId={agent.roleId} />
            <EmptyChatContent
              roleId={agent.roleId}
              // Without a reading, none of them could be asked.
              questions={takesQuestions(whyNotAsk) && !hasUsedUpReadings ? questions : NO_QUESTIONS}
              onQuestionPress={onQuestion}
              onRefresh={hasUsedUpReadings ? undefined : refresh}
              disabled={!canAsk}
              style={hasUsedUpReadings && styles.greetingAlone}
            />
          </>
        ) : (
          isLoading && <ChatHistorySkeleton />
        )}
        {awaitedQuestion}
        {hasUsedUpReadings && !awaitedQuestion && (
          <View style={styles.credits}>
            <MoreReadingsCard />
          </View>
        )}
        {talk.haveAgentsFailed && (
          <Pressable
            accessibilityRole="button"
            analytics="chat.dialogue.retry_catalog"
            hitSlop={8}
            onPress={() => void talk.reloadAgents()}
            style={styles.failure}
          >
            <Text role="alert" style={styles.failureText}>
              {t('errors.generic')} · <Text style={styles.retry}>{t('talk.retry')}</Text>
            </Text>
          </Pressable>
        )}
        {talk.hasConversationFailed && (
          <View style={styles.failure}>
            <Text role="alert" style={styles.failureText}>
              {t('errors.generic')}
            </Text>
            <Pressable
              accessibilityRole="button"
              analytics="chat.talk.retry_conversation"
              hitSlop={8}
              onPress={() => void talk.reloadConversation()}
            >
              <Text style={styles.retry}>{t('talk.retry')}</Text>
            </Pressable>
          </View>
        )}
      </View>
    </ScrollView>
  );
}

/**
 * flexGrow on both the container and the inner view stretches short content to the height of the
 * list, and flex-end then rests it at the bottom, next to the composer. Taller content simply
 * grows and scrolls.
 */
const styles = StyleSheet.create({
  area: { flex: 1 },
  open: { overflow: 'visible' },
  fill: { flexGrow: 1 },
  content: { justifyContent: 'flex-end', paddingTop: 16, paddingBottom: 12, gap: 12 },
  faces: { alignItems: 'center' },
  greetingAlone: { minHeight: 0 },
  credits: { paddingHorizontal: 16 },
  failure: { alignItems: 'center', gap: 8, paddingHorizontal: 24, paddingVertical: 8 },
  failureText: {
    color: PALETTE.inkSoft,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
  },
  retry: { color: PALETTE.brand, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 14, lineHeight: 21 },
});
