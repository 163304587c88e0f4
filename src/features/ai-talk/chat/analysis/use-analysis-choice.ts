import type { ChatAnalysisMode, ChatDialogueAnalysis, ChatFortuneMode } from '@orlavo/shared-types/chat';
import { getChatAnalysisProfileCount } from '@orlavo/shared-types/chat';
import { useState } from 'react';
import { isolateText } from '@/core/text/isolate-text';
import { getUserProfileDisplayName } from '@/features/user-profile/public/labels';
import { useUserProfileStore } from '@/features/user-profile/public/store';
import { useTranslation } from '@/i18n';
import {
  getDefaultChatAnalysisModeForFortuneMode,
  isChatAnalysisModeAllowedForFortuneMode,
} from './analysis-modes';

/** What the user has picked in this conversation. The rest follows the analysis in use. */
export interface AnalysisPicks {
  mode?: ChatAnalysisMode;
  /** Nobody at all, if that was picked. */
  profileId?: string | null;
  pairIds?: readonly string[];
}

export interface AnalysisChoice {
  /** None where the character reads no charts. */
  mode: ChatAnalysisMode | null;
  requiredCount: 0 | 1 | 2;
  profileIds: readonly string[];
  isComplete: boolean;
}

/** The analysis that the next question would be about, as the controls show it. */
export function useAnalysisChoice(
  fortuneMode: ChatFortuneMode | null,
  active: ChatDialogueAnalysis | null,
  firstPicks: AnalysisPicks = {},
) {
  const { t } = useTranslation('chat');
  const profiles = useUserProfileStore((store) => store.profiles);
  const selectedProfileId = useUserProfileStore((store) => store.selectedProfileId);
  const [picks, setPicks] = useState(firstPicks);

  const isAllowed = (mode: ChatAnalysisMode) => isChatAnalysisModeAllowedForFortuneMode(mode, fortuneMode);
  const inUse = active?.status === 'active' && isAllowed(active.mode) ? active : null;

  function resolve(change: AnalysisPicks = {}): AnalysisChoice {
    const { mode: pickedMode, profileId, pairIds } = { ...picks, ...change };
    const mode =
      (pickedMode && isAllowed(pickedMode) && pickedMode) ||
      (inUse?.mode ?? (fortuneMode && getDefaultChatAnalysisModeForFortuneMode(fortuneMode)));
    const requiredCount = mode ? getChatAnalysisProfileCount(mode) : 1;
    const usedIds = inUse?.profileIds.length === requiredCount ? inUse.profileIds : undefined;
    const singleId = profileId === undefined ? (usedIds?.[0] ?? selectedProfileId) : profileId;
    const wanted = requiredCount === 2 ? (pairIds ?? usedIds ?? []) : singleId ? [singleId] : [];
    // Somebody who was picked may have been deleted since.
    const profileIds =
      requiredCount === 0 ? [] : wanted.filter((id) => profiles.some((profile) => profile.id === id));
    return { mode, requiredCount, profileIds, isComplete: profileIds.length === requiredCount };
  }

  const choice = resolve();
  const names = choice.profileIds.map((id) =>
    getUserProfileDisplayName(profiles.find((profile) => profile.id === id)),
  );
  return {
    ...choice,
    picks,
    modeLabel: choice.mode ? t(`composer.chartModes.${choice.mode}`) : '',
    profileLabel:
      names.map(isolateText).join(' & ') ||
      t(choice.requiredCount === 2 ? 'composer.selectProfilePair' : 'composer.selectProfile'),
    /** Changes the picks, and gives the choice as it is from now on. */
    pick(change: AnalysisPicks): AnalysisChoice {
      setPicks((now) => ({ ...now, ...change }));
      return resolve(change);
    },
    /** Goes back to the analysis in use, if there is one. */
    reset() {
      if (inUse && inUse.mode !== 'tarot-reading') setPicks({});
    },
  };
}

/** Whether the active analysis is the chosen one, so that nothing new has to be prepared. */
export const isSameAnalysis = (
  active: ChatDialogueAnalysis | null,
  { mode, profileIds }: Pick<AnalysisChoice, 'mode' | 'profileIds'>,
): boolean =>
  active?.status === 'active' &&
  active.mode === mode &&
  active.profileIds.length === profileIds.length &&
  active.profileIds.every((id, index) => id === profileIds[index]);
