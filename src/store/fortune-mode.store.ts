import { create } from 'zustand';

export type FortuneMode = 'zodiac' | 'eastern-fortune-telling' | 'islamic-calendar';

interface FortuneModeState {
  selectedMode: FortuneMode;
  // Once the user has chosen one, it no longer follows the language.
  hasExplicitSelection: boolean;
  setSelectedMode: (mode: FortuneMode) => void;
}

export const getDefaultFortuneModeForLocale = (locale = ''): FortuneMode =>
  locale.toLowerCase().startsWith('zh') ? 'eastern-fortune-telling' : 'zodiac';

// The kind of fortune that the app shows, until it is closed.
export const useFortuneModeStore = create<FortuneModeState>((set) => ({
  selectedMode: 'zodiac',
  hasExplicitSelection: false,
  setSelectedMode: (selectedMode) => set({ selectedMode, hasExplicitSelection: true }),
}));
