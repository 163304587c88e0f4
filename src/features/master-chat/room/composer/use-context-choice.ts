/*
 * Holds what the next message is about: a mode, one person, a pair, and which menu or picker is
 * open. The one person and the pair are kept apart, so a change of mode loses neither, and the
 * mode decides which of them counts. The customer's picks pass the isAllowed guard first, while
 * close and takeContext don't. On takeContext the context is built, or the picker opens if it
 * can't be.
 */
import { useEffect, useState } from 'react';
import { isPairChatAnalysisMode } from '@/features/ai-talk/public/analysis-modes';
import {
  buildMessageContext,
  type ContextMode,
  useContextModes,
} from '@/features/message-context/public/context';
import { useUserProfileStore } from '@/features/user-profile/public/store';

export type ContextChoice = ReturnType<typeof useContextChoice>;

/** The chart and the people that the customer's next message is about. */
export function useContextChoice(isAllowed: () => boolean) {
  const { modes, defaultMode } = useContextModes();
  const known = useUserProfileStore(({ profiles }) => profiles);
  const appProfileId = useUserProfileStore(({ selectedProfileId }) => selectedProfileId);
  const [mode, setMode] = useState(defaultMode);
  const [profileId, setProfileId] = useState(appProfileId);
  const [pairIds, setPairIds] = useState<string[]>([]);
  const [opened, setOpened] = useState<'menu' | 'single' | 'pair' | null>(null);
  const [isIncomplete, setIncomplete] = useState(false);

  function settle() {
    setIncomplete(false);
    setOpened(null);
  }

  // Set during render, so React renders again with the default mode before the children see one
  // that is no longer offered.
  if (!modes.includes(mode)) {
    setMode(defaultMode);
    settle();
  }

  useEffect(() => {
    const exists = (id: string | null) =>
      useUserProfileStore.getState().profiles.some((one) => one.id === id);
    // The held person stays while the store knows them. A null or vanished one gives way to the
    // person whom the app has just selected.
    setProfileId((held) => (exists(held) ? held : appProfileId));
  }, [appProfileId]);

  // Null and unknown ids drop out: of a and b with only b known, b alone is left.
  const profilesOf = (ids: (string | null)[]) =>
    ids.flatMap((id) => known.find((one) => one.id === id) ?? []);
  const picker = isPairChatAnalysisMode(mode) ? 'pair' : 'single';
  const profiles = profilesOf(picker === 'pair' ? pairIds : [profileId]);

  const guarded =
    <Values extends unknown[]>(action: (...values: Values) => void) =>
    (...values: Values) => {
      if (isAllowed()) action(...values);
    };

  return {
    modes,
    mode,
    profiles,
    opened,
    /** A message was held back because nobody is chosen. */
    isIncomplete,
    close: () => setOpened(null),
    toggleMenu: guarded(() => setOpened(opened === 'menu' ? null : 'menu')),
    openPicker: guarded(() => setOpened(picker)),
    clearProfile: guarded(() => setProfileId(null)),
    selectMode: guarded((next: ContextMode) => {
      setMode(next);
      settle();
    }),
    selectProfile: guarded((id: string) => {
      setProfileId(id);
      settle();
    }),
    selectPair: guarded((ids: string[]) => {
      setPairIds(ids);
      settle();
    }),

    /** Asks for the people when they are missing. */
    takeContext() {
      const context = buildMessageContext(mode, profiles);
      // Without a context the message is held back and the mode's own picker opens. With one, both
      // the mark and the picker are cleared.
      setIncomplete(!context);
      setOpened(context ? null : picker);
      return context;
    },
  };
}
