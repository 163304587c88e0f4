const { copyFileSync, mkdirSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

// Android draws a family from the file of that name among the app's assets, from the first frame on.
const FACES = {
  'ibm-plex-sans-thai/400Regular': 'IBMPlexSansThai_400Regular',
  'ibm-plex-sans-thai/500Medium': 'IBMPlexSansThai_500Medium',
  'ibm-plex-sans-thai/600SemiBold': 'IBMPlexSansThai_600SemiBold',
  'ibm-plex-sans-thai/700Bold': 'IBMPlexSansThai_700Bold',
  'montserrat/500Medium': 'Montserrat_500Medium',
  'montserrat/600SemiBold': 'Montserrat_600SemiBold',
  'montserrat/700Bold': 'Montserrat_700Bold',
  'oswald/700Bold': 'Oswald_700Bold',
  'poppins/300Light': 'Poppins_300Light',
  'poppins/400Regular': 'Poppins_400Regular',
  'poppins/500Medium': 'Poppins_500Medium',
  'poppins/600SemiBold': 'Poppins_600SemiBold',
  'poppins/700Bold': 'Poppins_700Bold',
  'poppins/700Bold_Italic': 'Poppins_700Bold_Italic',
};

module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      const { projectRoot, platformProjectRoot } = mod.modRequest;
      const folder = join(platformProjectRoot, 'app/src/main/assets/fonts');
      // With recursive, missing parents are made and an existing folder is no error.
      mkdirSync(folder, { recursive: true });
      // 'poppins/700Bold' leads to poppins/700Bold/Poppins_700Bold.ttf in the packages. One that
      // isn't installed makes require.resolve throw, which stops prebuild.
      for (const [path, name] of Object.entries(FACES))
        copyFileSync(require.resolve(`@expo-google-fonts/${path}/${name}.ttf`), join(folder, `${name}.ttf`));
      const symbols = join(projectRoot, 'src/assets/fonts/astrology-symbols.otf');
      // Renamed on the way, since the file's name becomes the family's.
      copyFileSync(symbols, join(folder, 'NotoSansSymbols2_400Regular.otf'));
      return mod;
    },
  ]);
