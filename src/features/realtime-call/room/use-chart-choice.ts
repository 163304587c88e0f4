/*
 * Joins the composer's selection with the stored profiles into the mode, the profiles found, a key
 * for the complete choice and a builder for the message context.
 */
import { getChatAnalysisProfileCount } from '@orlavo/shared-types/chat';
import { masterChatMessageContextSchema } from '@orlavo/shared-types/master-chat';
import { DEFAULT_ZODIAC_CHAT_ANALYSIS_MODE } from '@/features/ai-talk/public/analysis-modes';
import { useUserProfileStore } from '@/features/user-profile/public/store';
import { useRealtimeCallComposerStore } from './composer.store';

/** The chart that the customer has chosen for the master to look at. */
export function useChartChoice() {
  const choice = useRealtimeCallComposerStore();
  const known = useUserProfileStore((store) => store.profiles);
  const mode = choice.selectedChatProfileMode ?? DEFAULT_ZODIAC_CHAT_ANALYSIS_MODE;
  const needed = getChatAnalysisProfileCount(mode);
  const ids = needed === 2 ? choice.selectedPairProfileIds : [choice.selectedSingleProfileId];
  // An id that is null or unknown to the store is dropped here, so a pair with one known profile
  // gives one entry against a need of 2, and the key stays null.
  const profiles = ids.flatMap((id) => known.find((profile) => profile.id === id) ?? []);
  const profileIds = profiles.map(({ id }) => id);

  return {
    mode,
    isPair: needed === 2,
    profiles,
    /** Null until the choice is complete. */
    key: profiles.length === needed ? [mode, ...profileIds].join() : null,
    // Gives undefined instead of throwing when the schema rejects the choice; the time is taken at
    // the call, not at render.
    buildContext: () =>
      masterChatMessageContextSchema.safeParse({
        version: 1,
        analysisMode: mode,
        profileIds,
        profiles,
        sentAt: new Date().toISOString(),
      }).data,
  };
}

export type ChartChoice = ReturnType<typeof useChartChoice>;
