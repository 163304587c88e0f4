import { memo, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTarotQuota } from '@/features/tarot/public/credits';
import { KeyboardLiftedView } from '@/platform/keyboard';
import { useAdjustFeatureViewed } from '@/services/adjust/use-adjust-feature-viewed';
import { AppBackground, type AppBackgroundVariant } from '@/ui/look/AppBackground';
import { ModalLayer } from '@/ui/overlays/Portal';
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
import { TalkProvider } from '../timeline/TalkContext';
import { TalkDock } from './dock/TalkDock';
import { useChatSending } from './dock/use-chat-sending';
import { takesQuestions } from './dock/why-not-ask';
import { TalkIsGone } from './notices/UnavailableTalk';
import { TalkBody } from './TalkBody';
import { TalkHeader } from './TalkHeader';
import { TalkGround } from './TalkScenery';
import { useLaunches } from './use-launches';
import type { TalkConversation } from './use-talk-conversation';
import { useTalkFacts } from './use-talk-facts';
import { useTalkNavigation } from './use-talk-navigation';

interface TalkPageProps {
  talk: TalkConversation;
  backgroundVariant?: AppBackgroundVariant;
}

export const TalkPage = memo(function TalkPage({ talk, backgroundVariant }: TalkPageProps) {
  const { bottom } = useSafeAreaInsets();
  const { session, conversation, fortuneMode } = talk;

  const isReady = takesQuestions(talk.whyNotAsk);
  useAdjustFeatureViewed({ eventName: 'aiCompanionViewed', screenKey: 'ai-talk-chat', ready: isReady });

  const isTarot = fortuneMode === 'tarot';
  const quota = useTarotQuota(isTarot);
  const [areCreditPacksOpen, setCreditPacksOpen] = useState(false);
  const tarot = useTarotDraw(talk, quota.refetch);

  const draft = useAnalysisDraft(talk);
  const { handleChatSend, inlineError } = useChatSending(talk, draft, tarot);
  useLaunches({ isReady, talk, draft, handleChatSend });

  const report = useAnswerReport(session.liveMessages.get, {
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

  const { openConversation, startConversation } = useTalkNavigation(conversation);
  const [isHistoryOpen, setHistoryOpen] = useState(false);
  const [isDeleted, setDeleted] = useState(false);
  const history = useChatHistory(isHistoryOpen, (id) => {
    if (id === talk.conversationId) setDeleted(true);
  });

  return (
    <>
      <AppBackground variant={backgroundVariant} cover={<TalkGround roleId={conversation?.currentRoleId} />}>
        <ProfilePickers draft={draft}>
          <View style={styles.marker} testID="chat-screen" />
          <TalkHeader
            conversation={facts.conversation}
            agents={facts.agents}
            onHistory={useCallback(() => setHistoryOpen(true), [])}
          />
          {isDeleted ? (
            <TalkIsGone errorCode="CONVERSATION_DELETED" />
          ) : (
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
          )}
        </ProfilePickers>
        <AnswerMenu {...answerMenu.menu} />
        <ModalLayer visible={report.modal.visible} onRequestClose={report.modal.onClose}>
          <AiResponseReportModal {...report.modal} />
        </ModalLayer>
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
          onPurchased={() => {
            session.clearError();
            void quota.refetch();
          }}
        />
      )}
    </>
  );
});

const styles = StyleSheet.create({
  marker: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  body: { flex: 1 },
});
