import { Stack } from 'expo-router';
import { useCallback, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTarotQuota } from '@/features/tarot';
import { KeyboardLiftedView } from '@/platform/keyboard';
import { AppBackground, type AppBackgroundVariant } from '@/ui/AppBackground';
import { ChatHistoryDrawer } from '../../history/ChatHistoryDrawer';
import { useChatHistory } from '../../history/use-chat-history';
import { ProfilePickers } from '../analysis/ProfilePickers';
import { useAnalysisDraft } from '../analysis/use-analysis-draft';
import { AiResponseReportModal } from '../report/AiResponseReportModal';
import { AnswerMenu } from '../report/AnswerMenu';
import { useAnswerMenu } from '../report/use-answer-menu';
import { useAnswerReport } from '../report/use-answer-report';
import { TarotSheets } from '../tarot/TarotSheets';
import { useTarotDraw } from '../tarot/use-tarot-draw';
import { findAgent, TalkProvider } from '../timeline/TalkContext';
import { TalkBody } from './TalkBody';
import { TalkDock } from './TalkDock';
import { TalkHeader } from './TalkHeader';
import { useChatSending } from './use-chat-sending';
import { useLaunches } from './use-launches';
import { useTalkConversation } from './use-talk-conversation';
import { useTalkFacts } from './use-talk-facts';
import { useTalkNavigation } from './use-talk-navigation';

interface TalkScreenProps {
  conversationId: string;
  backgroundVariant?: AppBackgroundVariant;
}

/** One conversation with one character. */
export function TalkScreen({ conversationId, backgroundVariant }: TalkScreenProps) {
  const { t } = useTranslation('chat');
  // The same object with every drawing, or the navigator would draw itself again as well.
  const screenOptions = useMemo(() => ({ headerShown: false, title: t('screenTitle') }), [t]);
  const { bottom } = useSafeAreaInsets();
  const talk = useTalkConversation(conversationId);
  const { session, conversation, fortuneMode } = talk;

  const isTarot = fortuneMode === 'tarot';
  const quota = useTarotQuota(isTarot);
  const [areCreditPacksOpen, setCreditPacksOpen] = useState(false);
  const tarot = useTarotDraw({ session, conversationId, isTarot, onConfirmed: quota.refetch });

  const draft = useAnalysisDraft({
    session,
    conversation,
    fortuneMode,
    isBlocked:
      !talk.isReady || session.isStreaming || session.hasPendingPreparation || session.isExecutionUnresolved,
  });
  const { handleChatSend, inlineError } = useChatSending(talk, draft, tarot);
  useLaunches({ isReady: talk.isReady, draft, handleChatSend });

  const report = useAnswerReport(session.messages, {
    fortuneMode,
    mode: draft.choice.mode,
    profileIds: draft.choice.profileIds,
    deepThinking: talk.deepThinking,
    locale: talk.locale,
  });
  const answerMenu = useAnswerMenu(report.start);
  const facts = useTalkFacts(talk, {
    openAnswerMenu: answerMenu.open,
    openCreditPacks: useCallback(() => setCreditPacksOpen(true), []),
  });

  const { goBack, openConversation, startConversation } = useTalkNavigation(conversation);
  const [isHistoryOpen, setHistoryOpen] = useState(false);
  const history = useChatHistory(isHistoryOpen);

  return (
    <>
      <Stack.Screen options={screenOptions} />
      <AppBackground variant={backgroundVariant}>
        <View style={styles.marker} testID="chat-screen" />
        <TalkHeader
          title={findAgent(facts.agents, conversation?.originalRoleId ?? 'orlavo')?.name ?? ''}
          onBack={goBack}
          onHistory={() => setHistoryOpen(true)}
          onNewConversation={conversation && startConversation}
        />
        <KeyboardLiftedView coveredHeight={bottom} style={styles.body}>
          <TalkProvider value={facts}>
            <TalkBody
              talk={talk}
              tarot={tarot}
              awaitedQuestion={draft.awaitedQuestion}
              menuMessageId={answerMenu.messageId}
              hasUsedUpReadings={isTarot && quota.data?.canStart === false}
              onQuestion={handleChatSend}
            />
          </TalkProvider>
          <TalkDock
            talk={talk}
            draft={draft}
            tarot={tarot}
            onSend={handleChatSend}
            inlineError={inlineError}
          />
        </KeyboardLiftedView>
        <AnswerMenu {...answerMenu.menu} />
        <AiResponseReportModal {...report.modal} />
        <ProfilePickers draft={draft} backgroundVariant={backgroundVariant} />
      </AppBackground>
      <ChatHistoryDrawer
        {...history}
        visible={isHistoryOpen}
        onClose={() => setHistoryOpen(false)}
        onSelect={(id) => {
          setHistoryOpen(false);
          void session.cancelAnalysis();
          openConversation(id);
        }}
        onNewConversation={startConversation}
      />
      {isTarot && (
        <TarotSheets
          draw={tarot}
          areCreditPacksOpen={areCreditPacksOpen}
          setCreditPacksOpen={setCreditPacksOpen}
          onPurchased={quota.refetch}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  marker: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  body: { flex: 1 },
});
