import { Text } from 'react-native';
import { reportFault } from '../harness/faults';
import { type Page, textsOf } from '../harness/texts';

const LETTERS_THAT_POPPINS_LACKS = /[ƠơƯư\u1EA0-\u1EF9]/;

/** A phone draws each letter that a face lacks in its own, in the middle of a word. */
export function look(page: Page) {
  for (const { letters, faces } of textsOf(page))
    if (LETTERS_THAT_POPPINS_LACKS.test(letters) && faces.some((face) => face.startsWith('Poppins')))
      reportFault('Words in two typefaces', `"${letters}"`);
}

export const breaches = {
  'a word in two typefaces': [
    <Text key="" allowFontScaling={false} style={{ fontFamily: 'Poppins_400Regular' }}>
      Tiếng Việt
    </Text>,
    /two typefaces: "Tiếng Việt"/,
  ],
};
