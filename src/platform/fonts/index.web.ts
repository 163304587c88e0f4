import ibmplexsansthai400Latin from '@fontsource/ibm-plex-sans-thai/files/ibm-plex-sans-thai-latin-400-normal.woff2';
import ibmplexsansthai500Latin from '@fontsource/ibm-plex-sans-thai/files/ibm-plex-sans-thai-latin-500-normal.woff2';
import ibmplexsansthai600Latin from '@fontsource/ibm-plex-sans-thai/files/ibm-plex-sans-thai-latin-600-normal.woff2';
import ibmplexsansthai700Latin from '@fontsource/ibm-plex-sans-thai/files/ibm-plex-sans-thai-latin-700-normal.woff2';
import ibmplexsansthai400Thai from '@fontsource/ibm-plex-sans-thai/files/ibm-plex-sans-thai-thai-400-normal.woff2';
import ibmplexsansthai500Thai from '@fontsource/ibm-plex-sans-thai/files/ibm-plex-sans-thai-thai-500-normal.woff2';
import ibmplexsansthai600Thai from '@fontsource/ibm-plex-sans-thai/files/ibm-plex-sans-thai-thai-600-normal.woff2';
import ibmplexsansthai700Thai from '@fontsource/ibm-plex-sans-thai/files/ibm-plex-sans-thai-thai-700-normal.woff2';
import montserrat700Latin from '@fontsource/montserrat/files/montserrat-latin-700-normal.woff2';
import montserrat700LatinExt from '@fontsource/montserrat/files/montserrat-latin-ext-700-normal.woff2';
import montserrat700Vietnamese from '@fontsource/montserrat/files/montserrat-vietnamese-700-normal.woff2';
import notosanssymbols2400Symbols from '@fontsource/noto-sans-symbols-2/files/noto-sans-symbols-2-symbols-400-normal.woff2';
import oswald700Latin from '@fontsource/oswald/files/oswald-latin-700-normal.woff2';
import poppins300Latin from '@fontsource/poppins/files/poppins-latin-300-normal.woff2';
import poppins400Latin from '@fontsource/poppins/files/poppins-latin-400-normal.woff2';
import poppins500Latin from '@fontsource/poppins/files/poppins-latin-500-normal.woff2';
import poppins600Latin from '@fontsource/poppins/files/poppins-latin-600-normal.woff2';
import poppins700ItalicLatin from '@fontsource/poppins/files/poppins-latin-700-italic.woff2';
import poppins700Latin from '@fontsource/poppins/files/poppins-latin-700-normal.woff2';
import poppins300LatinExt from '@fontsource/poppins/files/poppins-latin-ext-300-normal.woff2';
import poppins400LatinExt from '@fontsource/poppins/files/poppins-latin-ext-400-normal.woff2';
import poppins500LatinExt from '@fontsource/poppins/files/poppins-latin-ext-500-normal.woff2';
import poppins600LatinExt from '@fontsource/poppins/files/poppins-latin-ext-600-normal.woff2';
import poppins700ItalicLatinExt from '@fontsource/poppins/files/poppins-latin-ext-700-italic.woff2';
import poppins700LatinExt from '@fontsource/poppins/files/poppins-latin-ext-700-normal.woff2';

const UNICODE_RANGES = {
  latin:
    'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215',
  latinExt:
    'U+0100-02BA,U+02BD-02C5,U+02C7-02CC,U+02CE-02D7,U+02DD-02FF,U+0304,U+0308,U+0329,U+1E00-1E9F,U+1EF2-1EFF,U+20A0-20AB,U+20AD-20C0,U+2113',
  vietnamese:
    'U+0102-0103,U+0110-0111,U+0128-0129,U+0168-0169,U+01A0-01A1,U+01AF-01B0,U+0300-0301,U+1EA0-1EF9',
  thai: 'U+0E01-0E5B,U+200C-200D,U+25CC',
  symbols: 'U+0000-1FFFF',
};

type Files = Partial<Record<keyof typeof UNICODE_RANGES, string | number>>;

const APP_FONTS: Record<string, Files> = {
  Montserrat_700Bold: {
    latin: montserrat700Latin,
    latinExt: montserrat700LatinExt,
    vietnamese: montserrat700Vietnamese,
  },
  Poppins_300Light: { latin: poppins300Latin, latinExt: poppins300LatinExt },
  Poppins_400Regular: { latin: poppins400Latin, latinExt: poppins400LatinExt },
  Poppins_500Medium: { latin: poppins500Latin, latinExt: poppins500LatinExt },
  Poppins_600SemiBold: { latin: poppins600Latin, latinExt: poppins600LatinExt },
  Poppins_700Bold: { latin: poppins700Latin, latinExt: poppins700LatinExt },
  Poppins_700Bold_Italic: { latin: poppins700ItalicLatin, latinExt: poppins700ItalicLatinExt },
  IBMPlexSansThai_400Regular: { latin: ibmplexsansthai400Latin, thai: ibmplexsansthai400Thai },
  IBMPlexSansThai_500Medium: { latin: ibmplexsansthai500Latin, thai: ibmplexsansthai500Thai },
  IBMPlexSansThai_600SemiBold: { latin: ibmplexsansthai600Latin, thai: ibmplexsansthai600Thai },
  IBMPlexSansThai_700Bold: { latin: ibmplexsansthai700Latin, thai: ibmplexsansthai700Thai },
  Oswald_700Bold: { latin: oswald700Latin },
  NotoSansSymbols2_400Regular: { symbols: notosanssymbols2400Symbols },
};

// Each file is loaded when a text first needs its letters.
for (const [name, files] of Object.entries(APP_FONTS)) {
  for (const [letters, file] of Object.entries(files)) {
    addFace(name, file, UNICODE_RANGES[letters as keyof typeof UNICODE_RANGES]);
  }
}

function addFace(name: string, file: string | number, unicodeRange?: string) {
  const face = new FontFace(name, `url(${file})`, { display: 'swap', ...(unicodeRange && { unicodeRange }) });
  document.fonts.add(face);
  return face;
}

// The first page is drawn at once; its letters arrive while the launch picture covers it.
export const useAppFontsReady = (): boolean => true;

export async function loadFont(name: string, source: number): Promise<void> {
  await addFace(name, source).load();
}
