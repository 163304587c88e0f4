/*
 * Builds the context that is sent along with a message, and picks the matching prompt while the
 * choice of profiles is incomplete. Both depend on whether the mode takes a pair.
 */
import type { MasterChatMessageContext } from '@orlavo/shared-types/master-chat';
import type { UserProfile } from '@orlavo/shared-types/profile';
import { isPairChatAnalysisMode } from '@/features/ai-talk/public/analysis-modes';

export type ContextMode = MasterChatMessageContext['analysisMode'];

/** Null unless there are as many profiles as the chart takes. */
export function buildMessageContext(
  analysisMode: ContextMode,
  profiles: readonly UserProfile[],
): MasterChatMessageContext | null {
  if (profiles.length !== (isPairChatAnalysisMode(analysisMode) ? 2 : 1)) return null;
  // The list is copied, so later changes to the caller's array don't reach it. sentAt is the time
  // of this call.
  return {
    version: 1,
    analysisMode,
    profileIds: profiles.map(({ id }) => id),
    profiles: [...profiles],
    sentAt: new Date().toISOString(),
  };
}

export const selectProfileKey = (mode: ContextMode) =>
  `detail.textChat.composer.${isPairChatAnalysisMode(mode) ? 'selectProfilePair' : 'selectProfile'}` as const;
