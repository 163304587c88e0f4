/*
 * Combines the composer store, the known profiles and the available modes into the choice that the
 * call room shows. The mode decides which stored ids count, and the context is built only when
 * buildContext is called.
 */
import { isPairChatAnalysisMode } from '@/features/ai-talk/public/analysis-modes';
import { buildMessageContext, useContextModes } from '@/features/message-context/public/context';
import { useUserProfileStore } from '@/features/user-profile/public/store';
import { useRealtimeCallComposerStore } from './composer.store';

/** The chart that the customer has chosen for the master to look at. */
export function useChartChoice() {
  const choice = useRealtimeCallComposerStore();
  const known = useUserProfileStore((store) => store.profiles);
  const { modes, defaultMode } = useContextModes();
  const mode = choice.selectedChatProfileMode ?? defaultMode;
  const isPair = isPairChatAnalysisMode(mode);
  const ids = isPair ? choice.selectedPairProfileIds : [choice.selectedSingleProfileId];
  // Keeps the order of the ids and leaves out those without a known profile, a null single id
  // included. Two pair ids with one known give one profile.
  const profiles = ids.flatMap((id) => known.find((profile) => profile.id === id) ?? []);
  /** None until the choice is complete. */
  const buildContext = () => buildMessageContext(mode, profiles) ?? undefined;
  return { modes, mode, isPair, profiles, buildContext };
}

export type ChartChoice = ReturnType<typeof useChartChoice>;
