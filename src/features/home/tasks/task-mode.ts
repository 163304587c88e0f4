import { type FortuneTaskMode, fortuneTaskModeSchema } from '@orlavo/shared-types/fortune-task';
import { useEffect } from 'react';
import { create } from 'zustand';
import { isRecord } from '@/core/is-record';
import { getUserId } from '@/store/auth.store';
import {
  type FortuneMode,
  getDefaultFortuneModeForLocale,
  useFortuneModeStore,
} from '@/store/fortune-mode.store';
import { keepStored } from '@/store/stored/keep-stored';
import { fieldsOf } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';

type ModeByUserId = Record<string, FortuneTaskMode | undefined>;

interface FortuneTaskModeState {
  modeByUserId: ModeByUserId;
  rememberMode: (userId: string, mode: FortuneTaskMode) => void;
}

export const useFortuneTaskModeStore = create<FortuneTaskModeState>((set, get) => ({
  modeByUserId: {},
  rememberMode(userId, mode) {
    const { modeByUserId } = get();
    if (userId && modeByUserId[userId] !== mode) set({ modeByUserId: { ...modeByUserId, [userId]: mode } });
  },
}));

const readModes = (stored: unknown): ModeByUserId =>
  Object.fromEntries(
    Object.entries(isRecord(stored) ? stored : {}).flatMap(([userId, value]) => {
      const mode = fortuneTaskModeSchema.safeParse(value).data;
      return mode ? [[userId, mode]] : [];
    }),
  );

keepStored(
  useFortuneTaskModeStore,
  storedRecord({
    key: 'fortune-task-mode.preference',
    lifetime: 'device',
    version: 0,
    read: fieldsOf({ modeByUserId: readModes }),
  }),
);

/** Where nothing is chosen, or the calendar, the language's own school stands in. */
export const toTaskMode = (mode: FortuneMode | undefined, locale: string): FortuneTaskMode =>
  mode && mode !== 'islamic-calendar' ? mode : getDefaultFortuneModeForLocale(locale);

/** Settled once for a user, so that a change of language doesn't deal other tasks. Only their own choice changes it. */
export function useTaskMode(mode: FortuneMode, locale: string, userId: string, isActive: boolean) {
  const remembered = useFortuneTaskModeStore((state) => state.modeByUserId[userId]);
  const rememberMode = useFortuneTaskModeStore((state) => state.rememberMode);
  const isChosen = useFortuneModeStore(
    (state) => state.hasExplicitSelection && state.selectedMode !== 'islamic-calendar',
  );
  const taskMode = remembered ?? toTaskMode(isChosen ? mode : undefined, locale);

  useEffect(() => {
    if (isActive && !remembered) rememberMode(userId, taskMode);
  }, [isActive, remembered, rememberMode, userId, taskMode]);

  useEffect(
    () =>
      useFortuneModeStore.subscribe(({ hasExplicitSelection, selectedMode }) => {
        if (hasExplicitSelection && selectedMode !== 'islamic-calendar' && getUserId() === userId)
          rememberMode(userId, selectedMode);
      }),
    [rememberMode, userId],
  );

  return taskMode;
}
