import type { ChatRoleId } from '@orlavo/shared-types/chat';
import type { ChatLaunchIntent } from './chat-launch-intent';
import type { FortuneAnalysisLaunch } from './fortune-insight-handoff';
import { type AiTalkLaunch, roleOfFortuneMode } from './talk-launch';

export interface LaunchSources {
  initialPrompt?: string;
  /** Tells a prompt that is asked again from a page that is merely shown again. */
  entryToken?: string;
  fortuneAnalysis: FortuneAnalysisLaunch | null;
  profileQuestion: ChatLaunchIntent | null;
  /** With whom a conversation begins if nothing else asks for one. */
  directRoleId?: ChatRoleId;
  /** Begins that conversation whatever else is waiting. */
  isDirectFirst?: boolean;
  /** It has been tried already: only the user tries again. */
  isDirectTried?: boolean;
}

interface ConversationStart {
  roleId: ChatRoleId;
  launch?: AiTalkLaunch;
}

/** Says which conversation should begin by itself now. Each question opens one conversation at most. */
export function createLaunchDecision() {
  const seenPrompts = new Set<string>();
  const seenQuestions = new WeakSet<object>();
  const begin = (launch: AiTalkLaunch): ConversationStart => ({ roleId: launch.roleId, launch });

  return (sources: LaunchSources): ConversationStart | null => {
    const { directRoleId } = sources;
    const direct = directRoleId && !sources.isDirectTried ? { roleId: directRoleId } : null;
    if (directRoleId && sources.isDirectFirst) return direct;

    const initialPrompt = sources.initialPrompt?.trim();
    if (initialPrompt) {
      const key = sources.entryToken || initialPrompt;
      if (seenPrompts.has(key)) return null;
      seenPrompts.add(key);
      return begin({ roleId: 'orlavo', kind: 'initial-prompt', initialPrompt });
    }

    const question = sources.fortuneAnalysis ?? sources.profileQuestion;
    if (!question || seenQuestions.has(question)) return direct;
    seenQuestions.add(question);
    return begin({
      roleId: roleOfFortuneMode(question.fortuneMode),
      kind: sources.fortuneAnalysis ? 'fortune-analysis' : 'profile-question',
    });
  };
}
