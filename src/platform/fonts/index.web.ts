import plexThai400Latin from '@fontsource/ibm-plex-sans-thai/files/ibm-plex-sans-thai-latin-400-normal.woff2';
import plexThai500Latin from '@fontsource/ibm-plex-sans-thai/files/ibm-plex-sans-thai-latin-500-normal.woff2';
import plexThai600Latin from '@fontsource/ibm-plex-sans-thai/files/ibm-plex-sans-thai-latin-600-normal.woff2';
import plexThai700Latin from '@fontsource/ibm-plex-sans-thai/files/ibm-plex-sans-thai-latin-700-normal.woff2';
import plexThai400Thai from '@fontsource/ibm-plex-sans-thai/files/ibm-plex-sans-thai-thai-400-normal.woff2';
import plexThai500Thai from '@fontsource/ibm-plex-sans-thai/files/ibm-plex-sans-thai-thai-500-normal.woff2';
import plexThai600Thai from '@fontsource/ibm-plex-sans-thai/files/ibm-plex-sans-thai-thai-600-normal.woff2';
import plexThai700Thai from '@fontsource/ibm-plex-sans-thai/files/ibm-plex-sans-thai-thai-700-normal.woff2';
import montserrat700Latin from '@fontsource/montserrat/files/montserrat-latin-700-normal.woff2';
import montserrat700LatinExt from '@fontsource/montserrat/files/montserrat-latin-ext-700-normal.woff2';
import montserrat400Vietnamese from '@fontsource/montserrat/files/montserrat-vietnamese-400-normal.woff2';
import montserrat500Vietnamese from '@fontsource/montserrat/files/montserrat-vietnamese-500-normal.woff2';
import montserrat600Vietnamese from '@fontsource/montserrat/files/montserrat-vietnamese-600-normal.woff2';
import montserrat700ItalicVietnamese from '@fontsource/montserrat/files/montserrat-vietnamese-700-italic.woff2';
import montserrat700Vietnamese from '@fontsource/montserrat/files/montserrat-vietnamese-700-normal.woff2';
import oswald700Latin from '@fontsource/oswald/files/oswald-latin-700-normal.woff2';
import oswald700LatinExt from '@fontsource/oswald/files/oswald-latin-ext-700-normal.woff2';
import oswald700Vietnamese from '@fontsource/oswald/files/oswald-vietnamese-700-normal.woff2';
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
import type { TextInputProps, TextStyle } from 'react-native';
import astrologySymbols from '../../assets/fonts/astrology-symbols.otf';
import { preloadFile } from '../page-code/preload-file';

const RANGES = {
  latin:
    'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+0304,U+0308,U+0329,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215,U+FEFF,U+FFFD',
  latinExt:
    'U+0100-02BA,U+02BD-02C5,U+02C7-02CC,U+02CE-02D7,U+02DD-02FF,U+0304,U+0308,U+0329,U+1D00-1DBF,U+1E00-1E9F,U+1EF2-1EFF,U+2020,U+20A0-20AB,U+20AD-20C0,U+2113,U+2C60-2C7F,U+A720-A7FF',
  vietnamese:
    'U+0102-0103,U+0110-0111,U+0128-0129,U+0168-0169,U+01A0-01A1,U+01AF-01B0,U+0300-0301,U+0303-0304,U+0308-0309,U+0323,U+0329,U+1EA0-1EF9,U+20AB',
  thai: 'U+0E01-0E5B,U+200C-200D,U+25CC',
  symbols: 'U+2297,U+2609-26B8',
  chinese: 'U+2E80-9FFF,U+F900-FAFF,U+FE30-FE4F,U+FF00-FFEF',
  khmer: 'U+1780-17FF,U+19E0-19FF',
};

type Files = Partial<Record<keyof typeof RANGES, string | number>>;

// The files of each face; where two hold a letter, the later one draws it. Poppins has neither Thai nor most
// Vietnamese letters: those come from its nearest relatives, of which the Vietnamese one is
// drawn lighter than its weight says.
const APP_FONTS: Record<string, Files> = {
  Montserrat_700Bold: {
    vietnamese: montserrat700Vietnamese,
    latinExt: montserrat700LatinExt,
    latin: montserrat700Latin,
  },
  Poppins_300Light: {
    thai: plexThai400Thai,
    vietnamese: montserrat400Vietnamese,
    latinExt: poppins300LatinExt,
    latin: poppins300Latin,
  },
  Poppins_400Regular: {
    thai: plexThai400Thai,
    vietnamese: montserrat500Vietnamese,
    latinExt: poppins400LatinExt,
    latin: poppins400Latin,
  },
  Poppins_500Medium: {
    thai: plexThai500Thai,
    vietnamese: montserrat600Vietnamese,
    latinExt: poppins500LatinExt,
    latin: poppins500Latin,
  },
  Poppins_600SemiBold: {
    thai: plexThai600Thai,
    vietnamese: montserrat700Vietnamese,
    latinExt: poppins600LatinExt,
    latin: poppins600Latin,
  },
  Poppins_700Bold: {
    thai: plexThai700Thai,
    vietnamese: montserrat700Vietnamese,
    latinExt: poppins700LatinExt,
    latin: poppins700Latin,
  },
  Poppins_700Bold_Italic: {
    thai: plexThai700Thai,
    vietnamese: montserrat700ItalicVietnamese,
    latinExt: poppins700ItalicLatinExt,
    latin: poppins700ItalicLatin,
  },
  IBMPlexSansThai_400Regular: { thai: plexThai400Thai, latin: plexThai400Latin },
  IBMPlexSansThai_500Medium: { thai: plexThai500Thai, latin: plexThai500Latin },
  IBMPlexSansThai_600SemiBold: { thai: plexThai600Thai, latin: plexThai600Latin },
  IBMPlexSansThai_700Bold: { thai: plexThai700Thai, latin: plexThai700Latin },
  Oswald_700Bold: { vietnamese: oswald700Vietnamese, latinExt: oswald700LatinExt, latin: oswald700Latin },
  NotoSansSymbols2_400Regular: { symbols: astrologySymbols },
};

const local = (...names: string[]) => names.map((name) => `local("${name}")`).join(',');

// The system's own faces draw all other scripts, and every letter until its file is there.
const SYSTEM_FACES = {
  regular: {
    any: local('Roboto', 'Segoe UI', 'Helvetica Neue', 'Arial', 'Liberation Sans'),
    chinese: local('PingFang SC', 'Microsoft YaHei', 'Noto Sans CJK SC', 'Noto Sans SC'),
    khmer: local('Khmer Sangam MN', 'Leelawadee UI', 'Noto Sans Khmer', 'Noto Sans Khmer Regular'),
  },
  bold: {
    any: local('Roboto Bold', 'Segoe UI Bold', 'Helvetica Neue Bold', 'Arial Bold', 'Liberation Sans Bold'),
    chinese: local(
      'PingFang SC Semibold',
      'Microsoft YaHei Bold',
      'Noto Sans CJK SC Bold',
      'Noto Sans SC Bold',
    ),
    khmer: local('Leelawadee UI Bold', 'Noto Sans Khmer Bold'),
  },
};

// A face's name says its weight: the browser must not thicken it once more.
const ANY_WEIGHT = '1 1000';

function faceRules(face: string, family = face, weight = ANY_WEIGHT): string {
  const rule = (source: string, range?: string) =>
    `@font-face{font-family:"${family}";font-weight:${weight};font-display:swap;src:${source}${range ? `;unicode-range:${range}` : ''}}`;
  const system = SYSTEM_FACES[/600|700/.test(face) ? 'bold' : 'regular'];
  return [
    rule(system.any),
    rule(system.chinese, RANGES.chinese),
    rule(system.khmer, RANGES.khmer),
    ...Object.entries(APP_FONTS[face] ?? {}).map(([letters, file]) =>
      rule(`url("${file}")`, RANGES[letters as keyof typeof RANGES]),
    ),
  ].join('');
}

// Texts that name no face are set in this family first. It is drawn like all other texts of the app, in the
// weight that they ask for.
const DEFAULT_FAMILY = '-apple-system';

const DEFAULT_FACES = {
  400: 'Poppins_400Regular',
  500: 'Poppins_500Medium',
  600: 'Poppins_600SemiBold',
  700: 'Poppins_700Bold',
};

const sheet = document.createElement('style');
sheet.textContent = [
  ...Object.keys(APP_FONTS).map((name) => faceRules(name)),
  ...Object.entries(DEFAULT_FACES).map(([weight, name]) => faceRules(name, DEFAULT_FAMILY, weight)),
].join('');
document.head.append(sheet);

// A file would be asked for only once a text is to be drawn in it, and that text then changes its look.
for (const file of [poppins400Latin, poppins500Latin, montserrat700Latin]) preloadFile(`${file}`, 'font');

// The first page is rendered at once: each file is loaded when a text first needs its letters.
export const useAppFontsReady = (): boolean => true;

export const MONOSPACE = 'monospace';

// Here each face takes the letters that it lacks from its nearest relative.
export const faceOfField = (_: TextInputProps): TextStyle => ({});

export async function loadFont(name: string, source: number): Promise<void> {
  const face = new FontFace(name, `url(${source})`, { display: 'swap' });
  document.fonts.add(face);
  await face.load();
}

// For a text that will soon be drawn, and shouldn't appear in another face first.
export function loadLettersAhead(family: string, letters: string): void {
  document.fonts.load(`1em "${family}"`, letters).catch(() => {});
}
