/*
 * Turns what another screen left behind, a route parameter or a stored intent, into a question for
 * this conversation. On focus, and while focused whenever readiness, the parameters or the
 * profiles change, the newest launch runs if the character is ready. It picks one source, clears
 * or consumes it, then goes through ask, which also sets the analysis choice, or straight to send.
 * Both roads end in handleChatSend, with the text already in the input.
 */
import { useFocusEffect, useLocalSearchParams, useRouter } from 'expo-router';
import { useCallback, useEffect, useRef } from 'react';
import { firstParam } from '@/core/route-params';
import { useUserProfileStore } from '@/features/user-profile/public/store';
import { useTranslation } from '@/i18n';
import { consumeChatLaunchIntent } from '../../home/launch/chat-launch-intent';
import {
  buildFortuneInsightAnalysisMessage,
  consumeFortuneInsightAnalysisLaunch,
  type FortuneAnalysisLaunch,
  peekFortuneInsightAnalysisLaunch,
} from '../../home/launch/fortune-insight-handoff';
import { getDefaultChatAnalysisModeForFortuneMode } from '../analysis/analysis-modes';
import type { AnalysisChoice } from '../analysis/use-analysis-choice';
import type { AnalysisDraft } from '../analysis/use-analysis-draft';
import type { HandleChatSend } from './dock/use-chat-sending';
import type { TalkConversation } from './use-talk-conversation';

interface LaunchInputs {
  /** The character can take a question. */
  isReady: boolean;
  talk: Pick<TalkConversation, 'opening' | 'session'>;
  draft: AnalysisDraft;
  handleChatSend: HandleChatSend;
}

/** Asks, once, what another screen has opened the conversation for. */
export function useLaunches({ isReady, talk, draft, handleChatSend }: LaunchInputs) {
  const describe = useFortuneRequest();
  const router = useRouter();
  const params = useLocalSearchParams();
  const launchKind = firstParam(params.launchKind);
  const initialPrompt = firstParam(params.initialPrompt);
  const profiles = useUserProfileStore((store) => store.profiles);

  // A prompt goes first and returns early, so a launchKind beside it isn't looked at in the same
  // run.
  const launch = () => {
    // Gone before it is sent, or a reload of the page would ask it again.
    if (initialPrompt) {
      router.setParams({ initialPrompt: undefined });
      return send(initialPrompt, talk.opening?.wantsAnalysis ? 'analysis' : 'composer');
    }
    const isKnown = (profileId: string) => profiles.some(({ id }) => id === profileId);
    if (launchKind === 'profile-question') {
      // The ids of the known profiles go along because the intent names a profile. An intent
      // without a question still sets the analysis choice in ask, but sends nothing.
      const intent = consumeChatLaunchIntent({ availableProfileIds: profiles.map(({ id }) => id) });
      if (intent) ask(intent, intent.question);
    }
    if (launchKind === 'fortune-analysis') {
      const request = peekFortuneInsightAnalysisLaunch();
      // The request is only peeked at until its profile is known. If the profiles haven't loaded
      // yet, it stays where it is, and the change of profiles runs this again; consuming it first
      // would lose it.
      if (!request || !isKnown(request.profileId)) return;
      consumeFortuneInsightAnalysisLaunch();
      ask(request, describe(request));
    }
  };

  function ask(
    { fortuneMode, profileId }: Pick<FortuneAnalysisLaunch, 'fortuneMode' | 'profileId'>,
    question: string | null,
  ) {
    const mode = getDefaultChatAnalysisModeForFortuneMode(fortuneMode);
    // The picked choice is handed on to send directly, so the question doesn't depend on a later
    // render of the draft.
    const choice = draft.choice.pick({ mode, profileId, pairIds: undefined });
    if (question) send(question, 'analysis', choice);
  }

  function send(question: string, ...how: [origin: 'analysis' | 'composer', choice?: AnalysisChoice]) {
    // If it can't be asked now, it stands there like one that was typed here.
    talk.session.setInputValue(question);
    void handleChatSend(question, ...how);
  }

  // Holds the launch of the last render, so that the callback below sees current props without
  // listing them all. Its effect must stand before useFocusEffect: effects run in order, and the
  // ref has to be fresh by then.
  const latest = useRef(launch);
  useEffect(() => {
    latest.current = launch;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these may bring what a launch waits for
  const launchWhenReady = useCallback(() => {
    if (isReady) latest.current();
  }, [isReady, launchKind, initialPrompt, profiles]);
  useFocusEffect(launchWhenReady);
}

function useFortuneRequest() {
  const { t } = useTranslation(['chat', 'home']);
  // The score is given either way; only a missing overallStatus switches to the sentence without
  // one.
  return ({ period, overallStatus, overallScore, summary }: FortuneAnalysisLaunch) => {
    const label = t(`home:fortuneInsight.${period}`);
    const intro = overallStatus
      ? t('chat:fortuneInsightHandoff.analysisRequest', {
          period: label,
          score: overallScore,
          status: overallStatus,
        })
      : t('chat:fortuneInsightHandoff.analysisRequestWithoutStatus', { period: label, score: overallScore });
    return buildFortuneInsightAnalysisMessage({ intro, summary });
  };
}
