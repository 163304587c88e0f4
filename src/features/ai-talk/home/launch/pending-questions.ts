import { useUserProfileStore } from '@/features/user-profile/public/store';
import { type ChatLaunchIntent, consumeChatLaunchIntent } from './chat-launch-intent';
import {
  clearFortuneInsightChatHandoff,
  consumeFortuneInsightAnalysisLaunch,
  peekFortuneInsightAnalysisLaunch,
} from './fortune-insight-handoff';

/**
 * What other screens have left to be asked, which the conversation will take. It never takes a question about
 * a profile that is gone: such a one is dropped, or each visit would open another empty conversation for it.
 */
export function readPendingQuestions(intent: ChatLaunchIntent | null) {
  const { profiles } = useUserProfileStore.getState();
  const isGone = (question: { profileId: string } | null) =>
    question !== null && profiles.length > 0 && !profiles.some(({ id }) => id === question.profileId);

  if (isGone(peekFortuneInsightAnalysisLaunch())) consumeFortuneInsightAnalysisLaunch();
  const isIntentGone = isGone(intent);
  if (isIntentGone) consumeChatLaunchIntent();
  return {
    fortuneAnalysis: peekFortuneInsightAnalysisLaunch(),
    profileQuestion: isIntentGone ? null : intent,
  };
}

export function dropPendingQuestions(): void {
  clearFortuneInsightChatHandoff();
  consumeChatLaunchIntent();
}
