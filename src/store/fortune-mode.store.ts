/*
 * Keeps the selected kind of fortune in memory and says which home chart goes with it, if there is
 * one. The language proposes a mode through the sync, until a choice made with the setter raises a
 * flag that makes later syncs do nothing. Lookups by id all go through the one option table.
 */
import { create } from 'zustand';

export type FortuneMode = 'zodiac' | 'eastern-fortune-telling' | 'islamic-calendar';
export type HomeChartVariant = 'astrology' | 'bazi';

export interface FortuneModeOption {
  id: FortuneMode;
  homeChartVariant: HomeChartVariant | null;
}

export const fortuneModeOptions = [
  { id: 'zodiac', homeChartVariant: 'astrology' },
  { id: 'eastern-fortune-telling', homeChartVariant: 'bazi' },
  { id: 'islamic-calendar', homeChartVariant: null },
] as const satisfies FortuneModeOption[];

/**
 * An id that isn't in the table gets the first option, so the order of the table decides the
 * fallback: 'other' gives the 'zodiac' entry and its 'astrology' chart.
 */
export const getFortuneModeOption = (id: string): FortuneModeOption =>
  fortuneModeOptions.find((option) => option.id === id) ?? fortuneModeOptions[0];

export const getHomeChartVariantForFortuneMode = (id: string) => getFortuneModeOption(id).homeChartVariant;

/**
 * 'zh-CN' and 'ZH' give 'eastern-fortune-telling'; 'en', null and undefined give 'zodiac'.
 */
export const getDefaultFortuneModeForLocale = (
  locale?: string | null,
): Exclude<FortuneMode, 'islamic-calendar'> =>
  locale?.toLowerCase().startsWith('zh') ? 'eastern-fortune-telling' : 'zodiac';

interface FortuneModeState {
  selectedMode: FortuneMode;
  // Once the user has chosen one, it no longer follows the language.
  hasExplicitSelection: boolean;
  setSelectedMode: (mode: FortuneMode) => void;
  syncDefaultModeForLocale: (locale?: string | null) => void;
}

// The kind of fortune that the app shows, until it is closed.
export const useFortuneModeStore = create<FortuneModeState>((set, get) => ({
  selectedMode: 'zodiac',
  hasExplicitSelection: false,
  setSelectedMode: (selectedMode) => set({ selectedMode, hasExplicitSelection: true }),
  syncDefaultModeForLocale(locale) {
    const selectedMode = getDefaultFortuneModeForLocale(locale);
    // Leaves the flag as it is, so the next change of language can still move the mode.
    if (!get().hasExplicitSelection && get().selectedMode !== selectedMode) set({ selectedMode });
  },
}));

export const { setSelectedMode: setFortuneMode, syncDefaultModeForLocale } = useFortuneModeStore.getState();
