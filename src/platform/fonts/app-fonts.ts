/*
 * Loads the app's text faces through expo-font while the app runs and tells the caller when
 * drawing may begin. Each key of the map is the family name that styles must use: most take it
 * from their import, while the symbols file from the assets gets its name by hand. The hook passes
 * the whole map in one call, so a single answer covers all faces together.
 */
import { IBMPlexSansThai_400Regular } from '@expo-google-fonts/ibm-plex-sans-thai/400Regular';
import { IBMPlexSansThai_500Medium } from '@expo-google-fonts/ibm-plex-sans-thai/500Medium';
import { IBMPlexSansThai_600SemiBold } from '@expo-google-fonts/ibm-plex-sans-thai/600SemiBold';
import { IBMPlexSansThai_700Bold } from '@expo-google-fonts/ibm-plex-sans-thai/700Bold';
import { Montserrat_500Medium } from '@expo-google-fonts/montserrat/500Medium';
import { Montserrat_600SemiBold } from '@expo-google-fonts/montserrat/600SemiBold';
import { Montserrat_700Bold } from '@expo-google-fonts/montserrat/700Bold';
import { Oswald_700Bold } from '@expo-google-fonts/oswald/700Bold';
import { Poppins_300Light } from '@expo-google-fonts/poppins/300Light';
import { Poppins_400Regular } from '@expo-google-fonts/poppins/400Regular';
import { Poppins_500Medium } from '@expo-google-fonts/poppins/500Medium';
import { Poppins_600SemiBold } from '@expo-google-fonts/poppins/600SemiBold';
import { Poppins_700Bold } from '@expo-google-fonts/poppins/700Bold';
import { Poppins_700Bold_Italic } from '@expo-google-fonts/poppins/700Bold_Italic';
import { useFonts } from 'expo-font';
import astrologySymbols from '../../assets/fonts/astrology-symbols.otf';

// Android's are listed in tools/phone/fonts-in-build.cjs.
const APP_FONTS = {
  Montserrat_500Medium,
  Montserrat_600SemiBold,
  Montserrat_700Bold,
  Poppins_300Light,
  Poppins_400Regular,
  Poppins_500Medium,
  Poppins_600SemiBold,
  Poppins_700Bold,
  Poppins_700Bold_Italic,
  IBMPlexSansThai_400Regular,
  IBMPlexSansThai_500Medium,
  IBMPlexSansThai_600SemiBold,
  IBMPlexSansThai_700Bold,
  Oswald_700Bold,
  NotoSansSymbols2_400Regular: astrologySymbols,
};

// True once texts can be drawn; a face that fails to load doesn't hold the app back.
export function useAppFontsReady(): boolean {
  const [loaded, error] = useFonts(APP_FONTS);
  // While files load, this is false with a null error, so the answer is false. After a failure
  // loaded stays false, but the error is set and turns it true.
  return loaded || error !== null;
}
