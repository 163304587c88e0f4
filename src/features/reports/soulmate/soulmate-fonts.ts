import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { PlayfairDisplay_400Regular_Italic } from '@expo-google-fonts/playfair-display/400Regular_Italic';
import { PlayfairDisplay_700Bold_Italic } from '@expo-google-fonts/playfair-display/700Bold_Italic';
import { useEffect } from 'react';
import { create } from 'zustand';
import type { AppLocale } from '@/i18n';
import { loadFont } from '@/platform/fonts';
import { useLocaleStore } from '@/store/locale.store';
import { FONT_FAMILY } from '@/ui/look/fonts';

const FILES = {
  SoulmateInterRegular: Inter_400Regular,
  SoulmatePlayfairBoldItalic: PlayfairDisplay_700Bold_Italic,
  SoulmatePlayfairItalic: PlayfairDisplay_400Regular_Italic,
};

const OWN_FACES = {
  title: { fontFamily: 'SoulmatePlayfairBoldItalic' },
  caption: { fontFamily: 'SoulmatePlayfairItalic' },
  status: { fontFamily: 'SoulmateInterRegular' },
};

const APP_FACES: typeof OWN_FACES = {
  title: { fontFamily: FONT_FAMILY.poppinsBoldItalic },
  caption: { fontFamily: FONT_FAMILY.poppinsRegular },
  status: { fontFamily: FONT_FAMILY.poppinsRegular },
};

const HAS_LATIN_LETTERS: Record<AppLocale, boolean> = {
  en: true,
  id: true,
  ms: true,
  vi: true,
  km: false,
  th: false,
  'zh-CN': false,
};

const useAreLoaded = create(() => false);
let isAskedFor = false;

/** The app's faces stand in until the screen's own are there, and for the scripts that those lack. */
export function useSoulmateFonts() {
  const isLatin = useLocaleStore(({ locale }) => HAS_LATIN_LETTERS[locale]);
  useEffect(() => {
    if (!isLatin || isAskedFor) return;
    isAskedFor = true;
    Promise.all(Object.entries(FILES).map(([name, file]) => loadFont(name, file))).then(
      () => useAreLoaded.setState(true, true),
      () => {
        isAskedFor = false;
      },
    );
  }, [isLatin]);
  return useAreLoaded() && isLatin ? OWN_FACES : APP_FACES;
}
